/*
 * Lays a translucent white sheet and the app's loading sign over the window, for as long as its
 * owner draws it. It has no props or state of its own.
 */
import { ContentView } from "framework";
import { Dimensions, StyleSheet, View } from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { SettingConstants } from "../Registries/SettingConstants";
import { FlexPageStyle } from "./FlexPageStyle";

/** A veil over the whole window while a page waits. */
export class LoadingOverlay extends ContentView {
  constructor(props: object) {
    super(props);
    this.bind(new PlainViewModel(this), new FlexPageStyle(this));
  }

  render() {
    // Sized by the window and not by the parent, which may be smaller.
    const { width, height } = Dimensions.get("window");
    return (
      <View style={[styles.overlay, { width, height }]}>
        <View style={styles.veil} />
        {SettingConstants.LOADING}
      </View>
    );
  }
}

/**
 * The sheet lies beside the sign, not around it: its opacity of 0.7 would otherwise fade the sign
 * too.
 */
const styles = StyleSheet.create({
  overlay: { position: "absolute", top: 0, left: 0, alignItems: "center", justifyContent: "center" },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "white", opacity: 0.7 },
});

/*
 * Shows one grey line of text in the middle of a white page, for subclasses or owners that supply
 * only a title.
 */
import { ContentView, ContentViewStyle } from "framework";
import { StyleSheet, Text, View } from "react-native";
import { PlainViewModel } from "./Helpers/PlainViewModel";

/** Stands where a page is still to come, and says which. */
export class PlaceholderView extends ContentView<Record<string, unknown>> {
  /**
   * A missing or null title becomes empty text. A subclass that sets this field wins, as its
   * initializer runs after this constructor.
   */
  title = String(this.props.title ?? "");

  constructor(props: Record<string, unknown>) {
    super(props);
    this.bind(new PlainViewModel(this), new ContentViewStyle(this));
  }

  render() {
    return (
      <View style={styles.page}>
        <Text style={styles.title}>{this.title}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 40, alignItems: "center", justifyContent: "center", backgroundColor: "white" },
  title: { color: "#999999" },
});

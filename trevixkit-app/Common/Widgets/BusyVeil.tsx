import { StyleSheet, View } from "react-native";
import { SettingConstants } from "../Registries/SettingConstants";

/** Darkens a page while its request runs, and takes every press: also those on the header. */
export const BusyVeil = () => <View style={styles.veil}>{SettingConstants.LOADING}</View>;

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 101,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.2)",
  },
});

/*
 * Draws a white disc with an "i" in the park's primary colour. It handles no press and is hidden
 * from screen readers, so whatever it lies on must carry the action and the label.
 */
import { StyleSheet, Text, View } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { titleText } from "../Common/parkText";

/** The small "i" in the corner of a picture. */
export const InformationSign = () => (
  <View aria-hidden style={styles.disc}>
    <Text style={titleText(18, { color: AppStyleManager.current.PRIMARY_COLOR })} allowFontScaling={false}>
      i
    </Text>
  </View>
);

/**
 * The radius is half of the fixed size; the letter does not grow with the system's font setting,
 * so it stays inside.
 */
const styles = StyleSheet.create({
  disc: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: "white",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.25)",
  },
});

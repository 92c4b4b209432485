/*
 * Sets a centred heading over a short gradient stroke, with one isOnDark flag handed to both so
 * that text and stroke change together on a dark ground.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { titleText } from "../parkText";
import { ParkGradient } from "./ParkGradient";

/** The short stroke in the park's colours that stands under titles. */
export const TitleBar = ({ isOnDark }: { isOnDark?: boolean }) => (
  <ParkGradient isOnDark={isOnDark} style={styles.bar} />
);

interface BarredTitleProps {
  children?: string;
  isOnDark?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * The caller's style comes last in the list, so it wins over the size, the centring and the white
 * of isOnDark.
 */
export function BarredTitle({ children, isOnDark, style }: BarredTitleProps) {
  return (
    <View>
      <Text
        role="heading"
        style={[titleText(22), styles.title, isOnDark && styles.onDark, style]}
        allowFontScaling={false}
      >
        {children}
      </Text>
      <TitleBar isOnDark={isOnDark} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: "center" },
  onDark: { color: "white", textShadowColor: "#000000B3", textShadowRadius: 6 },
  bar: { alignSelf: "center", width: 70, height: 3, marginTop: 8, borderRadius: 2 },
});

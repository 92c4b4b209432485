import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { titleText } from "../parkText";
import { ParkGradient } from "./ParkGradient";

/** The short stroke in the park's colours that stands under titles. */
export const TitleBar = () => <ParkGradient style={styles.bar} />;

export function BarredTitle({ children, style }: { children?: string; style?: StyleProp<TextStyle> }) {
  return (
    <View>
      <Text role="heading" style={[titleText(22), styles.title, style]} allowFontScaling={false}>
        {children}
      </Text>
      <TitleBar />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: "center" },
  bar: { alignSelf: "center", width: 70, height: 3, marginTop: 8, borderRadius: 2 },
});

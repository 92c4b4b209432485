import { translate } from "framework";
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { AppStyleManager } from "../AppStyleManager";
import { titleText } from "../parkText";
import { GradientButton } from "./GradientButton";

interface TextButtonProps {
  /** Key of its text. */
  text: string;
  onPress: () => void;
  /** A line around it in place of the gradient. */
  isOutlined?: boolean;
  /** A spinner stands in place of the text. The button still takes presses. */
  isBusy?: boolean;
  /** Of the text, and of the line around it. */
  color?: string;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** The park's button with a text on it, as the shop and the member pages draw it. */
export function TextButton({
  text,
  onPress,
  isOutlined,
  isBusy,
  color,
  fontSize = 16,
  style,
}: TextButtonProps) {
  const { PRIMARY_COLOR } = AppStyleManager.current;
  const ink = color ?? (isOutlined ? PRIMARY_COLOR : "white");
  return (
    <GradientButton
      handleOnPress={onPress}
      transparent={isOutlined}
      busyName={isBusy ? translate(text) : undefined}
      styleButton={[isOutlined && { borderWidth: 1.5, borderColor: ink }, style]}
      styleText={titleText(fontSize, { color: ink, fontWeight: "400", lineHeight: fontSize + 10 })}
    >
      {isBusy ? (
        <ActivityIndicator color={ink} style={styles.spinner} />
      ) : (
        <TranslationView>{text}</TranslationView>
      )}
    </GradientButton>
  );
}

const styles = StyleSheet.create({ spinner: { height: 26 } });

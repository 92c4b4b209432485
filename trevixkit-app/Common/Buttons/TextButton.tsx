/*
 * Shows a translated text that can be pressed, as a button or as a link, and passes any other
 * Pressable property straight through. Fixed looks sit in one style sheet, while the colour and
 * font come from the kit's constants at each drawing.
 */
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

interface TextButtonProps extends Omit<PressableProps, "children" | "style"> {
  /** The key of the text. */
  text: string;
  /** Underlined, and a link for screen readers. */
  isLink?: boolean;
  align?: "flex-start" | "center" | "flex-end";
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** A few words to press, with room for a thumb. */
export function TextButton({
  text,
  isLink,
  align = "center",
  style,
  styleText,
  ...pressable
}: TextButtonProps) {
  // Read inside the function, not in the sheet below, which is made once when the module loads.
  const look = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_MEDIUM };
  // The passed-on properties come after role, so an owner's role wins over the one isLink gives.
  // Style is taken out beforehand and joins the list at its end, so it adds to the looks instead
  // of replacing them.
  return (
    <Pressable
      role={isLink ? "link" : "button"}
      style={({ pressed }) => [styles.box, { alignSelf: align }, pressed && styles.pressed, style]}
      {...pressable}
    >
      <TranslationView style={[styles.text, look, isLink && styles.link, styleText]}>{text}</TranslationView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 44, minWidth: 44, justifyContent: "center" },
  pressed: { opacity: 0.7 },
  text: { fontSize: 14, textAlign: "center" },
  link: { textDecorationLine: "underline" },
});

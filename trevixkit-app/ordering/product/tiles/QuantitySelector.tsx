/*
 * Shows a quantity between a minus and a plus button. It keeps no count and knows no limits: a
 * press only calls back, and the number changes when the parent passes a new `quantity`. Where a
 * limit applies, the parent has to disable the button or ignore the press.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { ImageHelper, type ImageValue } from "../../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { FontConstants } from "../../../Common/Registries/FontConstants";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";

export type QuantityChange = "minus" | "plus";

interface QuantitySelectorProps {
  /** "little", or anything else for the normal size. */
  type?: string;
  quantity: number;
  /** Without it only the number shows. */
  canUpdateQuantities?: boolean;
  /**
   * A disabled button is dimmed and does not call back; the other one goes on working.
   */
  minusDisable?: boolean;
  plusDisable?: boolean;
  onMinusClick?: () => void;
  onPlusClick?: () => void;
  /**
   * This and the text colour fall back to the app's constants when left out.
   */
  colorBackGround?: string;
  colorQuantitytext?: string;
  /** Of both buttons. */
  style?: StyleProp<ViewStyle>;
  /** What is counted, for screen readers. */
  name?: string;
}

export function QuantitySelector(props: QuantitySelectorProps) {
  const { type, quantity, canUpdateQuantities, colorBackGround, colorQuantitytext, style, name = "" } = props;
  // The side of each square button; the number's font size stays the same for both.
  const size = type === "little" ? 25 : 30;

  // Gives false or undefined when quantities are fixed, which React renders as nothing. The hit
  // area reaches 8 beyond each side, so a little button of 25 answers on 41. The caller's style
  // stands last and wins over the size and the dimming.
  const button = (sign: string, picture: ImageValue, disabled?: boolean, onPress?: () => void) =>
    canUpdateQuantities && (
      <Pressable
        role="button"
        aria-label={`${sign} ${name}`.trim()}
        disabled={disabled}
        hitSlop={8}
        onPress={() => onPress?.()}
        style={[styles.button, { width: size, height: size }, disabled && styles.disabled, style]}
      >
        <View style={styles.sign}>{ImageHelper.switchImage(picture, "contain")}</View>
      </Pressable>
    );

  // The app's own selector style comes last in the list, so it can override even the background
  // handed in by the caller.
  return (
    <View
      style={[
        styles.row,
        {
          borderRadius: SettingConstants.QUANTITY_SELECTOR_RADIUS,
          backgroundColor: colorBackGround ?? ColorConstants.QUANTITY_SELECTOR_BG,
        },
        SettingConstants.QUANTITY_SELECTOR_STYLE,
      ]}
    >
      {button("−", ImageConstants.MINUS, props.minusDisable, props.onMinusClick)}
      <Text
        aria-live="polite"
        style={[
          styles.quantity,
          {
            color: colorQuantitytext ?? ColorConstants.QUANTITY_SELECTOR,
            fontFamily: FontConstants.QUANTITY_SELECTOR_FONT,
          },
        ]}
      >
        {quantity}
      </Text>
      {button("+", ImageConstants.PLUS, props.plusDisable, props.onPlusClick)}
    </View>
  );
}

/**
 * The sign takes 60% of its button: 15 of 25, or 18 of 30.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  button: { alignItems: "center", justifyContent: "center" },
  disabled: { opacity: 0.5 },
  sign: { width: "60%", height: "60%" },
  quantity: { flexGrow: 1, minWidth: 24, fontSize: 20, textAlign: "center" },
});

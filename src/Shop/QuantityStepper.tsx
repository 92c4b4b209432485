/*
 * Shows a quantity between a minus and a plus button. It keeps no count: a press only calls back,
 * and the number changes when the caller passes a new `quantity`.
 */
import { translate } from "framework";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { MinusDrawing, PlusDrawing } from "../assets/drawings";
import { AppStyleManager } from "../Common/AppStyleManager";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { plainText } from "../Common/parkText";

interface QuantityStepperProps {
  quantity: number;
  /**
   * Called at each press, at a quantity of 0 too: the limits are the caller's to keep.
   */
  onLess: () => void;
  onMore: () => void;
}

export function QuantityStepper({ quantity, onLess, onMore }: QuantityStepperProps) {
  const { PRIMARY_COLOR } = AppStyleManager.current;
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label={translate("shop.oneLess")}
        hitSlop={6}
        onPress={() => onLess()}
        style={[styles.disc, { borderWidth: 1.5, borderColor: PRIMARY_COLOR }]}
      >
        <MinusDrawing width={20} height={20} fill={PRIMARY_COLOR} />
      </Pressable>
      <Text aria-live="polite" style={[plainText(18), styles.quantity]} allowFontScaling={false}>
        {quantity}
      </Text>
      <Pressable role="button" aria-label={translate("shop.oneMore")} hitSlop={6} onPress={() => onMore()}>
        <PlusDisc />
      </Pressable>
    </View>
  );
}

/**
 * Has no press handler of its own, so it can also serve as a mere picture inside another
 * pressable.
 */
export const PlusDisc = () => (
  <ParkGradient style={styles.disc}>
    <PlusDrawing width={20} height={20} fill="white" />
  </ParkGradient>
);

/**
 * The number is given at least the width of a disc, so the buttons do not shift when it goes from
 * 9 to 10. With the `hitSlop` of 6 on each side, a disc of 38 takes presses over 50.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  disc: { width: 38, height: 38, alignItems: "center", justifyContent: "center", borderRadius: 19 },
  quantity: { minWidth: 38, textAlign: "center", fontWeight: "600" },
});

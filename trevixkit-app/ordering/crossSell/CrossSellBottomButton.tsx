/*
 * Draws the bar that floats at the bottom of a cross-sell page and leads on from it. The price
 * alone decides its look: above zero it shows an icon, a title and the amount, otherwise a
 * different title by itself. It keeps no state and hands the press to its parent.
 */
import { OrderTypes, PriceCalculatorHelper } from "platform-client";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { OrderTypeHelper } from "../orderType/OrderTypeHelper";

/** Leads on, with what the choices of this page cost in cents. */
export function CrossSellBottomButton({ price, onPress }: { price: number; onPress: () => void }) {
  const { BG_BASKET_ITEM_SUMMARY, BG_BASKET_ITEM_SUMMARY_COUNT } = ColorConstants;
  // Choices that cost nothing look the same as no choice at all. The bar can be pressed in both
  // cases, so the page can be passed without buying.
  const hasPrice = price > 0;
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={[styles.bar, { backgroundColor: BG_BASKET_ITEM_SUMMARY }]}
    >
      {hasPrice && (
        <View style={[styles.disc, { backgroundColor: BG_BASKET_ITEM_SUMMARY_COUNT }]}>
          <Icon of={OrderTypeHelper.getImages(OrderTypes.TAKEAWAY)} size={15} />
        </View>
      )}
      <TranslationView style={[styles.title, kitText("BOLD", 15, ColorConstants.BASKET_ITEM_SUMMARY_TITLE)]}>
        {hasPrice ? "crosssell.popup.button.title" : "crosssell.popup.button.empty.title"}
      </TranslationView>
      {hasPrice && (
        <Text style={kitText("BOLD", 15, ColorConstants.BASKET_ITEM_SUMMARY_PRICE)}>
          € {PriceCalculatorHelper.transformToLocalPrice(price)}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * The bar lies over the tiles instead of pushing them up. At its least height it covers the
 * stretch from 25 to 80 above the bottom edge.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 15,
    right: 15,
    bottom: 25,
    minHeight: 55,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 13,
    borderRadius: 10,
  },
  disc: { padding: 7.5, borderRadius: 15 },
  title: { flex: 1, textAlign: "center" },
});

/*
 * Draws an order type as a small tile, its picture above its label, and passes a press on to the
 * caller. It keeps no state.
 */
import { Pressable, StyleSheet } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

interface OrderTypeButtonProps {
  /** Key of the label. */
  translations: string;
  image: ImageValue;
  /**
   * Dims the tile to 0.3 and stops its presses as well. Left out, the tile is active.
   */
  disable?: boolean;
  onPress: () => void;
}

/** A way to be served, as a tile. More than three share the width of their card. */
export const OrderTypeButtonView = ({ translations, image, disable, onPress }: OrderTypeButtonProps) => (
  <Pressable
    role="button"
    disabled={disable}
    style={[styles.tile, { backgroundColor: ColorConstants.ORDER_TYPE_BG_COLOR, opacity: disable ? 0.3 : 1 }]}
    onPress={onPress}
  >
    <Icon of={image} size={22} />
    <TranslationView style={[kitText("MEDIUM", 10, ColorConstants.ORDER_TYPE_TXT_COLOR), styles.label]}>
      {translations}
    </TranslationView>
  </Pressable>
);

/**
 * In StoreCardView 276 is free between the paddings. Three tiles with their gaps need 236 and keep
 * their width of 76; four would need 316, so flexShrink narrows them.
 */
const styles = StyleSheet.create({
  tile: { width: 76, flexShrink: 1, alignItems: "center", justifyContent: "center", gap: 3, borderRadius: 4 },
  label: { textAlign: "center" },
});

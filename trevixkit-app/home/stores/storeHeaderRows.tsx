/*
 * Draws the two rows of a store header's card, with all measures and colours taken from the style
 * object the caller passes in. The upper row lays an optional map picture behind the logo and
 * whatever children it is given. The lower row turns a list of order types into pressable items,
 * each with an icon and a translated label. Neither part keeps state: a press is handed back to
 * the caller with its order type.
 */
import type { OrderTypes } from "platform-client";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { OrderTypeHelper } from "../../ordering/orderType/OrderTypeHelper";
import type { StoreHeaderStyle } from "./StoreHeaderStyle";

/** The upper row of a header's card: the logo, then what the card puts beside it. */
export const TopRow = ({ style, children }: { style: StoreHeaderStyle; children: ReactNode }) => (
  <View style={style.top}>
    {RenderConstants.SHOW_MAP_BG_IN_STORE_HEADER && (
      <View style={StyleSheet.absoluteFill}>
        {ImageHelper.switchImage(ImageConstants.CHOOSE_RESTAURANT_BG)}
      </View>
    )}
    <View style={style.logo}>
      {ImageHelper.switchImage(ImageConstants.LOGO_STORE_ITEM_HEADER, "contain")}
    </View>
    {children}
  </View>
);

interface OrderTypeItemsProps {
  style: StoreHeaderStyle;
  /**
   * Each entry doubles as the React key of its item, so an order type may appear just once.
   */
  orderTypes: OrderTypes[];
  isCompact: boolean;
  /** The others are dimmed. */
  isOffered?: (orderType: OrderTypes) => boolean;
  /**
   * Also runs for a dimmed item, since dimming changes the style alone and leaves the Pressable
   * enabled.
   */
  onPress: (orderType: OrderTypes) => void;
}

/** What fills the lower row. */
export const OrderTypeItems = ({ style, orderTypes, isCompact, isOffered, onPress }: OrderTypeItemsProps) =>
  orderTypes.map((orderType) => (
    <Pressable
      key={orderType}
      role="button"
      style={[
        style.orderType,
        isCompact && style.compact,
        isOffered?.(orderType) === false && style.notOffered,
      ]}
      onPress={() => onPress(orderType)}
    >
      <Icon of={OrderTypeHelper.getImages(orderType)} size={20} />
      <TranslationView style={[style.label, isCompact && style.compactLabel]}>
        {OrderTypeHelper.getTranslations(orderType)}
      </TranslationView>
    </Pressable>
  ));

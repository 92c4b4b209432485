/*
 * Holds the measures and colours that StoreHeaderItemView and StoreHeaderGenericView share, so
 * their cards look alike. The views create an instance for themselves, use its entries directly
 * and pass it on to TopRow and OrderTypeItems. Some entries are laid over others in a style array,
 * where the later one wins, as following is over card.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

/** Of the header's cards: that of a store, and the one for all stores. */
export class StoreHeaderStyle extends ContentViewStyle {
  /**
   * The two halves have square corners and backgrounds of their own; overflow clips them, and the
   * veil, to the rounded card.
   */
  card: ViewStyle = {
    width: ResponsiveHelper.getWidth(90),
    borderRadius: RoundedConstants.BORDER_RADIUS,
    overflow: "hidden",
  };
  /** Less than the row's margin, so that the edge of this card shows beside the one before. */
  following: ViewStyle = { marginLeft: ResponsiveHelper.getWidth(2) };
  /**
   * Lies over the whole card without taking room in it, as it is drawn last and placed absolutely.
   */
  veil: ViewStyle = {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.2)",
  };

  top: ViewStyle = {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingLeft: 12,
    backgroundColor: ColorConstants.BG_STORE_HOME_ITEM_TOP,
  };
  /** The kit's own logo has the colour of the row. */
  logo: ViewStyle = { width: 38, height: 38, padding: 5, borderRadius: 19, backgroundColor: "white" };
  /**
   * Fills the height of the row and the width beside the heart, so a press next to the text counts
   * as well.
   */
  name: ViewStyle = { flex: 1, alignSelf: "stretch", justifyContent: "center", gap: 2, paddingVertical: 6 };
  title: TextStyle = {
    color: ColorConstants.STORE_HOME_TEXT_TOP,
    fontFamily: FontConstants.STORE_TITLE,
    fontSize: 16,
  };
  /**
   * Facts that do not fit on one line go on to the next instead of being cut off.
   */
  facts: ViewStyle = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 5 };
  fact: TextStyle = kitText("MEDIUM", 11, ColorConstants.STORE_HOME_TEXT_TOP);
  dot: ViewStyle = { width: 9, height: 9, borderRadius: 4.5, borderWidth: 1, borderColor: "white" };
  /**
   * At least 44 wide and as high as the row, so the area to press is larger than the picture.
   */
  heart: ViewStyle = { minWidth: 44, alignSelf: "stretch", alignItems: "center", justifyContent: "center" };

  bottom: ViewStyle = {
    minHeight: 60,
    flexDirection: "row",
    justifyContent: "space-evenly",
    backgroundColor: ColorConstants.BG_STORE_HOME_ITEM_BOTTOM,
  };
  note: ViewStyle = { flex: 1, justifyContent: "center", paddingHorizontal: 20 };
  label: TextStyle = {
    ...kitText("BOLD", FontConstants.STORE_ITEM_HEADER_FONT_SIZE, ColorConstants.STORE_HOME_TEXT_BOTTOM),
    flexShrink: 1,
    textAlign: "center",
    textTransform: FontConstants.STORE_ITEM_HEADER_FONT_TRANSFORM,
  };
  /**
   * flex 1 shares the row equally: two types get half of it each, three a third.
   */
  orderType: ViewStyle = {
    flex: 1,
    flexDirection: SettingConstants.STORE_ORDER_TYPE_DISPOSITION,
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingVertical: 6,
  };
  /** More than three have no room for a text beside its picture. */
  compact: ViewStyle = { maxWidth: ResponsiveHelper.getWidth(90) / 5, flexDirection: "column" };
  /**
   * A label size of 14 would become 9.8 here.
   */
  compactLabel: TextStyle = { fontSize: 0.7 * FontConstants.STORE_ITEM_HEADER_FONT_SIZE };
  /**
   * The opacity applies to the picture and its label together.
   */
  notOffered: ViewStyle = { opacity: 0.2 };
}

/*
 * Styles for the page where the order type is chosen: the back link, the row with the store and
 * its edit link, and the list of tiles under a title.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { BASKET_BAR_ROOM } from "../BasketSummaryBar";

export class ChooseOrderTypeViewStyle extends ContentViewStyle {
  /**
   * Must stay above link, label and title: fields are initialised from top to bottom, and these
   * three read it.
   */
  private readonly onGround = ColorConstants.COLOR_DESCRIPTION_TEXT;

  page: ViewStyle = { flex: 1, overflow: "hidden" };
  /**
   * The padding lets the last tile scroll clear of the basket bar.
   */
  content: ViewStyle = { paddingBottom: BASKET_BAR_ROOM };
  back: ViewStyle = {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 15,
  };
  link: TextStyle = kitText("MEDIUM", 15, this.onGround);
  underlined: TextStyle = { textDecorationLine: "underline" };
  row: ViewStyle = { flexDirection: "row", alignItems: "center", paddingLeft: 15 };
  /**
   * Takes the width left in the row, which pushes the edit link to the far end.
   */
  label: TextStyle = { ...kitText("BOLD", 18, this.onGround), flex: 1 };
  edit: ViewStyle = { paddingHorizontal: 15, paddingVertical: 12 };
  store: ViewStyle = {
    marginHorizontal: 15,
    borderRadius: 14,
    backgroundColor: ColorConstants.BLOCK_STORE_BG,
  };
  list: ViewStyle = { gap: 10, paddingHorizontal: 15, paddingTop: 20, paddingBottom: 6 };
  title: TextStyle = {
    ...kitText("BOLD", 24, this.onGround),
    marginBottom: 4,
    textAlign: SettingConstants.CR_CO_TITLE_STYLE,
  };
}

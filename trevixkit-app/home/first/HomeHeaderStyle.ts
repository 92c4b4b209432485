/*
 * Computes the sizes and text styles of the home headers from the screen and the platform. The
 * styles build on each other by spreading: `column` into `guest` and `connected`, `connected` into
 * `lite`, `description` into two more texts. Field initialisers run from top to bottom, so a base
 * must stay above the styles that spread it.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";

const { getHeight, getWidth, isIphone } = ResponsiveHelper;

/** Of the first home's headers. Each grows past its height where a small phone or a long name asks for it. */
export class HomeHeaderStyle extends ContentViewStyle {
  private readonly column: ViewStyle = {
    width: getWidth(70),
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "space-evenly",
    gap: 10,
    paddingTop: isIphone() ? 25 : 10,
  };

  guest: ViewStyle = { ...this.column, zIndex: 100, minHeight: getHeight(33), paddingBottom: 20 };
  /** The balance lies over the foot of the members' headers. */
  connected: ViewStyle = { ...this.column, minHeight: getHeight(40), paddingBottom: 35 };
  /**
   * Later keys win over the spread ones. The bottom padding of 35 and the gap of 10 stay, while
   * the width goes from 70 to 90 and the children stretch instead of being centred.
   */
  lite: ViewStyle = {
    ...this.connected,
    width: getWidth(90),
    minHeight: getHeight(isIphone() ? 30 : 32),
    alignItems: "stretch",
  };
  row: ViewStyle = { flexDirection: "row", alignItems: "center" };
  /**
   * As large as the QR tile, whose code of 106 has a padding of 10 on both sides: 106 + 20 = 126.
   * The row keeps its layout whichever of the two it shows.
   */
  lockedCode: ViewStyle = { width: 126, height: 126, padding: 10, borderRadius: 4, backgroundColor: "white" };
  title: TextStyle = {
    color: ColorConstants.COLOR_HEADER_TEXT,
    fontFamily: FontConstants.HOME_HEADER_TITLE_FONT,
    fontSize: 36,
  };
  centred: TextStyle = { textAlign: "center" };
  description: TextStyle = kitText("REGULAR", 14, ColorConstants.COLOR_DESCRIPTION_TEXT);
  besideCode: TextStyle = { ...this.description, flex: 1, marginHorizontal: 20 };
  invitation: TextStyle = { ...this.description, fontSize: 20, textAlign: "center" };
}

/*
 * Holds the styles that the banner's rows, its centre and its guest version share; each of those
 * views binds an instance of its own. Sizes and colours come mostly from the registries, and texts
 * that stand on a picture add the shadow of onPicture. Fields initialise from top to bottom, so
 * those that read isFull or row must stand below them.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

/** These texts may stand on any picture. */
const onPicture: TextStyle = { textShadowColor: "rgba(0, 0, 0, 0.7)", textShadowRadius: 4 };

/** Of the second home's headers, and of their rows. */
export class BannerHeaderStyle extends ContentViewStyle {
  private readonly isFull = RenderConstants.BANNER_FULL_HEIGHT;

  /**
   * The fixed height cuts off whatever sticks out, and space-between pushes the first and last
   * children to the edges. The 25 on top applies to an iPhone whose banner is not full; in the
   * other cases it is 0.
   */
  header: ViewStyle = {
    height: ImageConstants.BANNER_HEIGHT,
    justifyContent: "space-between",
    paddingTop: ResponsiveHelper.isIphone() && !this.isFull ? 25 : 0,
    overflow: "hidden",
    backgroundColor: ColorConstants.BG_HEADER,
  };
  behind: ViewStyle = StyleSheet.absoluteFill;
  /**
   * Out of the flow, so the picture takes no room from the rows. Moved down by the margin it keeps
   * its height, and the header's overflow cuts the part below.
   */
  behindGuest: ViewStyle = {
    position: "absolute",
    top: this.isFull ? 0 : RenderConstants.BANNER_MARGIN_TOP,
    width: "100%",
    height: ImageConstants.BANNER_HEIGHT,
  };
  space: ViewStyle = { flex: 1 };

  row: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 12, padding: 20 };
  /**
   * The spread brings 20 on each side; paddingTop wins over it for the top edge alone.
   */
  welcomeRow: ViewStyle = { ...this.row, paddingTop: 35 };
  logo: ViewStyle = { width: 33, height: 36 };
  title: TextStyle = { ...kitText("BOLD", 22, ColorConstants.COLOR_HEADER_TEXT), ...onPicture, flex: 1 };
  balance: TextStyle = { ...kitText("BOLD", 22, ColorConstants.COLOR_COINS_HEADER_TEXT), flex: 1 };
  /**
   * An icon of 50 less 14 counts as 36 in the row, the logo's height; top moves it up without
   * changing the layout.
   */
  qrCode: ViewStyle = { zIndex: 1, top: -10, marginBottom: -14 };

  invitation: ViewStyle = {
    gap: 15,
    margin: 20,
    padding: 20,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.COLOR_V2_HEADER_NOT_CONNECTED_BOTTOM_BG,
  };
  invitationText: TextStyle = { ...kitText("MEDIUM", 16), textAlign: "center" };
  invitationButton: ViewStyle = { backgroundColor: ColorConstants.COLOR_BUTTON_IN_HEADER_NOT_CONNECTED };

  centre: ViewStyle = { justifyContent: "flex-end", gap: 10, paddingVertical: 15 };
  waiting: ViewStyle = { height: 120, justifyContent: "center" };
  description: TextStyle = {
    ...kitText("BOLD", 14, ColorConstants.COLOR_DESCRIPTION_TEXT),
    ...onPicture,
    paddingHorizontal: 20,
    textAlign: "center",
  };
  alone: ViewStyle = { alignItems: "center" };
  cards: ViewStyle = { alignItems: "flex-end", paddingHorizontal: ResponsiveHelper.getWidth(5) };

  toMap: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 8,
    marginBottom: 15,
  };
  marker: ViewStyle = { width: 20, height: 30 };
  toMapText: TextStyle = { ...kitText("BOLD", 14, ColorConstants.COLOR_HEADER_TEXT), ...onPicture };
}

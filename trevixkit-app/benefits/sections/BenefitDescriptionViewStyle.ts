/*
 * Holds the looks of the category description: texts derived from one base style, a pill for
 * sharing points and a card for the history link.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

const SOFT_SHADOW = "0 2px 6px #00000010";

export class BenefitDescriptionViewStyle extends ContentViewStyle {
  /**
   * Must stay above the fields that spread it: initialisers run from top to bottom, and a spread
   * of undefined would silently lose colour and font.
   */
  private text: TextStyle = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_REGULAR };
  block: ViewStyle = { alignItems: "center", paddingVertical: 20 };
  title: TextStyle = { ...this.text, fontFamily: FontConstants.FONT_BOLD, fontSize: 26, textAlign: "center" };
  description: TextStyle = { ...this.text, marginTop: 7, fontSize: 16, lineHeight: 22, textAlign: "center" };
  share: ViewStyle = {
    height: 25,
    flexDirection: "row",
    alignItems: "center",
    marginTop: 13,
    borderRadius: 12.5,
    backgroundColor: ColorConstants.COLOR_BUTTON,
  };
  /**
   * The radius is half the side, which makes a circle; it is as high as the share pill.
   */
  disc: ViewStyle = {
    width: 25,
    height: 25,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12.5,
    backgroundColor: ColorConstants.COLOR_BUTTON,
    boxShadow: SOFT_SHADOW,
  };
  shareText: TextStyle = { ...this.text, paddingLeft: 6, paddingRight: 12, color: "white", fontSize: 12 };
  /**
   * 320 wide, or as wide as the block allows where that is narrower.
   */
  history: ViewStyle = {
    width: 320,
    maxWidth: "100%",
    minHeight: 45,
    flexDirection: "row",
    alignItems: "center",
    marginTop: 20,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: "white",
    boxShadow: SOFT_SHADOW,
  };
  historyText: TextStyle = { ...this.text, flex: 1, marginLeft: 24, fontSize: 16 };
}

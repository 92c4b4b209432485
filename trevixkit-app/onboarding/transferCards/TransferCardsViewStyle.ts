import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

/** Of both transfer pages. */
export class TransferCardsViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: "white" };
  content: ViewStyle = { flexGrow: 1, gap: 14, paddingHorizontal: 20 };
  back: ViewStyle = { marginTop: 20 };
  picture: ViewStyle = { height: ResponsiveHelper.getHeight(30) };
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 24,
    textAlign: "center",
  };
  description: TextStyle = { ...this.title, fontFamily: FontConstants.FONT_REGULAR, fontSize: 16 };
  choice: ViewStyle = { alignItems: "center" };
  note: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 12,
  };
  footer: ViewStyle = {
    flexGrow: 1,
    minHeight: ResponsiveHelper.getHeight(20),
    justifyContent: "center",
    gap: 14,
    paddingVertical: 14,
  };
  outlined: ViewStyle = { borderWidth: 1 };
}

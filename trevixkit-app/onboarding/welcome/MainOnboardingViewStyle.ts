import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

export class MainOnboardingViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_REGISTER_COLOR };
  content: ViewStyle = { flexGrow: 1, gap: 16, padding: 20 };
  /** Takes the room that a large screen has to spare. */
  introduction: ViewStyle = { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12 };
  picture: ViewStyle = { width: "50%", height: ResponsiveHelper.getHeight(15) };
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 26,
    textAlign: "center",
  };
  description: TextStyle = { ...this.title, fontFamily: FontConstants.FONT_REGULAR, fontSize: 16 };
  separator: ViewStyle = { flexGrow: 0, marginVertical: 0 };
  sentence: ViewStyle = { columnGap: 5, flexGrow: 0.3, alignContent: "flex-start" };
  guest: TextStyle = { color: ColorConstants.BOTTOM_TOAST_TEXT_ONBOARDING_COLOR };
}

/** White on the app's colour. */
export class MainOnboardingViewStyleV2 extends MainOnboardingViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.COLOR_APP };
  picture: ViewStyle = {
    alignSelf: "stretch",
    height: ResponsiveHelper.getHeight(15),
    marginHorizontal: -20,
  };
  white: TextStyle = { color: "white" };
  bold: TextStyle = { ...this.white, fontFamily: FontConstants.FONT_BOLD };
  link: TextStyle = { ...this.white, textDecorationLine: "underline" };
  buttons: ViewStyle = { gap: 12 };
}

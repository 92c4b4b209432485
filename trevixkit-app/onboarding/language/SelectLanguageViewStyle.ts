import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

export class SelectLanguageViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BG_COLOR_SELECT_LANGUAGE };
  band: ViewStyle = {
    height: ResponsiveHelper.getHeight(15),
    alignItems: "center",
    justifyContent: "center",
  };
  logo: ViewStyle = { width: 165, height: 35 };
  content: ViewStyle = {
    width: SettingConstants.ONBOARDING_FULL_SCREEN ? "100%" : "90%",
    alignSelf: "center",
    gap: 14,
    padding: 20,
  };
  title: TextStyle = {
    marginBottom: 10,
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 24,
    textAlign: "center",
  };
  boxes: ViewStyle = { gap: 12, marginBottom: 14 };
  box: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: "#CCC",
  };
  chosenBox: ViewStyle = { backgroundColor: ColorConstants.COLOR_APP };
  name: TextStyle = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_MEDIUM, fontSize: 16 };
  chosenName: TextStyle = { color: ColorConstants.COLOR_BUTTON_TEXT };
}

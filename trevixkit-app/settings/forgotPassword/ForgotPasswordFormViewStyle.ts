import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

export class ForgotPasswordFormViewStyle extends ContentViewStyle {
  form: ViewStyle = { paddingHorizontal: 20, paddingBottom: 20 };
  introduction: ViewStyle = {
    minHeight: ResponsiveHelper.getHeight("15%"),
    justifyContent: "center",
    paddingTop: 15,
  };
  description: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 18,
    lineHeight: 26,
  };
  button: ViewStyle = { marginTop: 25, marginBottom: 15 };
}

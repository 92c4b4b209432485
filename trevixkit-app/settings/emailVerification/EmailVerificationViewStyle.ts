import { Platform, type TextStyle, type ViewStyle } from "react-native";
import { isShortPhone } from "../../Common/Helpers/isShortPhone";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";

export class EmailVerificationViewStyle extends FlexPageStyle {
  private readonly color = ColorConstants.EMAIL_VALIDATION_TEXT;
  pictureSize = isShortPhone() ? 100 : 200;
  content: ViewStyle = {
    flexGrow: 1,
    justifyContent: "space-between",
    gap: 20,
    paddingVertical: isShortPhone() ? 25 : 80,
    paddingHorizontal: 20,
  };
  close: ViewStyle = { position: "absolute", top: Platform.OS === "ios" ? 40 : 15, right: 15 };
  block: ViewStyle = { alignItems: "center", gap: isShortPhone() ? 10 : 20 };
  title: TextStyle = { ...kitText("BOLD", 30, this.color), textAlign: "center" };
  text: TextStyle = { ...kitText("REGULAR", 18, this.color), textAlign: "center" };
  button: ViewStyle = { width: 250, backgroundColor: ColorConstants.BG_SEND_EMAIL_VALIDATION_LINK };
  buttonText: TextStyle = { color: ColorConstants.SEND_EMAIL_VALIDATION_LINK };
  link = kitText("MEDIUM", 16, this.color);
}

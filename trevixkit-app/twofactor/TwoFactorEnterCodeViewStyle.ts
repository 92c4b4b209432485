import { ContentViewStyle } from "framework";
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";

export class TwoFactorEnterCodeViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_2FA_ENTERCODE };
  content: ViewStyle = {
    alignItems: "center",
    paddingTop: Platform.OS === "ios" ? 75 : 40,
    paddingHorizontal: 40,
  };
  title: TextStyle = { ...kitText("BOLD", 26), marginVertical: 30, textAlign: "center" };
  /** An address is one long word. */
  text: TextStyle = {
    ...kitText("REGULAR", 16),
    width: "100%",
    marginBottom: 30,
    lineHeight: 22,
    textAlign: "center",
  };
  field: ViewStyle = { width: "100%", marginBottom: 10 };
  link = kitText("REGULAR", 16);
  button: ViewStyle = { width: "100%", marginVertical: 50 };
  close: ViewStyle = { alignSelf: "center", marginTop: 10, marginBottom: 40 };
}

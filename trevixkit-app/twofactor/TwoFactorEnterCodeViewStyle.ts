/*
 * Styles the code page, with less empty space and a smaller picture on short phones. The phone is
 * measured when the object is created, so the sizes stay fixed for its lifetime.
 */
import { ContentViewStyle } from "framework";
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import { isShortPhone } from "../Common/Helpers/isShortPhone";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";

export class TwoFactorEnterCodeViewStyle extends ContentViewStyle {
  /**
   * Must stay above the styles that multiply by it, as fields are set in order. On a short phone
   * the iOS top padding becomes 75 * 0.4 = 30 and the title's margins 30 * 0.4 = 12.
   */
  private readonly room = isShortPhone() ? 0.4 : 1;
  pictureSize = isShortPhone() ? 60 : 110;
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_2FA_ENTERCODE };
  content: ViewStyle = {
    alignItems: "center",
    paddingTop: (Platform.OS === "ios" ? 75 : 40) * this.room,
    paddingHorizontal: 40,
  };
  title: TextStyle = { ...kitText("BOLD", 26), marginVertical: 30 * this.room, textAlign: "center" };
  /** An address is one long word. */
  text: TextStyle = {
    ...kitText("REGULAR", 16),
    width: "100%",
    marginBottom: 30 * this.room,
    lineHeight: 22,
    textAlign: "center",
  };
  field: ViewStyle = { width: "100%", marginBottom: 10 };
  link = kitText("REGULAR", 16);
  button: ViewStyle = { width: "100%", marginVertical: 50 * this.room };
  close: ViewStyle = { alignSelf: "center", marginTop: 10, marginBottom: 40 * this.room };
}

import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";

/** Also of the questionnaire that follows a registration, which has a title in place of the header. */
export class AdvancedProfileViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BG_ADVANCEDPROFILE };
  picture: ViewStyle = { alignSelf: "center", width: "20%", aspectRatio: 1, marginTop: 15 };
  title: TextStyle = { ...kitText("BOLD", 30), marginTop: 50, marginHorizontal: "5%" };
}

import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";

export class FaqViewStyle extends SettingsPageStyle {
  list: ViewStyle = { paddingTop: 10, paddingBottom: 40 };
  question: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    paddingTop: 17,
    paddingBottom: 10,
    paddingHorizontal: 20,
  };
  title: TextStyle = { ...kitText("BOLD", 14), flex: 5, lineHeight: 20 };
  end: ViewStyle = { flex: 1, alignItems: "center" };
  badge: ViewStyle = {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.COLOR_FAQ_ROUND,
  };
  answer: TextStyle = { ...kitText("MEDIUM", 14), paddingHorizontal: 20, lineHeight: 20 };
  separator: ViewStyle = {
    height: 1,
    marginTop: 10,
    marginBottom: 7,
    marginHorizontal: 20,
    backgroundColor: "lightgrey",
  };
}

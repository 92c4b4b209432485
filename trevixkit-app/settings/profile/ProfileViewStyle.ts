/*
 * Adds the spacing of the profile form and the look of its delete button to the shared settings
 * page style. The wide top margin sets the deletion apart from the fields.
 */
import type { ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";

export class ProfileViewStyle extends SettingsPageStyle {
  form: ViewStyle = { paddingHorizontal: 20, paddingBottom: 50 };
  deletion: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 10,
    marginTop: 60,
  };
  deletionText = kitText("MEDIUM", 14, ColorConstants.DELETE_PROFILE_COLOR_TEXT);
}

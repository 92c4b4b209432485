import { ContentViewStyle } from "framework";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

export class ChooseRestaurantViewStyle extends ContentViewStyle {
  full: ViewStyle = { flex: 1, overflow: "hidden" };
  growing: ViewStyle = { flexGrow: 1 };
  /** However many orders there are, they do not lengthen the page beside them. */
  history: ViewStyle = StyleSheet.absoluteFill;
  historyRow: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginHorizontal: 15,
    marginTop: 15,
    padding: 14,
    borderRadius: 10,
    backgroundColor: ColorConstants.ORDER_HISTORY_BG,
  };
  historyText: TextStyle = { ...kitText("BOLD", 15, ColorConstants.ORDER_HISTORY_TEXT), flex: 1 };
  /** Clear of the raised tab. */
  mapButton: ViewStyle = { position: "absolute", bottom: 44, alignSelf: "center" };
}

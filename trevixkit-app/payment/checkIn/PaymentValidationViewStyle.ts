/*
 * Gives both versions of the check-in page their sizes and colours; the second inherits from the
 * first and replaces only the texts.
 */
import { ContentViewStyle } from "framework";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";

/**
 * textAlign stands after the spread, so it wins over whatever kitText gives.
 */
const centred: typeof kitText = (...text) => ({ ...kitText(...text), textAlign: "center" });

export class PaymentValidationViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  background: ViewStyle = StyleSheet.absoluteFill;
  /**
   * With flexGrow short content fills the screen and is centred in it, while long content can
   * still grow and scroll.
   */
  content: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 20,
    paddingHorizontal: 24,
    paddingVertical: 40,
  };
  title: TextStyle = centred("BOLD", 30);
  description: TextStyle = centred("REGULAR", 20);
  /**
   * The content centres its children, so without stretch the bar would not take the full width.
   */
  bar: ViewStyle = { alignSelf: "stretch", gap: 12, marginTop: 20 };
  note: TextStyle = centred("MEDIUM", 14);
}

export class PaymentValidationV2ViewStyle extends PaymentValidationViewStyle {
  title: TextStyle = centred("BOLD", FontConstants.scaleFont(38), ColorConstants.TEXT_VALIDATION_V2);
  description: TextStyle = {
    ...centred("REGULAR", FontConstants.scaleFont(24), ColorConstants.TEXT_VALIDATION_V2),
    lineHeight: 31,
  };
  note: TextStyle = centred("MEDIUM", 14, ColorConstants.TEXT_VALIDATION_V2);
}

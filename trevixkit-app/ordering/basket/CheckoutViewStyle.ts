/*
 * Holds the styles that the summary pages share, as fields to which a subclass adds its own.
 */
import { ContentViewStyle } from "framework";
import { Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

/** What both summaries look like. */
export class CheckoutViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BG_SUMMARY };
  background: ViewStyle = StyleSheet.absoluteFill;
  /**
   * `flexGrow` rather than `flex`: short content fills the scroll view, while long content can
   * still outgrow it and scroll.
   */
  content: ViewStyle = { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingTop: 4 };
  /**
   * The height gives the small text a larger touch area, and `alignSelf` keeps that area from
   * spanning the whole row.
   */
  back: ViewStyle = { alignSelf: "flex-start", justifyContent: "center", minHeight: 44 };
  backText: TextStyle = {
    ...kitText("MEDIUM", 14, ColorConstants.SUMMARY_BACK_TEXT),
    textDecorationLine: "underline",
  };
  title: TextStyle = kitText("BOLD", 22);
  foot: ViewStyle = { paddingTop: 8, paddingBottom: Platform.OS === "ios" ? 34 : 16 };
  /** Above the header, whose arrow must wait too. */
  veil: ViewStyle = { ...StyleSheet.absoluteFill, zIndex: 101 };
}

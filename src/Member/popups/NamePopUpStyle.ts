/*
 * Styles the name form and the view of the linked card.
 */
import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";
import { plainText } from "../../Common/parkText";

/**
 * Shared by the fields and the options, so both line up. The const assertion keeps "center" a
 * literal type, which ViewStyle demands.
 */
const COLUMN = { alignSelf: "center", width: "100%", maxWidth: 300 } as const;

export class NamePopUpStyle extends ContentViewStyle {
  text = plainText(13, { textAlign: "center" });
  /** A field's title rises into the gap above it. */
  fields: ViewStyle = { ...COLUMN, gap: 26, marginTop: 10 };
  options: ViewStyle = { ...COLUMN, gap: 10 };
  linked: ViewStyle = { justifyContent: "center", gap: 24, paddingHorizontal: 20 };
}

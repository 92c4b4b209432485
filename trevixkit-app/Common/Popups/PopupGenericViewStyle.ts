import { ContentViewStyle } from "framework";
import { Platform, StyleSheet, type ViewStyle } from "react-native";

const CORNER = 40;

export class PopupGenericViewStyle extends ContentViewStyle {
  container: ViewStyle = {
    width: "100%",
    height: "100%",
    justifyContent: "flex-end",
    // A field may take the focus while the sheet is still below the window: a browser would scroll there.
    ...Platform.select({ web: { overflow: "clip" as "hidden" } }),
  };
  backdrop: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: "black" };
  backdropPress: ViewStyle = { flex: 1 };
  sheet: ViewStyle = {
    width: "100%",
    // The keyboard may leave less room than the sheet asks for: its field would slide out at the top.
    flexShrink: 1,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    // Browsers draw a ring of their own around what has the keyboard, unless another style stands here.
    outlineStyle: "solid",
    outlineWidth: 0,
  };
}

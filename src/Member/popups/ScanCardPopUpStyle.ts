/*
 * Places the scanning layer, its marker and the round button from the window's size and the height
 * of the tabs. The window is measured once, when the object is built, and the private fields come
 * first because later ones count with them.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, Platform, StyleSheet, type ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText } from "../../Common/parkText";
import { systemBars } from "../../Common/systemBars";

const isIos = Platform.OS === "ios";
/**
 * Outside iOS the system bar is added: with a bar of 24 the tabs take 91.
 */
const TABS = isIos ? 82 : 67 + systemBars.bottom;
const DISC = 65;
/** Of the middle tab's disc over the tabs. */
const LIFT = 37;

export class ScanCardPopUpStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;
  private readonly window = Dimensions.get("window");
  /**
   * The 40 is the layer's padding on both sides: a window 400 wide gives 360 * 0.6 = 216.
   */
  private readonly markerSide = (this.window.width - 40) * 0.6;

  layer: ViewStyle = { bottom: isIos ? 73 : TABS, justifyContent: "center", gap: 20, paddingHorizontal: 20 };
  camera: ViewStyle = {
    height: (this.window.height * 350) / 819,
    borderRadius: 25,
    overflow: "hidden",
    backgroundColor: this.park.COLOR_31,
  };
  overCamera: ViewStyle = { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" };
  marker: ViewStyle = { width: this.markerSide, height: this.markerSide };
  /** The whole marker, turned so that its bracket stands in another corner. */
  quarter: ViewStyle = StyleSheet.absoluteFill;
  bracket: ViewStyle = {
    width: "25%",
    height: "25%",
    borderTopWidth: 6,
    borderLeftWidth: 6,
    borderTopLeftRadius: 20,
    borderColor: "white",
  };
  refusal: ViewStyle = { flex: 1, alignItems: "center", justifyContent: "center" };
  refusalText = plainText(13, { width: this.markerSide - 24, color: "white", textAlign: "center" });

  /**
   * On iOS the bottom is 82 + 37 - 65 = 54, so the disc's upper edge lies at 119, which is 37
   * above the tabs.
   */
  memberButton: ViewStyle = {
    position: "absolute",
    zIndex: 11,
    left: (this.window.width - DISC) / 2,
    bottom: TABS + LIFT - DISC,
    width: DISC,
    height: DISC,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 5,
    borderColor: "white",
    borderRadius: DISC / 2,
    backgroundColor: this.park.PRIMARY_COLOR,
  };
}

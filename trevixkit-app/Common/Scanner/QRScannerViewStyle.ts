/*
 * Lays out the scanner: the camera fills the popup, and a layer over it spreads a head, a marker
 * and a foot from top to bottom. The head's picture and title sit in a base class, so a view
 * without a camera can use them alone.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { FontConstants } from "../Registries/FontConstants";

/** The picture and the title, over the camera and over the field alike. */
export class ScannerHeadStyle extends ContentViewStyle {
  image: ViewStyle = { width: ResponsiveHelper.getWidth(25), height: ResponsiveHelper.getWidth(25) };
  title: TextStyle = {
    color: "white",
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: FontConstants.scaleFont(38),
    textAlign: "center",
  };
}

export class QRScannerViewStyle extends ScannerHeadStyle {
  camera: ViewStyle = { flexShrink: 1, width: "100%", backgroundColor: "black" };
  layer: ViewStyle = {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 40,
  };
  top: ViewStyle = {
    minHeight: "33%",
    alignItems: "center",
    justifyContent: "center",
    gap: ResponsiveHelper.getHeight(3),
    paddingTop: 40,
    paddingBottom: 16,
  };
  /**
   * Both sides come from the height, which makes it a square. If getHeight(30) gives 240, the
   * border leaves 230 inside, and the refusal text of 210 keeps 10 free on either side.
   */
  marker: ViewStyle = {
    flexShrink: 1,
    width: ResponsiveHelper.getHeight(30),
    height: ResponsiveHelper.getHeight(30),
    borderWidth: 5,
    borderColor: "white",
    borderRadius: 16,
  };
  bottom: ViewStyle = {
    width: "100%",
    height: "33%",
    alignItems: "center",
    justifyContent: "space-evenly",
  };
  refusal: ViewStyle = { flex: 1, alignItems: "center", justifyContent: "center" };
  /** Stands inside the marker. */
  refusalText: TextStyle = {
    width: ResponsiveHelper.getHeight(30) - 30,
    color: "white",
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 13,
    textAlign: "center",
  };
}

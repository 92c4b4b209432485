/*
 * Lays out the scratch page so that the surface keeps its place while texts and button change.
 * Logo, texts and buttons split the height that the frame leaves by 1.5, 2 and 1, within the
 * logo's maximum and the buttons' minimum.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

/**
 * The view passes this to ScratchSurface as its side, and the prize is sized by it too, so cover
 * and prize match.
 */
export const SURFACE = 250;

/** No band grows with its content: the surface must not move under the finger when the texts change. */
export class PopupScratchViewStyle extends ContentViewStyle {
  /** A short phone has room for the surface only with smaller texts. */
  private scale = Math.min(1, ResponsiveHelper.heightScreen / 780);
  private text: TextStyle = { fontFamily: FontConstants.FONT_BOLD, textAlign: "center" };
  page: ViewStyle = {
    flex: 1,
    alignItems: "center",
    paddingHorizontal: 20,
    paddingTop: Platform.OS === "ios" ? 50 : 16,
    paddingBottom: Platform.OS === "ios" ? 30 : 16,
    backgroundColor: ColorConstants.SCRATCH_GAME_BG,
  };
  logo: ViewStyle = { flex: 1.5, width: 150, maxHeight: 150 };
  texts: ViewStyle = { flex: 2, justifyContent: "center", gap: 6 };
  /**
   * On a screen 624 high the scale is 0.8, giving 24 here and 22.4 for the subtitle; from 780 up
   * they stay at 30 and 28.
   */
  title: TextStyle = { ...this.text, color: ColorConstants.SCRATCH_GAME_TITLE, fontSize: 30 * this.scale };
  subtitle: TextStyle = {
    ...this.text,
    color: ColorConstants.SCRATCH_GAME_SUBTITLE,
    fontSize: 28 * this.scale,
  };
  frame: ViewStyle = { borderWidth: 2, borderColor: ColorConstants.SCRATCH_GAME_BORDER, borderRadius: 30 };
  prize: ViewStyle = {
    width: SURFACE,
    height: SURFACE,
    borderRadius: 30,
    backgroundColor: "white",
    overflow: "hidden",
  };
  /**
   * Fills the frame inside its border, which is exactly the 250 by 250 of the prize.
   */
  cover: ViewStyle = { ...StyleSheet.absoluteFill, borderRadius: 14, overflow: "hidden" };
  buttons: ViewStyle = {
    flex: 1,
    minHeight: 110,
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 10,
    marginTop: this.scale < 1 ? 0 : 40,
  };
  button: ViewStyle = { minWidth: SURFACE, borderWidth: 0, backgroundColor: ColorConstants.SCRATCH_GAME_BTN };
  buttonText: TextStyle = { color: ColorConstants.SCRATCH_GAME_BTNTEXT };
  /**
   * Lies over the whole page, so it has to let touches through to the buttons.
   */
  celebration: ViewStyle = { ...StyleSheet.absoluteFill, pointerEvents: "none" };
}

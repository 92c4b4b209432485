import { Application } from "framework";
import { Platform } from "react-native";
import { readable } from "trevixkit-app";
import { StyleManager, UiManagers } from "velmora-ui";
import { ParkSettings } from "./AppConfig";

/** The park's typefaces and colours. The theme of the day changes some of them while the app runs. */
export class AppStyleManager extends StyleManager {
  APP_FONT = "Rufina-Regular";
  /** Android knows the font by its file; a browser would take no name with a dot. */
  INTER_FONT = Platform.OS === "android" ? "Inter.ttf" : "Inter";
  BASIC_FONT_COLOR = "#1B1B1B";
  BASIC_BG_COLOR = "#E7E3D9";
  COLOR_31 = "#313131";
  COLOR_PRIMARY_YELLOW = "#B88C09";
  COLOR_SECONDAY_YELLOW = "#C9A845";
  /** The theme of the day replaces these three. */
  PRIMARY_COLOR = this.COLOR_PRIMARY_YELLOW;
  GRADIANT_START_COLOR = this.COLOR_PRIMARY_YELLOW;
  GRADIANT_END_COLOR = this.COLOR_SECONDAY_YELLOW;

  /** Lies faintly under the end of the home's feed. */
  HOME_BOTTOM_IMAGE = `${ParkSettings.pictureHost}/drawing/skyline.svg`;

  /** A colour of the theme, made lighter only where it would be lost on a dark ground. */
  onDark(color: string) {
    return readable(color, this.COLOR_31);
  }

  static get current() {
    return Application.current.resolve(UiManagers.STYLE_MANAGER) as AppStyleManager;
  }
}

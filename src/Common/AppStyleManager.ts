import { Application } from "framework";
import { Platform } from "react-native";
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
  /** The theme of the day replaces these. Until it has come they are the park's usual green. */
  PRIMARY_COLOR = "#2F6B3C";
  GRADIANT_START_COLOR = this.PRIMARY_COLOR;
  GRADIANT_END_COLOR = "#3D7A45";

  /** Lies faintly under the end of the home's feed. */
  HOME_BOTTOM_IMAGE = `${ParkSettings.pictureHost}/drawing/skyline.svg`;

  static get current() {
    return Application.current.resolve(UiManagers.STYLE_MANAGER) as AppStyleManager;
  }
}

import type { TextStyle } from "react-native";
import { AppStyleManager } from "./AppStyleManager";

/** The park's typeface for titles and names. */
export function titleText(fontSize: number, more?: TextStyle): TextStyle {
  const { APP_FONT, BASIC_FONT_COLOR } = AppStyleManager.current;
  return { color: BASIC_FONT_COLOR, fontFamily: APP_FONT, fontSize, ...more };
}

/** The one for running text and figures. */
export function plainText(fontSize: number, more?: TextStyle): TextStyle {
  const { INTER_FONT, BASIC_FONT_COLOR } = AppStyleManager.current;
  const lineHeight = Math.round(fontSize * 1.4);
  return { color: BASIC_FONT_COLOR, fontFamily: INTER_FONT, fontSize, lineHeight, ...more };
}

import { ContentViewStyle } from "framework";
import { Dimensions, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { systemBars } from "../Common/systemBars";

/** From the upper edge of the texts to the foot of the page. */
const TEXTS = 406;
const { width, height } = Dimensions.get("window");
/** The pictures are twice as high as wide and more, and dark in the lower part, on which the texts must lie. */
const PICTURE = { ratio: 1080 / 2338, dark: 0.445 };

export class OnboardingViewStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;
  screen = { width: "100%", height: "100%", backgroundColor: this.park.COLOR_31 } as const;
  page: ViewStyle = { width, height, alignItems: "center", paddingTop: height - TEXTS, overflow: "hidden" };
  picture = {
    position: "absolute",
    bottom: 0,
    height: Math.max(TEXTS / PICTURE.dark, width / PICTURE.ratio),
    aspectRatio: PICTURE.ratio,
  } as const;
  title: TextStyle = {
    width: "84%",
    color: "white",
    fontFamily: this.park.APP_FONT,
    fontSize: 25,
    textAlign: "center",
  };
  bar: ViewStyle = { width: "60%", height: 3, marginVertical: 18, borderRadius: 2 };
  description: TextStyle = {
    width: "84%",
    color: "white",
    fontFamily: this.park.INTER_FONT,
    fontSize: 14,
    lineHeight: 21,
    textAlign: "center",
  };
  /** Over the sky, under the word on it. */
  shade: ViewStyle = { position: "absolute", top: 0, left: 0, right: 0, height: 130, pointerEvents: "none" };
  skip: ViewStyle = { position: "absolute", top: Math.max(40, systemBars.top), right: 10 };
  controls: ViewStyle = {
    position: "absolute",
    left: 10,
    right: 10,
    bottom: 24 + systemBars.bottom,
    flexDirection: "row",
    alignItems: "center",
  };
  back: ViewStyle = { flex: 1, alignItems: "flex-start" };
  dots: ViewStyle = { flexDirection: "row", gap: 6 };
  dot: ViewStyle = { height: 10, borderRadius: 5, backgroundColor: this.park.GRADIANT_START_COLOR };
  idleDot: ViewStyle = { opacity: 0.5 };
  next: ViewStyle = { flex: 1, alignItems: "flex-end" };
  button: ViewStyle = { minHeight: 44, justifyContent: "center", paddingHorizontal: 10 };
  buttonText: TextStyle = {
    color: this.park.GRADIANT_START_COLOR,
    fontFamily: this.park.INTER_FONT,
    fontSize: 16,
  };
}

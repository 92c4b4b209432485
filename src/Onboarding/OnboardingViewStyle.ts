import { ContentViewStyle } from "framework";
import { Dimensions, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { systemBars } from "../Common/systemBars";

const { width, height } = Dimensions.get("window");
/** In parts of their height: above the animals there is only sky, and the texts must lie on the dark part. */
const PICTURE = { ratio: 1080 / 2338, sky: 0.14, dark: 0.445 };
const pictureAcross = width / PICTURE.ratio;
/** From the upper edge of the texts to the foot of the page: less where the animals' heads need the room. */
const texts = Math.min(406, height - (1 - PICTURE.sky - PICTURE.dark) * pictureAcross);
const pictureHeight = Math.max(pictureAcross, texts / PICTURE.dark, (height - texts) / (1 - PICTURE.dark));

export class OnboardingViewStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;
  /** Read at each drawing: the theme of the day may come while the page stands. */
  private get ink() {
    return this.park.onDark(this.park.GRADIANT_START_COLOR);
  }
  screen = { width: "100%", height: "100%", backgroundColor: this.park.COLOR_31 } as const;
  page: ViewStyle = { width, height, alignItems: "center", paddingTop: height - texts, overflow: "hidden" };
  picture = {
    position: "absolute",
    bottom: texts - PICTURE.dark * pictureHeight,
    height: pictureHeight,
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
  /** Over the sky, under the system's signs. */
  shade: ViewStyle = { position: "absolute", top: 0, left: 0, right: 0, height: 130, pointerEvents: "none" };
  /** Has a ground of its own: the sky is as light as the word on it. */
  skip: ViewStyle = {
    position: "absolute",
    top: Math.max(40, systemBars.top),
    right: 10,
    borderRadius: 22,
    backgroundColor: `${this.park.COLOR_31}B3`,
  };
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
  get dot(): ViewStyle {
    return { height: 10, borderRadius: 5, backgroundColor: this.ink };
  }
  idleDot: ViewStyle = { opacity: 0.5 };
  next: ViewStyle = { flex: 1, alignItems: "flex-end" };
  button: ViewStyle = { minHeight: 44, justifyContent: "center", paddingHorizontal: 10 };
  get buttonText(): TextStyle {
    return { color: this.ink, fontFamily: this.park.INTER_FONT, fontSize: 16 };
  }
}

/*
 * Holds the measures and colours of a member's card, its photo and the buttons below it. The
 * photo's numbers hang together: ABOVE and DISC settle the room over the card, the disc's size and
 * the padding that keeps the text clear of it. The colour of the name is worked out from the
 * park's colours when it is read.
 */
import { ContentViewStyle } from "framework";
import type { ImageStyle, TextStyle, ViewStyle } from "react-native";
import { contrast } from "trevixkit-app";
import { AppStyleManager } from "../AppStyleManager";

const SHADOW = "0 2px 8px rgba(0, 0, 0, 0.12)";
/** How much of the photo stands above the card. */
const ABOVE = 70;
const DISC = 100;

export class MemberCardBoxStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;

  photoRoom: ViewStyle = { paddingTop: ABOVE };
  card: ViewStyle = {
    height: 170,
    padding: 14,
    borderRadius: 15,
    alignItems: "center",
    justifyContent: "center",
    boxShadow: SHADOW,
  };
  /**
   * The disc reaches 100 - 70 = 30 into the card, and 6 more keep the text off it, which makes 36.
   */
  cardUnderPhoto: ViewStyle = { paddingTop: DISC - ABOVE + 6 };
  lionField: ViewStyle = {
    position: "absolute",
    top: 0,
    left: 0,
    width: 150,
    height: 150,
    borderTopLeftRadius: 15,
    overflow: "hidden",
    opacity: 0.2,
  };
  /**
   * Shifted out by 22 to the top and left, where the field's overflow cuts it; 128 of its 150 stay
   * in view each way.
   */
  lion: ImageStyle = { position: "absolute", top: -22, left: -22, width: 150, height: 150 };
  validity: TextStyle = {
    position: "absolute",
    right: 14,
    color: "white",
    fontFamily: this.park.INTER_FONT,
    fontSize: 12,
  };
  atTheTop: TextStyle = { top: 14 };
  /** At the top the photo would lie on it. */
  atTheFoot: TextStyle = { bottom: 6 };
  /** Dark where the card is light. */
  get name(): TextStyle {
    const { APP_FONT: fontFamily, COLOR_31: dark, GRADIANT_END_COLOR: ground } = this.park;
    // On equal contrast white wins. The gradient's end colour alone is weighed, so its start
    // colour has no say.
    const color = contrast(dark, ground) > contrast("white", ground) ? dark : "white";
    return { color, fontFamily, fontSize: 25, textAlign: "center" };
  }
  role: TextStyle = {
    marginTop: 2,
    color: "white",
    fontFamily: this.park.INTER_FONT,
    fontSize: 13,
    textAlign: "center",
  };
  pill: ViewStyle = {
    marginTop: 14,
    paddingVertical: 6,
    paddingHorizontal: 14,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 20,
    backgroundColor: "white",
  };
  pillText: TextStyle = { fontFamily: this.park.APP_FONT, fontSize: 13 };

  disc: ViewStyle = {
    position: "absolute",
    top: 0,
    alignSelf: "center",
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: "center",
    justifyContent: "center",
    boxShadow: "0 3px 8px rgba(0, 0, 0, 0.25)",
  };
  /**
   * Leaves a ring of (100 - 90) / 2 = 5 of the disc's colour around the photo.
   */
  photo: ImageStyle = { width: 90, height: 90, borderRadius: 45 };

  action: ViewStyle = {
    marginTop: 25,
    height: 60,
    paddingHorizontal: 18,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 15,
    backgroundColor: "white",
    boxShadow: SHADOW,
  };
  pressed: ViewStyle = { opacity: 0.8 };
  actionIcon: ViewStyle = { width: 26, height: 26 };
  actionText: TextStyle = {
    flex: 1,
    marginHorizontal: 16,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 17,
  };
  arrow: ViewStyle = { width: 20, height: 20 };
  /**
   * The icon spans 18 to 44 from the left, so a badge at 40 covers its last 4; minWidth lets it
   * grow for longer counts.
   */
  badge: ViewStyle = {
    position: "absolute",
    top: 5,
    left: 40,
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#E74C3C",
  };
  badgeText: TextStyle = { color: "white", fontFamily: this.park.INTER_FONT, fontSize: 10, lineHeight: 14 };
}

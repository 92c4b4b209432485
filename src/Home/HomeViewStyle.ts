/*
 * Holds the measures, colours and fonts of the home page and its cards as plain style objects,
 * filled in once when an instance is made. Colours and fonts come from AppStyleManager.current at
 * that moment, while fixed numbers tie neighbouring styles together, such as a disc and the space
 * kept clear for it. Components lay several entries over each other in arrays, where the later one
 * wins, so card, cardWithPicture and welcome are layers and not alternatives. Only buttonTextFor
 * decides at call time, from the label and the window's width.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, type ImageStyle, Platform, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";

const isIos = Platform.OS === "ios";
const BAR = 80;

export class HomeViewStyle extends ContentViewStyle {
  /**
   * Field initializers run from top to bottom, so this has to stay above the styles that read it;
   * further down it would still be undefined when they are built.
   */
  private readonly park = AppStyleManager.current;

  page: ViewStyle = { flex: 1, backgroundColor: this.park.BASIC_BG_COLOR };

  // Header

  header: ViewStyle = {
    paddingTop: isIos ? 40 : 0,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    overflow: "hidden",
    backgroundColor: this.park.COLOR_31,
  };
  /**
   * Pinned to all four edges, it fills the view that holds it and takes no part in its layout.
   */
  headerDecoration: ViewStyle = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, opacity: 0.1 };
  bar: ViewStyle = { height: BAR, alignItems: "center", justifyContent: "center" };
  logo: ViewStyle = { width: 216, height: 46 };
  /**
   * With neither top nor bottom given, the parent's justifyContent decides how high it stands:
   * centred in 80 points, its 44 leave 18 above and below.
   */
  settings: ViewStyle = {
    position: "absolute",
    right: 12,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  };

  // Feed

  decoration: ViewStyle = { position: "absolute", top: 219, left: 0, right: 0, aspectRatio: 390 / 420 };
  feed: ViewStyle = { flex: 1 };
  feedContent: ViewStyle = { paddingTop: 25 };
  placeholder: ViewStyle = { marginHorizontal: 20 };
  /** The last cards lie on the foot picture. */
  foot: ViewStyle = {
    zIndex: -1,
    height: 325 + 40,
    marginTop: isIos ? -160 : -100,
    paddingBottom: 40,
    opacity: 0.1,
  };
  /**
   * Takes what the foot's padding leaves: 365 high less 40 below gives 325 points.
   */
  footPicture: ImageStyle = { flex: 1 };

  // What cards have in common

  card: ViewStyle = {
    marginHorizontal: 20,
    marginBottom: 40,
    borderRadius: 10,
    alignItems: "center",
    overflow: "hidden",
  };
  /**
   * Out of the flow, so the card's height follows its texts and not the picture, and the card's
   * hidden overflow cuts it to the rounded corners.
   */
  cardPicture: ImageStyle = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 };
  /** Between its text and its buttons the picture has room to be seen. Without it the white text needs a ground. */
  cardWithPicture: ViewStyle = { minHeight: 290, backgroundColor: this.park.COLOR_31 };
  /**
   * NewsCard lists it after cardWithPicture, so its 340 replaces the 290 there. Being a minimum,
   * it still lets long texts make the card higher.
   */
  welcome: ViewStyle = { minHeight: 340 };
  title: TextStyle = {
    marginTop: 10,
    paddingHorizontal: 20,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 24,
    textAlign: "center",
  };
  /**
   * Laid over title: only the margin and the colour change, font and alignment stay.
   */
  titleOnPicture: TextStyle = { marginTop: 30, color: "white" };
  line: ViewStyle = { width: 120, height: 2, marginTop: 10, borderRadius: 1 };
  /**
   * The line height is 1.5 times the font size, as in the CSS that NewsCard gives to HTML texts,
   * so plain and marked-up texts look alike. NewsCard also lays the card's own text colour over
   * this one.
   */
  text: TextStyle = {
    marginTop: 16,
    marginHorizontal: 20,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.INTER_FONT,
    fontSize: 14,
    lineHeight: 21,
    textAlign: "center",
  };
  /**
   * The card centres its children, so without the stretch this view would not take the card's
   * width. The margins equal those of text.
   */
  html: ViewStyle = { alignSelf: "stretch", marginTop: 16, marginHorizontal: 20 };
  /** Cards that are higher than their texts have it at their foot. */
  buttonPlace: ViewStyle = { marginTop: "auto", paddingTop: 20, paddingBottom: 24 };
  button: ViewStyle = { width: 223 };
  /**
   * The line height stays 26 under smallButtonText too, so both letter sizes take the same height.
   */
  buttonText: TextStyle = {
    fontFamily: this.park.APP_FONT,
    fontSize: 16,
    fontWeight: "400",
    lineHeight: 26,
  };
  /** A long label on a narrow screen. */
  smallButtonText: TextStyle = { fontSize: 12 };

  // The welcome card's shortcuts

  shortcuts: ViewStyle = {
    alignSelf: "stretch",
    flexDirection: "row",
    gap: 10,
    marginTop: "auto",
    // For the discs, which stand out at the top.
    paddingTop: 32,
    marginBottom: 16,
    marginHorizontal: 14,
  };
  /**
   * Equal shares of the row: in a window of 390 points, the margins leave 322, two gaps take 20,
   * and three shortcuts get about 100 each.
   */
  shortcut: ViewStyle = { flex: 1 };
  /**
   * The disc reaches 22 points down into the box (46 high, 24 of them above), so a top padding of
   * 26 keeps the text 4 points clear of it.
   */
  shortcutBox: ViewStyle = {
    minHeight: 62,
    paddingTop: 26,
    paddingBottom: 8,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: "center",
    justifyContent: "center",
  };
  shortcutText: TextStyle = {
    color: "white",
    fontFamily: this.park.APP_FONT,
    fontSize: 12,
    textAlign: "center",
  };
  shortcutDisc: ViewStyle = {
    position: "absolute",
    top: -24,
    alignSelf: "center",
    width: 46,
    height: 46,
    padding: 4,
    borderRadius: 23,
    backgroundColor: "white",
  };
  /**
   * The disc's padding leaves 46 - 8 = 38 points, and half of that as radius makes a circle. Its
   * own padding then leaves 22 for the drawing.
   */
  shortcutIcon: ViewStyle = { flex: 1, padding: 8, borderRadius: 19 };

  // Picture card

  picture: ImageStyle = { alignSelf: "stretch", height: 220, marginTop: 20, borderRadius: 10 };

  // Carousels

  carousel: ViewStyle = { marginBottom: 40, alignItems: "center" };
  /** As high as its tiles, with letters of the usual size, also before they come: nothing below it jumps. */
  row: ViewStyle = { alignSelf: "stretch", minHeight: 150.5, marginTop: 10 };
  /**
   * The top padding has room for tileIcon, which rises 17.5. Together with the picture's 103 and
   * the pill's 46 less its overlap of 16.5 it gives the 150.5 of row, so a change to one of these
   * has to be carried over there.
   */
  rowContent: ViewStyle = { paddingTop: 18, paddingHorizontal: 20, gap: 14 };
  tile: ViewStyle = { width: 116, alignItems: "center" };
  tilePicture: ImageStyle = { width: 116, height: 103, borderRadius: 5 };
  /**
   * Raised by half its height, so that its middle lies on the tile's top edge.
   */
  tileIcon: ViewStyle = {
    position: "absolute",
    top: -17.5,
    width: 35,
    height: 35,
    padding: 8,
    borderRadius: 17.5,
  };
  /**
   * The negative margin draws it up over the picture's lower edge. When a longer neighbour makes
   * the tile higher, flexGrow lets the pill take up the difference.
   */
  tilePill: ViewStyle = {
    width: 116,
    minHeight: 46,
    flexGrow: 1,
    marginTop: -16.5,
    paddingVertical: 6,
    paddingHorizontal: 6,
    borderRadius: 23,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "white",
  };
  tileText: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 12,
    textAlign: "center",
  };

  // The app's own cards

  member: ViewStyle = { marginHorizontal: 20, marginBottom: 40 };
  ticket: ViewStyle = { height: 126, justifyContent: "center", gap: 14 };
  ticketLion: ImageStyle = {
    position: "absolute",
    left: -14,
    bottom: -26,
    width: 130,
    height: 130,
    opacity: 0.3,
  };
  ticketTitle: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 20,
    textAlign: "center",
  };
  ticketButton: ViewStyle = { width: 207 };
  /** Makes room for the disc at the button's end. */
  ticketButtonText: TextStyle = { paddingRight: 44 };
  /**
   * 34 wide and 7 from the edge, it covers the last 41 points of the button; the 44 of
   * ticketButtonText keep the label 3 points away from it.
   */
  ticketQrCode: ViewStyle = {
    position: "absolute",
    top: 7,
    right: 7,
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "white",
  };
  dark: ViewStyle = { padding: 20, backgroundColor: this.park.COLOR_31 };
  darkPicture: ImageStyle = {
    position: "absolute",
    top: -24,
    right: -24,
    width: 110,
    height: 110,
    opacity: 0.3,
  };
  darkText: TextStyle = {
    color: "white",
    fontFamily: this.park.APP_FONT,
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
  };
  /**
   * A minimum and not a width, so a long label can widen the button.
   */
  darkButton: ViewStyle = { marginTop: 16, minWidth: 240 };
  gift: ViewStyle = { flexDirection: "row", alignItems: "center", alignSelf: "stretch" };
  giftTexts: ViewStyle = { flex: 1, alignItems: "center" };
  price: TextStyle = {
    color: "white",
    fontFamily: this.park.INTER_FONT,
    fontSize: 45,
    fontWeight: "900",
  };
  expiry: ViewStyle = { marginTop: 14, flexDirection: "row", alignItems: "center", gap: 8 };

  /** Texts that their owner wrote long get smaller letters. */
  buttonTextFor(label: string): TextStyle[] {
    // Both have to hold: on a window of 390 points a label of 19 characters keeps the 16-point
    // letters and one of 20 gets 12, while at 768 both keep 16. The width is asked at each call,
    // so a turned screen counts from the next render on.
    const isLong = label.length > 19 && Dimensions.get("window").width < 640;
    // The smaller size comes last because later styles win; in the other order it would have no
    // effect.
    return isLong ? [this.buttonText, this.smallButtonText] : [this.buttonText];
  }
}

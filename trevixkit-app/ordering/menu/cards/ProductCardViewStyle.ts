import { ContentViewStyle } from "framework";
import { Dimensions, PixelRatio, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { FontConstants } from "../../../Common/Registries/FontConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { RenderConstants } from "../../../Common/Registries/RenderConstants";
import { RoundedConstants } from "../../../Common/Registries/RoundedConstants";

export const ROW_GAP = 25;

/** Of a row in the layout of one column, with its line. */
export const VERTICAL_ROW_HEIGHT = 117;

const PADDING = 6;

/** Room for three lines, and for one: they grow with the phone's text size. */
const titleHeight = () => Math.ceil(45 * PixelRatio.getFontScale());
const priceHeight = () => Math.ceil(18 * PixelRatio.getFontScale());

/** A card takes the host's share of its cell. */
export function cardWidth() {
  const share = RenderConstants.SIZE_PRODUCT_CC_IN_PERCENT;
  const cell = Dimensions.get("window").width * 0.44;
  return typeof share === "number" ? share : (cell * (Number.parseFloat(String(share)) || 100)) / 100;
}

/** Known before a card is drawn, so that a long list can jump to any row. */
export const cardHeight = () => Math.ceil(cardWidth()) + titleHeight() + priceHeight() + 3 * PADDING;

/** Two columns of cards, in the middle of the page. */
export const cardGrid = StyleSheet.create({
  list: { rowGap: ROW_GAP, paddingVertical: 20 },
  row: { flexGrow: 1, flexDirection: "row", paddingHorizontal: "6%" },
  cell: { width: "50%", alignItems: "center" },
});

export class ProductCardViewStyle extends ContentViewStyle {
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.ITEM_DESC_MENU_FONT,
    fontSize: 14,
  };
  soldOut: ViewStyle = { opacity: 0.5 };

  frame: ViewStyle = { width: RenderConstants.SIZE_PRODUCT_CC_IN_PERCENT, flexGrow: 1 };
  card: ViewStyle = {
    flexGrow: 1,
    overflow: "hidden",
    paddingBottom: 2 * PADDING,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.PRODUCT_ITEM_BG_BOTTOM,
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.12)",
  };
  picture: ViewStyle = { backgroundColor: ColorConstants.PRODUCT_ITEM_BG_TOP };
  titleBox: ViewStyle = {
    height: titleHeight(),
    justifyContent: "center",
    marginTop: PADDING,
    paddingHorizontal: PADDING,
  };
  cardTitle: TextStyle = { lineHeight: 15, textAlign: "center" };
  cardPrice: TextStyle = {
    height: priceHeight(),
    ...kitText("MEDIUM", 14),
    textAlign: "center",
  };

  row: ViewStyle = { marginHorizontal: 20, paddingVertical: 8, borderBottomWidth: 1, borderColor: "#DADADA" };
  block: ViewStyle = {
    flexDirection: "row",
    overflow: "hidden",
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: "white",
  };
  rowPicture: ViewStyle = { width: 100, height: 100 };
  rowTexts: ViewStyle = { flex: 1, justifyContent: "center", gap: 6, paddingHorizontal: 16 };
  rowPrice: TextStyle = kitText("BOLD", 14, "#D62300");
  rowInfo: ViewStyle = { position: "absolute", top: 0, left: -10 };
}

/*
 * Holds the looks of a product tile and the row layout that groups of tiles share. One setting,
 * read when the styles are made, chooses between a thin frame with a separate counter and a thick
 * frame whose counter sits on a coloured strip joined to the card.
 */
import { ContentViewStyle } from "framework";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { FontConstants } from "../../../Common/Registries/FontConstants";
import { RenderConstants } from "../../../Common/Registries/RenderConstants";

/**
 * Shared by card, frame and strip, so that their rounded edges meet.
 */
const CORNER = 10;

/** Tiles side by side, in as many rows as they need. */
export const tileRows: ViewStyle = {
  flexDirection: "row",
  flexWrap: "wrap",
  alignItems: "flex-start",
  justifyContent: "space-evenly",
  rowGap: 16,
  columnGap: 8,
  paddingHorizontal: 8,
};

export class ModifierItemViewStyle extends ContentViewStyle {
  /**
   * The clipping cuts the picture to the card's rounded corners.
   */
  card: ViewStyle = {
    flexGrow: 1,
    overflow: "hidden",
    borderRadius: CORNER,
    backgroundColor: ColorConstants.BACKGROUND_PRODUCTFLOW,
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.15)",
  };
  /**
   * With the strip directly below, card and frame lose their lower corners and the strip brings
   * the rounded ones. Without the strip this is empty and changes nothing.
   */
  cardAboveStrip: ViewStyle = RenderConstants.USE_THICK_SELETED_PRODUCT
    ? { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }
    : {};
  /** Over the card, so that a choice moves nothing. */
  frame: ViewStyle = {
    ...StyleSheet.absoluteFill,
    borderWidth: RenderConstants.USE_THICK_SELETED_PRODUCT ? 4 : 1,
    borderColor: ColorConstants.FLOW_PRODUCT_BORDER_COLOR,
    borderRadius: CORNER,
  };
  /**
   * Serves for the whole card when it is disabled, and for the picture alone when the item is sold
   * out.
   */
  dimmed: ViewStyle = { opacity: 0.5 };
  picture: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorConstants.FLOW_IMAGE_BG,
  };
  texts: ViewStyle = {
    flexGrow: 1,
    justifyContent: "center",
    gap: 2,
    paddingHorizontal: 4,
    paddingVertical: 6,
  };
  title: TextStyle = {
    color: ColorConstants.FLOW_PRODUCT_TITLE_COLOR,
    fontFamily: FontConstants.FONT_MEDIUM,
    textAlign: "center",
  };
  price: TextStyle = {
    color: ColorConstants.FLOW_PRODUCT_PRICE_COLOR,
    fontFamily: FontConstants.FONT_BOLD,
    textAlign: "center",
  };
  counter: ViewStyle = { marginTop: 6 };
  /**
   * Has the colour of the frame, so that the two read as one border around the chosen tile.
   */
  strip: ViewStyle = {
    padding: 4,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: ColorConstants.FLOW_PRODUCT_BORDER_COLOR,
  };
  stripButton: ViewStyle = { borderRadius: 15, backgroundColor: ColorConstants.MINUS_PLUS_COLOR };
}

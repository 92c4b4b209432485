/*
 * Renders both card layouts and checks the text they show for various price information, then
 * checks that the title box of a card grows with the phone's text size.
 */
import { render, screen } from "@testing-library/react";
import { PixelRatio } from "react-native";
import { startPlatform } from "../../../../platform-client/testPlatform";
import type { CardItem } from "../entries";
import { ProductCardVerticalView } from "./ProductCardVerticalView";
import { ProductCardView } from "./ProductCardView";

// Zero is a price to the card but not to the row, and the euro sign stands before the amount on
// one and after it on the other.
test.each([
  [{ price: 250 }, "Tea€2.50", "Tea2.50€"],
  [{ price: 0 }, "Tea€0.00", "Tea"],
  [{}, "Tea€", "Tea"],
  [null, "Tea€", "Tea"],
])("the price information %j reads %s on a card and %s on a row", (priceInfo, ...texts) => {
  startPlatform(() => undefined);
  const item = { id: "tea", title: "Tea", priceInfo } as CardItem;
  for (const Card of [ProductCardView, ProductCardVerticalView]) {
    render(<Card menuCategories={item} menuItem={item} showPrice onPressItem={() => {}} />);
  }
  // Both cards are on the page by now, in the order of the loop, so the texts must be listed card
  // first. The item has no allergens, so no information button joins the list.
  expect(screen.getAllByRole("button").map(({ textContent }) => textContent)).toEqual(texts);
});

test("a card has room for a title of three lines, however large the phone's texts are", () => {
  // Has to precede the render, as the box height is computed when the style object is made:
  // ceil(45 × 1.5) = 68, against the 3 × 1.5 × 15 = 67.5 required below.
  jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(1.5);
  startPlatform(() => undefined);
  const item = { id: "tea", title: "Tea" } as CardItem;
  render(<ProductCardView menuCategories={item} menuItem={item} onPressItem={() => {}} />);
  const title = screen.getByText("Tea");
  const heightOf = (box: Element | null) => Number.parseFloat(getComputedStyle(box as Element).height);
  const line = Number.parseFloat(getComputedStyle(title).lineHeight);
  expect(heightOf(title.parentElement)).toBeGreaterThanOrEqual(3 * 1.5 * line);
});

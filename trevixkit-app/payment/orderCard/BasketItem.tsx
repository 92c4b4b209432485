import { PlaceholderView } from "../../Common/PlaceholderView";

export class BasketItem extends PlaceholderView {
  title = "BasketItem";
}

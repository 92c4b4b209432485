import { PlaceholderView } from "../../Common/PlaceholderView";

export class BasketItemV2 extends PlaceholderView {
  title = "BasketItemV2";
}

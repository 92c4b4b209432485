/*
 * A `PlaceholderView` that differs from its base class only in its title.
 */
import { PlaceholderView } from "trevixkit-app";

export class BasketView extends PlaceholderView {
  title = "BasketView";
}

/*
 * Sets only a title; what is drawn comes from the placeholder view.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupRewardTagView extends PlaceholderView {
  title = "PopupRewardTagView";
}

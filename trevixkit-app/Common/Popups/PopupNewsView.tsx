/*
 * Gives the placeholder view it extends a title; the rest is inherited.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupNewsView extends PlaceholderView {
  title = "PopupNewsView";
}

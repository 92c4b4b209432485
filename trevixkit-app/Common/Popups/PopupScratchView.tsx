/*
 * Extends the placeholder view with nothing but a title of its own.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupScratchView extends PlaceholderView {
  title = "PopupScratchView";
}

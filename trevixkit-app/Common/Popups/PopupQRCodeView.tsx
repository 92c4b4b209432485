/*
 * Sets only the title of the placeholder view that it extends.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupQRCodeView extends PlaceholderView {
  title = "PopupQRCodeView";
}

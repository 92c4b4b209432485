/*
 * Gives the placeholder page a fixed title and adds nothing else.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupConnectView extends PlaceholderView {
  title = "PopupConnectView";
}

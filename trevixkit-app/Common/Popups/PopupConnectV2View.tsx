/*
 * Shows only the placeholder page, with its own fixed title.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupConnectV2View extends PlaceholderView {
  title = "PopupConnectV2View";
}

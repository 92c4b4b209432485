/*
 * Shows the placeholder page under a fixed title, whatever the props say.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupAdvancedProfileFinishedView extends PlaceholderView {
  title = "PopupAdvancedProfileFinishedView";
}

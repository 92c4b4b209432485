/*
 * Puts a fixed title on the placeholder page, ignoring the title prop.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupAdvancedProfileView extends PlaceholderView {
  title = "PopupAdvancedProfileView";
}

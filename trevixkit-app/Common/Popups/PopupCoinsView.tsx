/*
 * Shows only the placeholder page, with its title set here.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupCoinsView extends PlaceholderView {
  title = "PopupCoinsView";
}

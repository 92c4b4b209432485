import { PlaceholderView } from "../PlaceholderView";

export class PopupDirectionsView extends PlaceholderView {
  title = "PopupDirectionsView";
}

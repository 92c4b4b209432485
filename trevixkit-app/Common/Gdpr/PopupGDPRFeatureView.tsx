import { PlaceholderView } from "../PlaceholderView";

export class PopupGDPRFeatureView extends PlaceholderView {
  title = "PopupGDPRFeatureView";
}

import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupCoinsView extends PlaceholderView {
  title = "PopupCoinsView";
}

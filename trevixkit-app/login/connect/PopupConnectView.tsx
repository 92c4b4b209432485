import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupConnectView extends PlaceholderView {
  title = "PopupConnectView";
}

import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupConnectV2View extends PlaceholderView {
  title = "PopupConnectV2View";
}

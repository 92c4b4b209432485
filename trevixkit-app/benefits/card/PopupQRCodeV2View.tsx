import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupQRCodeV2View extends PlaceholderView {
  title = "PopupQRCodeV2View";
}

import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupQRCodeView extends PlaceholderView {
  title = "PopupQRCodeView";
}

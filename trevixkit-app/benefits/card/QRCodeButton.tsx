import { PlaceholderView } from "../../Common/PlaceholderView";

export class QRCodeButton extends PlaceholderView {
  title = "QRCodeButton";
}

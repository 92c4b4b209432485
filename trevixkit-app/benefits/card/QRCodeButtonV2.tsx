import { PlaceholderView } from "../../Common/PlaceholderView";

export class QRCodeButtonV2 extends PlaceholderView {
  title = "QRCodeButtonV2";
}

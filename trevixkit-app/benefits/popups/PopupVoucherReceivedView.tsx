import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupVoucherReceivedView extends PlaceholderView {
  title = "PopupVoucherReceivedView";
}

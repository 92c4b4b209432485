/*
 * A placeholder view that differs from its base only in the title.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupVoucherReceivedView extends PlaceholderView {
  title = "PopupVoucherReceivedView";
}

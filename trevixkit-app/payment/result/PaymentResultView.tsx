import { PlaceholderView } from "../../Common/PlaceholderView";

export class PaymentResultView extends PlaceholderView {
  title = "PaymentResultView";
}

import { PlaceholderView } from "../../Common/PlaceholderView";

export class PaymentResultViewV2 extends PlaceholderView {
  title = "PaymentResultViewV2";
}

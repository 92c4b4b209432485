import { PlaceholderView } from "../../Common/PlaceholderView";

export class PaymentValidationV2View extends PlaceholderView {
  title = "PaymentValidationV2View";
}

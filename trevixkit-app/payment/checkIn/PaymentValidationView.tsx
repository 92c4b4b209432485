import { PlaceholderView } from "../../Common/PlaceholderView";

export class PaymentValidationView extends PlaceholderView {
  title = "PaymentValidationView";
}

/*
 * Shows the check-in inside StatusPage, with its own picture and text keys, while the bar and the
 * texts come from progress in the base view.
 */
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { StatusPage } from "../StatusPage";
import { PaymentValidationView } from "./PaymentValidationView";
import { PaymentValidationV2ViewModel } from "./PaymentValidationViewModel";
import { PaymentValidationV2ViewStyle } from "./PaymentValidationViewStyle";

export class PaymentValidationV2View extends PaymentValidationView {
  constructor(props: object) {
    super(props);
    // The base constructor has bound its own pair by now, so this bind has to come after it.
    this.bind(new PaymentValidationV2ViewModel(this), new PaymentValidationV2ViewStyle(this));
  }

  render() {
    return (
      <StatusPage picture={ImageConstants.PAYMENT_RESULT_V2_PREPARING} contentStyle={this.style.content}>
        {this.progress("payment.validation.v2.title", "payment.validation.v2.description")}
      </StatusPage>
    );
  }
}

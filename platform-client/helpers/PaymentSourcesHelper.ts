import { PaymentSources } from "../enums";
import { BenefitIconConstants } from "./BenefitIconConstants";

const labels: { [Source in PaymentSources]?: string } = {
  [PaymentSources.Cash]: "paymentsources.cash",
  [PaymentSources.PSP]: "paymentsources.card",
  [PaymentSources.Pinpad]: "paymentsources.card",
};

/** How the means of payment are shown: the translation key of their name, and their icon. */
export class PaymentSourcesHelper {
  static getTranslations(source: PaymentSources) {
    return labels[source] ?? "no.translations";
  }

  static getImages(source: PaymentSources) {
    return source === PaymentSources.Cash ? BenefitIconConstants.PM_CASH : BenefitIconConstants.PM_CARD;
  }
}

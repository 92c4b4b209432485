/*
 * Shows the order number of the basket passed as a navigation parameter, or a waiting text while
 * there is none. It fetches nothing itself, so a new number appears only when the page is given
 * another basket.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import type { Basket } from "platform-client";
import { ModulesConstants } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { Choice, Labelled, Page } from "../gallery/Page";

/** The number under which the counter calls an order. It has one once it is checked in. */
export class PaymentNumberPage extends ContentView {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    const { binding } = this;
    // Both the parameters and the basket may be absent, as when the page is opened directly; the
    // waiting text covers that too.
    const number = binding.parameters<{ basket?: Basket }>()?.basket?.orderNumber;
    return (
      <Page title="kit.order">
        {number ? (
          <Labelled text="kit.order.number" value={number} />
        ) : (
          <TranslationView>kit.order.waiting</TranslationView>
        )}
        <Choice
          text="paymentresult.v2.bottomblock.home"
          onPress={() => binding.navigateToModule(ModulesConstants.MODULE_HOME)}
        />
      </Page>
    );
  }
}

/*
 * Offers the link to the menu, the pay button and the loading veil as pieces for a summary page to
 * place in its own `render`. They draw on `basket` and `isLoading` in the state and call the view
 * model that the subclass binds.
 */
import { ContentView } from "framework";
import { Pressable, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import type { CheckoutState, CheckoutViewModel } from "./CheckoutViewModel";
import type { CheckoutViewStyle } from "./CheckoutViewStyle";
import { SummaryFinishButton } from "./SummaryFinishButton";

/** The pieces that both summaries have. */
export class CheckoutView<
  State extends CheckoutState,
  ViewModel extends CheckoutViewModel<State> & { navigateToPaymentsMethod(): unknown },
  Style extends CheckoutViewStyle,
> extends ContentView<object, State, ViewModel, Style> {
  protected linkToMenu() {
    const { binding, style } = this;
    return (
      <Pressable role="button" style={style.back} onPress={() => binding.back()}>
        <TranslationView style={style.backText}>summary.back</TranslationView>
      </Pressable>
    );
  }

  /**
   * The title goes by the total, the disabling by the products: an empty basket gets the free
   * title, but cannot be pressed.
   */
  protected payButton() {
    const { basket } = this.state;
    return (
      <SummaryFinishButton
        basket={basket}
        title={basket.totalAmount > 0 ? "summary.button.finish" : "summary.button.finish.free"}
        disable={!basket.products.length}
        onPress={() => this.binding.navigateToPaymentsMethod()}
      />
    );
  }

  /**
   * Fills its parent, so it belongs directly in the page's outermost view; inside the scrolled
   * content it would leave the header and the pay button open to touches.
   */
  protected veil() {
    if (!this.state.isLoading) return null;
    return (
      <View style={this.style.veil}>
        <LoadingOverlay />
      </View>
    );
  }
}

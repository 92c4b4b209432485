/*
 * Frames the waiting page and hands the bar to the view model, which does the work. Once mounted,
 * that model checks the order in and moves the bar through its ref. The bar reports its finished
 * runs through onFinishAnimation, and the one to the last point opens the next page.
 */
import { ContentView } from "framework";
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { CheckInProgressBar } from "../../Common/Widgets/CheckInProgressBar";
import { PaymentValidationViewModel, PROGRESS } from "./PaymentValidationViewModel";
import { PaymentValidationViewStyle } from "./PaymentValidationViewStyle";

/** What a member sees while the order goes to the kitchen. */
export class PaymentValidationView extends ContentView<
  object,
  object,
  PaymentValidationViewModel,
  PaymentValidationViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new PaymentValidationViewModel(this), new PaymentValidationViewStyle(this));
  }

  render() {
    const { style } = this;
    // The background comes first, so it lies beneath the scrolled content.
    return (
      <View style={style.page}>
        <View style={style.background}>{ImageHelper.switchImage(ImageConstants.BG_CHOOSE_RESTO)}</View>
        <ScrollView contentContainerStyle={style.content}>
          <Icon of={ImageConstants.CHECKIN_WAITING} size={130} />
          {this.progress("payment.validation.title", "payment.validation.description")}
        </ScrollView>
      </View>
    );
  }

  /**
   * Takes translation keys, not texts. The bar needs both the ref and the callback: without the
   * ref no run starts, and without the callback the page does not move on after a check-in.
   */
  protected progress(title: string, description: string) {
    const { binding, style } = this;
    return (
      <>
        <View role="heading">
          <TranslationView style={style.title}>{title}</TranslationView>
        </View>
        <TranslationView style={style.description}>{description}</TranslationView>
        <View style={style.bar}>
          <CheckInProgressBar ref={binding.bar} {...PROGRESS} onFinishAnimation={binding.onFinishAnimation} />
          <TranslationView style={style.note}>payment.validation.loadingbar.description</TranslationView>
        </View>
      </>
    );
  }
}

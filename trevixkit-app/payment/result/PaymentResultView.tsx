/*
 * Draws the page that follows a successful payment: a title, the way the order is served, and the
 * choice to check in now or later. The title's key comes from the state, which the view model
 * fills, and each tap goes back to the view model through the binding. The basket is not part of
 * the state: it is read from the binding while rendering, so a change to it shows only with the
 * next render.
 */
import { ContentView } from "framework";
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OrderTypeSummary } from "../../ordering/orderType/OrderTypeSummary";
import { PaymentResultViewModel } from "./PaymentResultViewModel";
import { PaymentResultViewStyle } from "./PaymentResultViewStyle";

export interface PaymentResultState {
  /** The key of a text. */
  title: string;
}

/** The order is paid. The kitchen begins when the member says that they are there. */
export class PaymentResultView extends ContentView<
  object,
  PaymentResultState,
  PaymentResultViewModel,
  PaymentResultViewStyle
> {
  /**
   * The view model's constructor sets the first state, so the title has a key by the first render.
   */
  constructor(props: object) {
    super(props);
    this.bind(new PaymentResultViewModel(this), new PaymentResultViewStyle(this));
  }

  /**
   * The background picture lies behind the scroll view, outside it, and so stays in place while
   * the content moves.
   */
  render() {
    const { style } = this;
    return (
      <View style={style.page}>
        <View style={style.background}>{ImageHelper.switchImage(ImageConstants.BG_CHOOSE_RESTO)}</View>
        <ScrollView contentContainerStyle={style.content}>
          <View style={style.result}>
            <Icon of={ImageConstants.PAYMENT_SUCCESS} size={100} />
            <View role="heading">
              <TranslationView style={style.title}>{this.state.title}</TranslationView>
            </View>
          </View>
          {this.orderType()}
          {this.checkIn()}
        </ScrollView>
      </View>
    );
  }

  /**
   * One constant governs both the button and the note below the summary, so the note never speaks
   * of a button that is not there.
   */
  private orderType() {
    const { binding, style } = this;
    const hideButton = RenderConstants.HIDE_BUTTON_VHANGE_ORDER_CHECKIN;
    return (
      <View style={style.block}>
        <TranslationView style={style.label}>paymentresult.topblock.ordertype.title</TranslationView>
        <OrderTypeSummary
          basket={binding.getBasket()}
          withoutStore
          buttonReverse
          hideButton={hideButton}
          onPressItem={() => binding.handleChangeOrderType()}
        />
        {!hideButton && (
          <TranslationView style={style.note}>paymentresult.topblock.ordertype.description</TranslationView>
        )}
      </View>
    );
  }

  /**
   * Both buttons share one look, and reverse sets the second apart. The first goes on to the
   * check-in, the second to the home module without one. The closing note depends on its own
   * setting and leaves the buttons as they are.
   */
  private checkIn() {
    const { binding, style } = this;
    const look = { rounded: RoundedConstants.ROUNDED_INPUT, style: style.button };
    return (
      <View style={[style.block, style.atTheBottom]}>
        <TranslationView style={style.label}>paymentresult.bottomblock.title</TranslationView>
        <GenericButtonView
          {...look}
          title={binding.translate("paymentresult.checkin")}
          onPress={() => binding.checkIn()}
        />
        <GenericButtonView
          {...look}
          reverse
          title={binding.translate("paymentresult.notrightnow.checkin")}
          onPress={() => binding.notCheckIn()}
        />
        {SettingConstants.CAN_CHECKIN_VIA_HOME && (
          <TranslationView style={style.note}>paymentresult.bottomblock.description</TranslationView>
        )}
      </View>
    );
  }
}

/*
 * Shows an order after its payment: a picture, a title and a description, a card that unfolds, for
 * some orders a number, and the next step. Status and order type decide the texts, the number and
 * the buttons. The accordion reports what is open to the view model, which writes it into the
 * state, and the header takes its shape from there. The store may come later than the order, so
 * the header can be drawn without it.
 */
import { ContentView } from "framework";
import { type Basket, BasketStatus, OrderTypes, type Store } from "platform-client";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { AnimationConstants } from "../../Common/Registries/AnimationConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { Accordion } from "../../Common/Widgets/Accordion";
import { AnimatedView } from "../../Common/Widgets/AnimatedView";
import { StoreItem } from "../../ordering/restaurants/StoreItem";
import { BasketItem } from "../orderCard/BasketItem";
import { BasketItemV2 } from "../orderCard/BasketItemV2";
import { StatusPage } from "../StatusPage";
import { PaymentResultViewModelV2 } from "./PaymentResultViewModelV2";
import { PaymentResultViewStyleV2 } from "./PaymentResultViewStyleV2";
import { showsOrderNumber } from "./resultTexts";

export interface PaymentResultStateV2 {
  /**
   * Absent when the page was opened without an order. Nothing is drawn then, and the view model
   * leads home.
   */
  basket?: Basket;
  /**
   * Undefined until the store has been found, and for good when none has the order's store id.
   */
  store?: Store;
  /** The places of the accordion's open sections. */
  sections: number[];
  /** Stays true until the accordion has finished closing. */
  isActive: boolean;
}

/**
 * The store and the order are only to be read here, so their press handlers do nothing.
 */
const nothing = () => {};

/** Where an order stands after its payment, and the next step. */
export class PaymentResultViewV2 extends ContentView<
  object,
  PaymentResultStateV2,
  PaymentResultViewModelV2,
  PaymentResultViewStyleV2
> {
  /**
   * The view model's constructor puts the order into the state, so the first render can already
   * draw it.
   */
  constructor(props: object) {
    super(props);
    this.bind(new PaymentResultViewModelV2(this), new PaymentResultViewStyleV2(this));
  }

  /**
   * The accordion has a single section, the order itself. The number needs a status and type that
   * call for it as well as a value: Boolean() turns an empty or zero one into false, since React
   * Native accepts no bare text or number directly inside a View.
   */
  render() {
    const { binding, style } = this;
    const { basket, sections } = this.state;
    if (!basket) return null;
    const { status, orderNumber } = basket;
    // An order that names no type is collected at the counter.
    const orderType = basket.orderType || OrderTypes.TAKEAWAY;
    return (
      <StatusPage picture={binding.getAnimation(status)} contentStyle={style.content}>
        <View role="heading">
          <TranslationView style={style.title}>{binding.getTitle(status)}</TranslationView>
        </View>
        <TranslationView style={style.description}>
          {binding.getDescription(status, orderType)}
        </TranslationView>
        <View>
          <TranslationView style={style.label}>store.chosen</TranslationView>
          <Accordion
            sections={[basket]}
            activeSections={sections}
            duration={400}
            onChange={(open) => binding.handleAccordion(open)}
            onAnimationEnd={() => binding.handleAnimationEnd()}
            renderHeader={(section, index, isOpen) => this.renderHeader(section, index, isOpen)}
            renderContent={(section) => this.renderContent(section)}
          />
        </View>
        {showsOrderNumber(status, orderType) && Boolean(orderNumber) && (
          <View style={style.numberBox}>
            <Text style={style.number}>{orderNumber}</Text>
          </View>
        )}
        <View style={style.bottom}>{this.getBottomBlock(status, orderType)}</View>
      </StatusPage>
    );
  }

  /**
   * The delay grows by 100 with each section; the only one here has index 0 and starts at once.
   */
  renderHeader({ orderType }: Basket, index: number, isOpen: boolean) {
    const { style } = this;
    const { store, isActive } = this.state;
    // On opening, isOpen squares the lower corners at once. On closing, isOpen is false straight
    // away, but isActive holds them square until the accordion's animation has ended, or round
    // corners would show above an order still in sight.
    const isJoined = isOpen || isActive;
    return (
      <AnimatedView
        side={AnimationConstants.ANIMATION_SETTINGS}
        delay={100 * index}
        style={[style.header, isJoined && style.joined]}
      >
        {store ? (
          <StoreItem
            store={store}
            orderType={orderType}
            showOrderType
            showAdress
            isCheckin
            isLast={false}
            onPressItem={nothing}
            style={isJoined && style.joined}
          />
        ) : (
          <TranslationView style={style.unknownStore}>generic.store.unknown</TranslationView>
        )}
      </AnimatedView>
    );
  }

  /**
   * A setting picks one of two cards. Both get the same order, store and idle handler, but only
   * the first takes isCheckin. The store may still be undefined here.
   */
  renderContent(basket: Basket) {
    const card = { basket, store: this.state.store, orderAgain: nothing };
    const isFirstVersion = SettingConstants.BASKET_ITEM_VIEW_VERSION === TrevixKitVersionType.VERSION_ONE;
    return (
      <View style={this.style.order}>
        {isFirstVersion ? <BasketItem {...card} isCheckin /> : <BasketItemV2 {...card} />}
      </View>
    );
  }

  /**
   * With PREPARING there is nothing left to do but go home. Every other status, PREAPRINGNOTPAID
   * included, gets a button for the arrival and one for going back.
   */
  getBottomBlock(status: BasketStatus, orderType: OrderTypes) {
    const { binding, style } = this;
    const rounded = RoundedConstants.ROUNDED_INPUT;
    // Translates the title itself, so callers hand over a key and not a finished text.
    const mainButton = (title: string, onPress: () => void) => (
      <GenericButtonView
        reverse
        rounded={rounded}
        title={binding.translate(title)}
        styleText={style.black}
        onPress={onPress}
      />
    );
    if (status === BasketStatus.PREPARING) {
      return mainButton("paymentresult.v2.bottomblock.home", () => binding.goHome());
    }
    // The key ends in the number of the order type: TAKEAWAY is 2, which gives
    // "paymentresult.v2.bottomblock.validate.2". A new order type therefore needs its own text.
    return (
      <>
        {mainButton(`paymentresult.v2.bottomblock.validate.${orderType}`, () =>
          binding.getNavigation(orderType),
        )}
        <GenericButtonView
          rounded={rounded}
          title={binding.translate("paymentresult.v2.bottomblock.back")}
          style={style.bordered}
          onPress={() => binding.goHome()}
        />
        <TranslationView style={style.note}>paymentresult.v2.bottomblock.description</TranslationView>
      </>
    );
  }
}

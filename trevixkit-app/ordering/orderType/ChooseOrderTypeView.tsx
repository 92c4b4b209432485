/*
 * Lets the member pick an order type for the chosen store and, for delivery, one of the store's
 * providers. The two lists are pages of one pager that the view model moves through its ref.
 * Clicks go to the view model, which also supplies the open order and the available types; the
 * view itself only reads `store` and `isLoading` from the state. The bar at the bottom leads on to
 * the summary of the open order.
 */
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import type { OrderTypes, Store } from "platform-client";
import { Platform, Pressable, ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import { Pager } from "../../Common/Widgets/Pager";
import { BasketSummaryBar } from "../BasketSummaryBar";
import { PageGround } from "../PageGround";
import { SignInForGuests } from "../popups/SignInForGuests";
import { StoreItem } from "../restaurants/StoreItem";
import { ChooseOrderTypeViewModel } from "./ChooseOrderTypeViewModel";
import { ChooseOrderTypeViewStyle } from "./ChooseOrderTypeViewStyle";
import { DeliveryProviderItemView } from "./DeliveryProviderItemView";
import { CURRENT_ORDER_TYPE, OrderTypeItem } from "./OrderTypeItem";

export interface ChooseOrderTypeState {
  /**
   * Missing until the view model has set it; the whole page waits for it.
   */
  store?: Store;
  /** Delivery, while its providers are shown. */
  ordertype?: OrderTypes;
  /**
   * Puts an overlay over the finished page, which stays mounted below it and so keeps its scroll
   * position and current pager page.
   */
  isLoading: boolean;
}

/** How the member wants to be served by the chosen store. */
export class ChooseOrderTypeView extends ContentView<
  object,
  ChooseOrderTypeState,
  ChooseOrderTypeViewModel,
  ChooseOrderTypeViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ChooseOrderTypeViewModel(this), new ChooseOrderTypeViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { store, isLoading } = this.state;
    // Nothing at all is drawn without a store, not even the loading overlay or the sign-in for
    // guests, as all of them come after this return. The code below can therefore rely on a store,
    // and `deliveries` takes it as a parameter for the same reason.
    if (!store) return null;
    return (
      <View style={style.page}>
        {Platform.OS === "ios" && <StatusBarOver isDark />}
        <PageGround picture={ImageConstants.BG_CHOOSE_ORDER_TYPE} color={ColorConstants.BG_CHOOSE_ORDER_TYPE}>
          <ScrollView ref={binding.scroller} contentContainerStyle={style.content}>
            <Pressable role="button" onPress={() => binding.navigateToPrevious()} style={style.back}>
              <Icon of={ImageConstants.ARROW_BACK_IMAGE} size={20} />
              <TranslationView style={style.link}>choose.ordertype.back</TranslationView>
            </Pressable>
            <View style={style.row}>
              <TranslationView style={style.label}>choose.ordertype.selectedrestaurant.title</TranslationView>
              <Pressable role="button" onPress={binding.showPopUpChangeRestaurant} style={style.edit}>
                <TranslationView style={[style.link, style.underlined]}>
                  choose.ordertype.edit
                </TranslationView>
              </Pressable>
            </View>
            <StoreItem store={store} style={style.store} />
            <Pager ref={binding.pager} scrollEnabled={false}>
              {this.orderTypes()}
              {this.deliveries(store)}
            </Pager>
          </ScrollView>
        </PageGround>
        <BasketSummaryBar basket={binding.getOpenOrder()} onPress={() => binding.navigate("summary")} />
        {isLoading && <LoadingOverlay />}
        <SignInForGuests />
      </View>
    );
  }

  /**
   * Builds the pager's first page. The member cannot swipe to the second, because scrolling is
   * turned off; it is reached only when the view model moves the pager.
   */
  private orderTypes() {
    const { binding, style } = this;
    // Read at each render and used twice: to decide whether a type is listed and whether it can be
    // pressed. If the host displays unavailable types, a type the store lacks appears disabled;
    // otherwise it is left out, and each type listed is enabled.
    const available = binding.selectAvailableOrderTypes();
    // The type of the order already begun is highlighted. Without an open order this is undefined,
    // which matches no type, so none stands out.
    const current = binding.getOpenOrder()?.orderType;
    return (
      <View style={style.list}>
        {this.title("choose.ordertype.title")}
        {[...SettingConstants.DISPLAY_ORDERTYPE_ORDER]
          .filter((type) => SettingConstants.DISPLAY_UNAVAILABLE_ORDER_TYPE || available.includes(type))
          .sort((a, b) => a - b)
          .map((type) => (
            <OrderTypeItem
              key={type}
              orderType={type}
              disable={!available.includes(type)}
              onClick={() => binding.handleOnOrderTypeClick(type)}
              style={type === current && CURRENT_ORDER_TYPE}
            />
          ))}
      </View>
    );
  }

  /**
   * Builds the second page, with one entry for each provider of the store. A store without
   * `deliveries` leaves just the title. The key joins the provider's name and the address, so that
   * two entries of the same provider stay apart as long as their addresses differ.
   */
  private deliveries({ deliveries }: Store) {
    return (
      <View style={this.style.list}>
        {this.title("choose.deliverytype.title")}
        {deliveries?.map((delivery) => (
          <DeliveryProviderItemView
            key={`${delivery.provider?.name} ${delivery.url}`}
            storeDelivery={delivery}
            onClick={() => this.binding.handleOnDeliveryClick(delivery)}
          />
        ))}
      </View>
    );
  }

  /**
   * Takes a translation key, not a finished text. The wrapping View carries the heading role for
   * screen readers, so both pages are announced alike.
   */
  private title(key: string) {
    return (
      <View role="heading">
        <TranslationView style={this.style.title}>{key}</TranslationView>
      </View>
    );
  }
}

/*
 * Shows the order types as tiles in a popup and reports the one that is tapped. The tiles follow
 * DISPLAY_ORDERTYPE_ORDER, and those not on offer are disabled rather than left out. The view
 * model decides what is offered and passes a choice on to the caller's handler; nothing is stored
 * here. Callers use orderTypeChangePopup, which adds the frame around the wrapped view.
 */
import { ContentView, ContentViewStyle } from "framework";
import { OrderTypes, ResponsiveHelper, type Store } from "platform-client";
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { kitText } from "../../Common/Registries/kitText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { offers } from "../../stores/storeFacts";
import { CURRENT_ORDER_TYPE, OrderTypeItem } from "./OrderTypeItem";

interface OrderTypeChoice {
  /** Without one, every type is offered. Delivery never is. */
  store?: Store;
  /**
   * Only frames the matching tile. That tile stays enabled, so tapping it reports the type that is
   * already current.
   */
  currentOrderType?: OrderTypes;
  handleChangeOrderType: (orderType: OrderTypes) => void;
}

/**
 * The caller supplies the choice, and the popup's wrapper is there for members such as closePopup.
 */
type Props = OrderTypeChoice & PopupMembers;

class OrderTypeChange extends ContentView<Props, object, OrderTypeChangeViewModel, OrderTypeChangeStyle> {
  constructor(props: Props) {
    super(props);
    this.bind(new OrderTypeChangeViewModel(this), new OrderTypeChangeStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={style.container}>
        <ScrollView style={style.scroller} contentContainerStyle={style.list}>
          <View id={POPUP_TITLE} role="heading">
            <TranslationView style={style.title}>choose.ordertype.title</TranslationView>
          </View>
          {SettingConstants.DISPLAY_ORDERTYPE_ORDER.map((orderType) => (
            <OrderTypeItem
              key={orderType}
              orderType={orderType}
              disable={!binding.isOffered(orderType)}
              onClick={() => binding.choose(orderType)}
              style={orderType === this.props.currentOrderType && CURRENT_ORDER_TYPE}
            />
          ))}
        </ScrollView>
        <CloseButtonView reverse onPress={this.props.closePopup} style={style.close} />
      </View>
    );
  }
}

class OrderTypeChangeViewModel extends PlainViewModel<Props> {
  /**
   * Without a store, TAKEAWAY is offered and offers is not asked. DELIVERY gives false even for a
   * store that has it, because that test comes first.
   */
  isOffered(orderType: OrderTypes) {
    const { store } = this.props();
    return orderType !== OrderTypes.DELIVERY && (!store || offers(store, orderType));
  }

  /**
   * Closing is requested before the handler runs, so whatever the handler does next starts with
   * the popup already told to go.
   */
  choose(orderType: OrderTypes) {
    this.props().closePopup();
    this.props().handleChangeOrderType(orderType);
  }
}

class OrderTypeChangeStyle extends ContentViewStyle {
  /** The first tenth of the frame lies above the window, and then comes the status bar. */
  container: ViewStyle = { flex: 1, paddingTop: ResponsiveHelper.getHeight(10) + 40 };
  /**
   * Fills the height above the close button, which therefore stays in view while the tiles scroll.
   */
  scroller: ViewStyle = { flex: 1 };
  /**
   * flexGrow lets a short list fill the scroller and sit in its middle; a longer one simply
   * scrolls.
   */
  list: ViewStyle = { flexGrow: 1, justifyContent: "center", gap: 12, padding: 20 };
  title: TextStyle = { ...kitText("BOLD", 24), marginBottom: 8, textAlign: "center" };
  close: ViewStyle = { alignSelf: "center", marginVertical: 16, boxShadow: "0 1px 4px rgba(0, 0, 0, 0.25)" };
}

/** Lets the user choose among the ways to be served. */
export const OrderTypeChangePopup = withPopupContext(OrderTypeChange);

/** In its frame, ready to be shown. */
export const orderTypeChangePopup = (choice: OrderTypeChoice) => (
  <PopupGenericView height="110">
    <OrderTypeChangePopup {...choice} />
  </PopupGenericView>
);

/*
 * Shows in one card how the basket will be served and, unless told otherwise, at which store, with
 * a button to change it. The order type comes from the basket in the props, but the store's title
 * from the basket manager, so the two have separate sources. Pressing the button only calls
 * onPressItem; the card itself changes nothing.
 */
import { Application, ContentView, ContentViewStyle } from "framework";
import { type Basket, ManagersConstants } from "platform-client";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { OrderTypeHelper } from "./OrderTypeHelper";

interface OrderTypeSummaryProps {
  /**
   * Without a basket the order type is undefined, and OrderTypeHelper then falls back to its
   * unnamed look, unless a host answers instead.
   */
  basket?: Basket;
  /**
   * Leaves out the title line, and with it the call to the basket manager.
   */
  withoutStore?: boolean;
  hideButton?: boolean;
  buttonReverse?: boolean;
  /**
   * Belongs to the button alone: the rest of the card does not react to a press, and with
   * hideButton it is never called.
   */
  onPressItem?: () => void;
}

/** How and where the basket will be served. */
export class OrderTypeSummary extends ContentView<
  OrderTypeSummaryProps,
  object,
  OrderTypeSummaryViewModel,
  OrderTypeSummaryStyle
> {
  constructor(props: OrderTypeSummaryProps) {
    super(props);
    this.bind(new OrderTypeSummaryViewModel(this), new OrderTypeSummaryStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { basket, withoutStore, hideButton, buttonReverse, onPressItem } = this.props;
    return (
      <View style={style.card}>
        <Icon of={OrderTypeHelper.getImages(basket?.orderType)} size={25} />
        <View style={style.texts}>
          <TranslationView style={style.name}>
            {OrderTypeHelper.getTranslations(basket?.orderType)}
          </TranslationView>
          {!withoutStore && (
            <Text style={style.store} allowFontScaling={false}>
              {binding.getStoreTitle()}
            </Text>
          )}
        </View>
        {!hideButton && (
          <GenericButtonView
            title="Change"
            onPress={onPressItem}
            reverse={buttonReverse}
            rounded={RoundedConstants.ROUNDED_INPUT}
            style={style.button}
          />
        )}
      </View>
    );
  }
}

class OrderTypeSummaryViewModel extends PlainViewModel<OrderTypeSummaryProps> {
  /**
   * Looked up again at each render rather than kept. With no store the result is undefined and the
   * line stays empty.
   */
  getStoreTitle() {
    return Application.current.resolve(ManagersConstants.BASKET_MANAGER).getStore()?.title;
  }
}

class OrderTypeSummaryStyle extends ContentViewStyle {
  /**
   * minHeight keeps the card at 70 or more even when the store's line is left out.
   */
  card: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 70,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: ColorConstants.BG_ORDERTYPE_ITEM_SUMMARY_STORE,
    boxShadow: "0 3px 10px rgba(0, 0, 0, 0.1)",
  };
  /**
   * Takes the width that icon and button leave, so a long store title wraps instead of pushing the
   * button out.
   */
  texts: ViewStyle = { flex: 1, gap: 2 };
  name: TextStyle = kitText("BOLD", 16, ColorConstants.ORDERTYPE_ITEM_SUMMARY_STORE_COLOR);
  store: TextStyle = kitText("REGULAR", 12);
  /**
   * An automatic width lets the button follow its label, leaving the rest of the row to the texts.
   */
  button: ViewStyle = { width: "auto", paddingHorizontal: 16 };
}

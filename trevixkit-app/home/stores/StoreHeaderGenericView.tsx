/*
 * Shows a card that stands for no store in particular, in the same style as the cards of single
 * stores. Its title and its order types both lead to the chooserestaurant page, and a pressed
 * order type goes along as a parameter. Neither way sets a store or touches the basket.
 */
import { ContentView } from "framework";
import type { OrderTypes } from "platform-client";
import { Pressable, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { showOrderingOnboarding } from "../../ordering/onboarding/showOrderingOnboarding";
import { StoreHeaderStyle } from "./StoreHeaderStyle";
import { OrderTypeItems, TopRow } from "./storeHeaderRows";

/** One card for all stores: it leads to their list. */
export class StoreHeaderGenericView extends ContentView<
  object,
  object,
  StoreHeaderGenericViewModel,
  StoreHeaderStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new StoreHeaderGenericViewModel(this), new StoreHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    // The whole setting is shown, as there is no store here to narrow it down. Three types leave
    // isCompact false, a fourth makes it true.
    const orderTypes = SettingConstants.DISPLAY_ORDERTYPE_ORDER;
    return (
      <View style={style.card}>
        <TopRow style={style}>
          <Pressable role="button" style={style.name} onPress={binding.onPressStore}>
            <TranslationView style={style.title}>store.item.generic.tab</TranslationView>
          </Pressable>
        </TopRow>
        <View style={style.bottom}>
          <OrderTypeItems
            style={style}
            orderTypes={orderTypes}
            isCompact={orderTypes.length > 3}
            onPress={binding.onPressOrderType}
          />
        </View>
      </View>
    );
  }
}

/**
 * The handlers are arrow fields, so they keep their view model when the view hands them over as
 * plain callbacks.
 */
class StoreHeaderGenericViewModel extends PlainViewModel {
  onPressStore = () => this.navigateToModulePage(ModulesConstants.MODULE_ORDERS, "chooserestaurant");

  onPressOrderType = (orderType: OrderTypes) => {
    // The onboarding is started first and not awaited, so the page opens without waiting for it.
    showOrderingOnboarding(this, orderType);
    this.navigateToModulePage(ModulesConstants.MODULE_ORDERS, "chooserestaurant", true, { orderType });
  };
}

/*
 * Draws one delivery provider as a card with picture, name and arrow. The view keeps no state and
 * opens nothing itself: a press is handed to onClick, and the owner decides what follows.
 */
import { ContentView, ContentViewStyle } from "framework";
import type { StoreDelivery } from "platform-client";
import { Pressable, Text, type TextStyle, type ViewStyle } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";

interface DeliveryProviderProps {
  storeDelivery: StoreDelivery;
  onClick: () => void;
}

/** A company that brings the store's meals. */
export class DeliveryProviderItemView extends ContentView<
  DeliveryProviderProps,
  object,
  PlainViewModel<DeliveryProviderProps>,
  DeliveryProviderItemViewStyle
> {
  constructor(props: DeliveryProviderProps) {
    super(props);
    this.bind(new PlainViewModel(this), new DeliveryProviderItemViewStyle(this));
  }

  render() {
    // The provider may be absent. The card is then drawn without a name and can still be pressed,
    // since onClick does not depend on it.
    const { provider } = this.props.storeDelivery;
    return (
      <Pressable role="link" onPress={() => this.props.onClick()} style={this.style.card}>
        <Icon of={provider?.image} size={45} />
        <Text style={this.style.name} allowFontScaling={false}>
          {provider?.name}
        </Text>
        <Icon of={ImageConstants.ARROW_MORE_IMAGE} size={7} height={20} />
      </Pressable>
    );
  }
}

/**
 * Stands below the view that uses it, which works because it is first constructed when a view is,
 * after the module has loaded.
 */
class DeliveryProviderItemViewStyle extends ContentViewStyle {
  card: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 18,
    backgroundColor: "#F8F5F0",
  };
  /**
   * The name takes the free width, so the arrows line up at the right edge whatever the length of
   * the names.
   */
  name: TextStyle = { ...kitText("BOLD", 20, ColorConstants.DELIVERYTYPE_TITLE), flex: 1 };
}

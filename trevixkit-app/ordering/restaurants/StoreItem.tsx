/*
 * Draws one store as a row: an icon, the title, an optional address, then either the order type or
 * the open state, and the distance. Opening state, colour, title and distance come from the view
 * model, while the props decide which parts appear and whether the row can be pressed. A press
 * goes through the view model together with the current closing type, whereas the edit label calls
 * the owner directly.
 */
import { ContentView, type Position } from "framework";
import { OpeningHoursHelper, type OrderTypes, type Store } from "platform-client";
import { Pressable, type StyleProp, Text, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { addressLine } from "../../stores/storeFacts";
import { OrderTypeHelper } from "../orderType/OrderTypeHelper";
import { StoreItemStyle } from "./StoreItemStyle";
import { StoreItemViewModel } from "./StoreItemViewModel";

export interface StoreItemProps {
  /**
   * Its `disable` flag dims the whole row and blocks both the row's press and the edit label.
   */
  store: Store;
  /** The row was pressed and the store is open; or its edit label was pressed. */
  onPressItem?: () => void;
  /** Draws a line under the row: lists set it on every row but their last. */
  isLast?: boolean;
  showAdress?: boolean;
  /** With `orderType`: that stands in place of the logo and the open state. */
  showOrderType?: boolean;
  /**
   * Ignored unless `showOrderType` is set.
   */
  orderType?: OrderTypes;
  /** The row takes no press: its owner does. */
  isCheckin?: boolean;
  /**
   * Adds a second press area beside the row. It skips the view model, so a store that is closed
   * can still be edited.
   */
  isEditable?: boolean;
  userPosition?: Position;
  style?: StyleProp<ViewStyle>;
}

/** A store, wherever the ordering pages name one. */
export class StoreItem extends ContentView<StoreItemProps, object, StoreItemViewModel, StoreItemStyle> {
  constructor(props: StoreItemProps) {
    super(props);
    this.bind(new StoreItemViewModel(this), new StoreItemStyle(this));
  }

  /**
   * In the split setting each row is a card and `isLast` has no effect; otherwise it decides on
   * the line. The owner's `style` comes last and so wins over the others. The closing type is
   * asked for at the moment of the press, not at the drawing, as a row may stand on the screen for
   * a while.
   */
  render() {
    const { binding, style } = this;
    const { store, isLast, isCheckin, isEditable, onPressItem } = this.props;
    const frame = SettingConstants.CHOOSE_RESTAURANT_ITEM_SPLIT ? style.card : isLast && style.separated;
    return (
      <View style={[style.row, frame, store.disable && style.dimmed, this.props.style]}>
        {isCheckin ? (
          <View style={style.main}>{this.content()}</View>
        ) : (
          <Pressable
            role="button"
            disabled={store.disable}
            onPress={() => binding.onClick(binding.whatCloseTypeToDisplay())}
            style={style.main}
          >
            {this.content()}
          </Pressable>
        )}
        {isEditable && (
          <Pressable
            role="button"
            disabled={store.disable}
            onPress={() => onPressItem?.()}
            style={style.edit}
          >
            <TranslationView style={style.label}>storeitem.edit</TranslationView>
          </Pressable>
        )}
      </View>
    );
  }

  /**
   * Shared by the pressable and the check-in form. A closed store has its logo, title, state text
   * and distance dimmed one by one, so that the address and the order type stay at full strength.
   * An empty distance leaves its text out altogether, and the arrow appears only if an image is
   * configured.
   */
  private content() {
    const { binding, style } = this;
    const { store, showAdress, showOrderType, isCheckin } = this.props;
    // Both props are needed: with `showOrderType` but no type, the row falls back to the logo and
    // the open state.
    const orderType = showOrderType ? this.props.orderType : undefined;
    const isOpen = binding.isStoreOpen();
    const dimmed = !isOpen && style.dimmed;
    const distance = binding.getDistance();
    const arrow = ImageConstants.CHOOSE_RESTAURANT_ITEM_ARROW;
    return (
      <>
        {orderType ? (
          <Icon of={OrderTypeHelper.getImages(orderType)} size={23} />
        ) : (
          <View style={dimmed}>
            <Icon of={ImageConstants.LOGO_STORE_ITEM_HEADER} size={25} />
          </View>
        )}
        <View style={style.texts}>
          <Text style={[style.title, dimmed]} numberOfLines={1} adjustsFontSizeToFit allowFontScaling={false}>
            {binding.getTitle()}
          </Text>
          {showAdress && (
            <Text style={style.small} allowFontScaling={false}>
              {addressLine([store.street, addressLine([store.zipCode, store.city])], "\n")}
            </Text>
          )}
          {orderType ? (
            <TranslationView style={style.small}>
              {OrderTypeHelper.getTranslations(orderType)}
            </TranslationView>
          ) : (
            this.status(isOpen)
          )}
        </View>
        {isCheckin && (
          <TranslationView style={[style.label, style.summary]}>storeitem.show.summary</TranslationView>
        )}
        {distance !== "" && (
          <Text style={[style.distance, dimmed]} allowFontScaling={false}>
            {distance}
          </Text>
        )}
        {arrow ? <Icon of={arrow} size={15} /> : null}
      </>
    );
  }

  /**
   * One closing type gives both the dot's colour and the text, so the two cannot disagree.
   */
  private status(isOpen: boolean) {
    const { binding, style } = this;
    const closingType = binding.whatCloseTypeToDisplay();
    // The closing time is looked up for an open store only. If there is one, it follows the state
    // after a dash, in the form "state - closes-at text 22:00"; with `false` or an empty result
    // the state stands alone.
    const closes = isOpen && OpeningHoursHelper.whatTimeItClose(this.props.store.storeOpeningHours);
    return (
      <View style={style.status}>
        <View style={[style.dot, { backgroundColor: binding.getColor(closingType) }]} />
        <Text style={[style.small, !isOpen && style.dimmed]} allowFontScaling={false}>
          {binding.translate(binding.getTransaltion(closingType))}
          {closes ? ` - ${binding.translate("generic.closeat")} ${closes}` : null}
        </Text>
      </View>
    );
  }
}

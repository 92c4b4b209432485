/*
 * Draws an order type as a tile: picture, name, description, and at the end an arrow or an edit
 * label. Texts and picture come from OrderTypeHelper, so a host's override shows here as well. A
 * disabled tile keeps its place and its texts, but is greyed, gets a badge and no longer reacts to
 * presses. The tile keeps no state; its owner learns of a tap through onClick.
 */
import { ContentView, ContentViewStyle } from "framework";
import type { OrderTypes } from "platform-client";
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { OrderTypeHelper } from "./OrderTypeHelper";

interface OrderTypeItemProps {
  orderType: OrderTypes;
  /**
   * Both blocks the press and changes the look, so the two cannot disagree.
   */
  disable?: boolean;
  /**
   * May be left out: a press then does nothing, though the tile does not look disabled.
   */
  onClick?: () => void;
  /** A label stands in place of the arrow. */
  editable?: boolean;
  /**
   * Applied after the card's own style, so it wins where both set a value. This is how
   * CURRENT_ORDER_TYPE adds its border.
   */
  style?: StyleProp<ViewStyle>;
}

/** Frames the tile of the basket's own order type. */
export const CURRENT_ORDER_TYPE: ViewStyle = { borderWidth: 1, borderColor: "red" };

/** The tile of one way to be served. */
export class OrderTypeItem extends ContentView<
  OrderTypeItemProps,
  object,
  PlainViewModel<OrderTypeItemProps>,
  OrderTypeItemStyle
> {
  constructor(props: OrderTypeItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new OrderTypeItemStyle(this));
  }

  render() {
    const { style } = this;
    // Only the props are read, so the same props give the same tile as long as the helper's
    // override stays the same.
    const { orderType, disable, editable, onClick } = this.props;
    return (
      <Pressable
        role="button"
        disabled={disable}
        onPress={() => onClick?.()}
        style={[style.card, this.props.style]}
      >
        <View style={[style.picture, disable && style.pictureDisabled]}>
          <Icon of={OrderTypeHelper.getImagesReverse(orderType)} size={30} height={25} />
        </View>
        <View style={style.texts}>
          <View style={style.nameRow}>
            <TranslationView style={[style.name, disable && style.nameDisabled]}>
              {OrderTypeHelper.getTranslations(orderType)}
            </TranslationView>
            {disable && (
              <View style={style.badge}>
                <TranslationView style={style.badgeText}>ordertype.disable</TranslationView>
              </View>
            )}
          </View>
          <TranslationView style={[style.description, disable && style.faded]}>
            {OrderTypeHelper.getDescription(orderType)}
          </TranslationView>
        </View>
        {editable ? (
          <TranslationView style={style.edit}>storeitem.edit</TranslationView>
        ) : (
          <Icon of={ImageConstants.ARROW_MORE_IMAGE} size={7} height={20} />
        )}
      </Pressable>
    );
  }
}

class OrderTypeItemStyle extends ContentViewStyle {
  /**
   * The right side has 18 of padding and the other three 12, as paddingRight overrides padding
   * there.
   */
  card: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    paddingRight: 18,
    borderRadius: 18,
    backgroundColor: ColorConstants.ORDERTYPE_BG,
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.15)",
  };
  /**
   * A fixed square of 48 around an icon of 30 by 25, so the texts of all tiles start at the same
   * distance from the left.
   */
  picture: ViewStyle = {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: ColorConstants.ORDERTYPE_TITLE_IMAGE_CONTAINER,
  };
  /**
   * Listed after picture in the style array, so its grey replaces the usual ground.
   */
  pictureDisabled: ViewStyle = { backgroundColor: "lightgrey", opacity: 0.6 };
  /**
   * Takes the width between picture and arrow; long descriptions wrap inside it instead of pushing
   * the arrow out.
   */
  texts: ViewStyle = { flex: 1, gap: 2 };
  /**
   * A badge that does not fit beside a long name wraps to the next line. columnGap spaces the two
   * only while they share one.
   */
  nameRow: ViewStyle = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 8 };
  name: TextStyle = kitText("BOLD", 17, ColorConstants.ORDERTYPE_TITLE);
  /**
   * Replaces just the colour of name and fades it; font and size remain.
   */
  nameDisabled: TextStyle = { color: ColorConstants.ORDERTYPE_DISABLE_TITLE, opacity: 0.6 };
  badge: ViewStyle = {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: ColorConstants.ORDERTYPE_DISABLE_BG,
  };
  badgeText: TextStyle = kitText("MEDIUM", 10, ColorConstants.ORDERTYPE_DISABLE_TEXT);
  description: TextStyle = kitText("REGULAR", 12);
  faded: TextStyle = { opacity: 0.6 };
  edit: TextStyle = kitText("BOLD", 12, ColorConstants.COLOR_EDIT);
}

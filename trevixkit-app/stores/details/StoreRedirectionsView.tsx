/*
 * Draws a row of actions for a store that scrolls sideways. The model decides which actions apply
 * and what a press does; this view just gives each its text and picture from `LOOKS`. One setting,
 * `USE_BUTTON_LOCATION_DETAILS`, turns the whole row into either buttons or round pictures with a
 * text below.
 */
import { ContentView, ContentViewStyle } from "framework";
import { RedirectionStoreType, type Store } from "platform-client";
import { Pressable, ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { StoreRedirectionsViewModel } from "./StoreRedirectionsViewModel";

/**
 * By action: the key of the text, then the name of a picture in `ImageConstants`. `as const` keeps
 * the names exact, so that they can index `ImageConstants` with their types checked.
 */
const LOOKS = {
  [RedirectionStoreType.CC]: ["locationdetails.order", "ORDERS_IMAGE_MAP"],
  [RedirectionStoreType.MAP]: ["generic.directions", "DIRECTIONS_IMAGE"],
  [RedirectionStoreType.URL]: ["locationdetails.store.url", "URL_IMAGE"],
  [RedirectionStoreType.PHONE]: ["generic.call", "PHONE_IMAGE"],
} as const;

/** What can be done with a store: order from it, go there, see its page, call it. */
export class StoreRedirectionsView extends ContentView<
  { store: Store },
  object,
  StoreRedirectionsViewModel,
  RedirectionsStyle
> {
  constructor(props: { store: Store }) {
    super(props);
    this.bind(new StoreRedirectionsViewModel(this), new RedirectionsStyle(this));
  }

  render() {
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={this.style.row}>
        {this.binding.getActions().map((action) => {
          // An action without an entry takes the look of the directions, so the destructuring has
          // a pair to work on.
          const [text, image] = LOOKS[action] ?? LOOKS[RedirectionStoreType.MAP];
          return (
            <StoreRedirectionItemView
              key={action}
              type={RenderConstants.USE_BUTTON_LOCATION_DETAILS ? "button" : "image"}
              text={text}
              image={ImageConstants[image]}
              onPress={() => this.binding.onPress(action)}
            />
          );
        })}
      </ScrollView>
    );
  }
}

interface ItemProps {
  type: "button" | "image";
  /** A key. */
  text: string;
  image: ImageValue;
  onPress: () => void;
}

/**
 * One action of the row. It knows nothing of stores: the parent gives it the look and a press
 * handler that already holds the action.
 */
class StoreRedirectionItemView extends ContentView<
  ItemProps,
  object,
  PlainViewModel<ItemProps>,
  RedirectionsStyle
> {
  constructor(props: ItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new RedirectionsStyle(this));
  }

  render() {
    const { style } = this;
    const { type, text, image, onPress } = this.props;
    // `GenericButtonView` gets a text that is translated here, while the picture form below hands
    // the key itself to `TranslationView`.
    if (type === "button") {
      return (
        <GenericButtonView
          title={this.binding.translate(text)}
          onPress={onPress}
          rounded={RoundedConstants.ROUNDED_INPUT}
          style={style.button}
        />
      );
    }
    // The kit's picture for directions brings its own margin.
    const size = image === ImageConstants.DIRECTIONS_IMAGE ? 50 : 22;
    // The arrow function calls `onPress` without the press event, as `ItemProps` promises a
    // handler without arguments.
    return (
      <Pressable role="button" onPress={() => onPress()} style={style.item}>
        <View style={style.circle}>
          <Icon of={image} size={size} />
        </View>
        <TranslationView style={style.text}>{text}</TranslationView>
      </Pressable>
    );
  }
}

/**
 * Shared by the row and its items, each of which makes its own instance.
 */
class RedirectionsStyle extends ContentViewStyle {
  row: ViewStyle = { gap: 10, paddingHorizontal: 20, paddingVertical: 16 };
  button: ViewStyle = { width: "auto" };
  /**
   * The item may be wider than its circle of 50, so a short text still has 62 and a longer one
   * widens the item.
   */
  item: ViewStyle = { minWidth: 62, alignItems: "center", gap: 5 };
  /**
   * A usual picture of 22 has (50 - 22) / 2 = 14 around it; the one for directions, at 50, fills
   * the circle to its edge.
   */
  circle: ViewStyle = {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 25,
    backgroundColor: "#F0F0F0",
  };
  text: TextStyle = kitText("MEDIUM", 12);
}

/*
 * Draws a store as a card with its name on two lines, its distance, its opening state and a tile
 * for the order types it offers. Everything comes from the props, the settings and the helpers,
 * and the card keeps no state of its own. A press on a tile reports its order type through
 * onPressItem.
 */
import { ContentView, ContentViewStyle } from "framework";
import {
  ClosingTypeHelper,
  ClosingTypes,
  type OrderTypes,
  ResponsiveHelper,
  type Store,
} from "platform-client";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OrderTypeHelper } from "../../ordering/orderType/OrderTypeHelper";
import { StoreDistanceHelper } from "../../stores/StoreDistanceHelper";
import { offers } from "../../stores/storeFacts";
import { OrderTypeButtonView } from "./OrderTypeButtonView";
import { nameLines } from "./storeTexts";

interface StoreCardProps {
  store: Store;
  /** In metres. */
  distance?: number;
  /**
   * The card passes the type alone; HomeStoreListView adds the store in the callback it gives to
   * the card.
   */
  onPressItem: (orderType: OrderTypes) => void;
}

const OPEN = { color: "#5ABD24", text: "store.open" };
const CLOSED = { color: "#BD2424", text: "store.closed" };
/**
 * ALMOSTCLOSED still takes orders as far as the card tells: it looks the same as OPEN. A temporary
 * closing keeps the colour of CLOSED and changes the word.
 */
const STATES = new Map([
  [ClosingTypes.OPEN, OPEN],
  [ClosingTypes.ALMOSTCLOSED, OPEN],
  [ClosingTypes.TEMPORARYCLOSED, { ...CLOSED, text: "store.temporaryclosed" }],
]);

/** A store in the home's list, with the ways to be served there. */
export class StoreCardView extends ContentView<
  StoreCardProps,
  object,
  PlainViewModel<StoreCardProps>,
  StoreCardViewStyle
> {
  constructor(props: StoreCardProps) {
    super(props);
    this.bind(new PlainViewModel(this), new StoreCardViewStyle(this));
  }

  /**
   * The tiles follow the order of DISPLAY_ORDERTYPE_ORDER, not that of the store. A type missing
   * from that setting gets no tile, even if the store offers it.
   */
  render() {
    const { style } = this;
    const { store, distance, onPressItem } = this.props;
    // Both lines may be cut off to fit, so the card's aria-label carries the full title.
    const [firstWord, rest] = nameLines(store);
    // A closing type without an entry in STATES reads as closed.
    const state = STATES.get(ClosingTypeHelper.getClosingType(store)) ?? CLOSED;
    return (
      <View role="group" aria-label={store.title} style={style.card}>
        <View style={style.row}>
          <Text style={style.firstWord} numberOfLines={1} allowFontScaling={false}>
            {firstWord}
          </Text>
          {distance !== undefined && (
            <Text style={style.distance} allowFontScaling={false}>
              {StoreDistanceHelper.changeToKM(distance)}
            </Text>
          )}
        </View>
        <Text style={style.rest} numberOfLines={1} allowFontScaling={false}>
          {rest}
        </Text>
        <View style={style.row}>
          <View style={[style.bullet, { backgroundColor: state.color }]} />
          <TranslationView style={style.state}>{state.text}</TranslationView>
        </View>
        <View style={style.buttons}>
          {SettingConstants.DISPLAY_ORDERTYPE_ORDER.filter((type) => offers(store, type)).map((type) => (
            <OrderTypeButtonView
              key={type}
              translations={OrderTypeHelper.getTranslations(type)}
              image={OrderTypeHelper.getImages(type)}
              onPress={() => onPressItem(type)}
            />
          ))}
        </View>
      </View>
    );
  }
}

class StoreCardViewStyle extends ContentViewStyle {
  /**
   * The shadow is made in two ways: an iPhone gets boxShadow, other devices get elevation, which
   * has its effect on Android.
   */
  card: ViewStyle = {
    width: 300,
    gap: 4,
    padding: 12,
    borderRadius: 3,
    backgroundColor: "white",
    ...(ResponsiveHelper.isIphone()
      ? { boxShadow: [{ offsetX: 0, offsetY: 0, blurRadius: 15, color: "rgba(0, 0, 0, 0.05)" }] }
      : { elevation: 2 }),
  };
  row: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 6 };
  /**
   * Takes the room that the distance leaves, which puts the distance at the right edge. A long
   * word is cut before the distance is.
   */
  firstWord: TextStyle = { ...kitText("BOLD", 14), flex: 1 };
  /**
   * The minimum height keeps the line's place for a name with nothing in its second part, so the
   * state stays level from card to card.
   */
  rest: TextStyle = { ...kitText("BOLD", 16, ColorConstants.SECOND_COLOR_TEXT), minHeight: 20 };
  distance: TextStyle = kitText("MEDIUM", 12, ColorConstants.COLOR_TEXT_DISTANCE);
  bullet: ViewStyle = { width: 8, height: 8, borderRadius: 4 };
  state: TextStyle = kitText("REGULAR", 12);
  /**
   * The fixed height holds the place of the tiles even for a store that offers none.
   */
  buttons: ViewStyle = { height: 60, flexDirection: "row", gap: 4, marginTop: 6 };
}

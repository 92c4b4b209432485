/*
 * Draws the top of a store's details: title and address beside distance and heart, then the
 * description and the opening status. The facts come from the props, while the state holds just
 * the heart. A press on it goes to the favourites manager, and the heart changes after the answer,
 * not at the press. The answer is then written to the store record too, and fresh stores are asked
 * for.
 */
import { Application, ContentView, ContentViewModel, ContentViewStyle } from "framework";
import {
  ErrorManagementHelper,
  GuestHelper,
  ManagersConstants,
  OpeningHoursHelper,
  ResponsiveHelper,
  type Store,
} from "platform-client";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { readable } from "../../Common/Helpers/contrast";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { KitManagers } from "../../Common/Registries/KitManagers";
import { atMost, kitText } from "../../Common/Registries/kitText";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { addressLine, isOpenNow } from "../storeFacts";

interface HeaderProps {
  store: Store;
  distance: string;
}

interface HeaderState {
  isFavorite: boolean;
}

/** Which store it is, where, and whether it is open. */
export class StoreDetailsHeaderView extends ContentView<
  HeaderProps,
  HeaderState,
  StoreDetailsHeaderViewModel,
  StoreDetailsHeaderViewStyle
> {
  constructor(props: HeaderProps) {
    super(props);
    this.bind(new StoreDetailsHeaderViewModel(this), new StoreDetailsHeaderViewStyle(this));
  }

  render() {
    const { style } = this;
    const { store, distance } = this.props;
    // Shared by the short texts. The street line spreads it first and sets `numberOfLines={2}`
    // after it, so the later 2 wins over this 1.
    const line = { numberOfLines: 1, allowFontScaling: false };
    return (
      <View style={style.header}>
        <View style={style.top}>
          <View style={style.place}>
            <Text {...line} role="heading" adjustsFontSizeToFit style={style.title}>
              {store.title}
            </Text>
            <Text {...line} numberOfLines={2} style={style.text}>
              {addressLine([store.street, store.streetNumber])}
            </Text>
            <Text {...line} style={style.text}>
              {addressLine([store.zipCode, store.city])}
            </Text>
          </View>
          <View style={style.side}>
            <Text {...line} style={style.distance}>
              {distance}
            </Text>
            {!GuestHelper.getGuest() && SettingConstants.STORE_FAVORITE_FROM_DETAILS && this.heart()}
          </View>
        </View>
        <Text style={style.text} allowFontScaling={false}>
          {store.description}
        </Text>
        {this.status()}
      </View>
    );
  }

  /**
   * `render` calls this when nobody is a guest and `STORE_FAVORITE_FROM_DETAILS` is on. The
   * picture alone says nothing to a screen reader, so the role, `aria-checked` and the translated
   * label carry the same state.
   */
  private heart() {
    const { isFavorite } = this.state;
    const picture = isFavorite ? ImageConstants.HEARTH_SELECTED : ImageConstants.HEARTH_NOT_SELECTED;
    return (
      <Pressable
        role="checkbox"
        aria-checked={isFavorite}
        aria-label={this.binding.translate("stores.favorite")}
        onPress={this.binding.onPressHeart}
        style={this.style.heart}
      >
        <View style={RenderConstants.HOME_HEART_STYLE}>{ImageHelper.switchImage(picture, "contain")}</View>
      </Pressable>
    );
  }

  /**
   * `isOpen` picks the word, its colour, the time and the text before the time together, so they
   * can't contradict one another. An open store reads `generic.open`, then `generic.closeat` with
   * its closing time; a closed one reads `generic.close`, then `generic.openat` with its opening
   * time. Without a time the dot goes as well, since it would separate nothing.
   */
  private status() {
    const { binding, style } = this;
    const hours = this.props.store.storeOpeningHours;
    const isOpen = isOpenNow(hours);
    const time = isOpen
      ? OpeningHoursHelper.whatTimeItClose(hours)
      : OpeningHoursHelper.whatTimeItOpens(hours);
    return (
      <View style={style.status}>
        <TranslationView style={isOpen ? style.open : style.closed}>
          {isOpen ? "generic.open" : "generic.close"}
        </TranslationView>
        {time ? (
          <>
            <View style={style.dot} />
            <Text style={style.text} allowFontScaling={false}>
              {`${binding.translate(isOpen ? "generic.closeat" : "generic.openat")} ${time}`}
            </Text>
          </>
        ) : null}
      </View>
    );
  }
}

class StoreDetailsHeaderViewModel extends ContentViewModel<HeaderProps, HeaderState> {
  constructor(view: StoreDetailsHeaderView) {
    super(view);
    // Read once, when the model is made; after that `onPressHeart` is what changes the heart. A
    // store without the field starts as no favourite.
    this.initialState({ isFavorite: this.props().store.isFavorite ?? false });
  }

  /**
   * An arrow function, because the view hands it to `Pressable` detached from the model and it
   * still needs `this`.
   */
  onPressHeart = async () => {
    const { store } = this.props();
    const { current } = Application;
    const isFavorite = await current
      .resolve(KitManagers.ADVANCEPROFILE_MANAGER)
      .toggleFavoriteStore(store.id);
    // Undefined means a failure or the second press of a double tap, so heart and record stay as
    // they are. The test must not be for a falsy value: false is a success too, the store having
    // been taken out.
    if (isFavorite === undefined) return;
    // The details may have been closed during the wait. The state is then left alone, but the
    // record below still gets the answer.
    if (this.isMounted) this.setField({ isFavorite });
    // The map keeps its records while it is open, and may show this one again.
    store.isFavorite = isFavorite;
    ErrorManagementHelper.getErrorWithKey("update.favstore.success", ColorConstants.SUCCESS);
    // Nothing waits for this, and the empty callback ignores the result: heart and record have
    // their new value already.
    current.resolve(ManagersConstants.MANAGERS_MO).getFreshStores(() => {});
  };
}

class StoreDetailsHeaderViewStyle extends ContentViewStyle {
  /**
   * A least height, not a fixed one, as the description has no limit of lines and must be able to
   * push the header down.
   */
  header: ViewStyle = {
    minHeight: ResponsiveHelper.getHeight(20),
    justifyContent: "space-between",
    gap: 8,
    paddingHorizontal: 20,
  };
  top: ViewStyle = { flexDirection: "row", gap: 10 };
  place: ViewStyle = { flex: 1 };
  /**
   * Keeps a fifth of the width even when the distance is empty; `place` takes what is left.
   */
  side: ViewStyle = { minWidth: "20%", alignItems: "flex-end", gap: 6 };
  title: TextStyle = { ...kitText("BOLD", atMost(18)), marginBottom: 10 };
  text: TextStyle = kitText("REGULAR", 14);
  distance: TextStyle = kitText("BOLD", atMost(18), ColorConstants.COLOR_APP);
  /**
   * 44 wide and high with a radius of 22, half of that, gives a circle.
   */
  heart: ViewStyle = {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "#F0F0F0",
  };
  status: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 8 };
  open: TextStyle = kitText("BOLD", 14, readable(ColorConstants.COLOR_OPEN, "white"));
  closed: TextStyle = kitText("BOLD", 14, readable(ColorConstants.COLOR_CLOSE, "white"));
  dot: ViewStyle = { width: 4, height: 4, borderRadius: 2, backgroundColor: "grey" };
}

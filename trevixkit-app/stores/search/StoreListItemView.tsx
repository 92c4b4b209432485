/*
 * Draws one store as a pressable row: picture, title, shortened description, and on request the
 * address, a heart and the distance. Texts that turn out empty are left out entirely, so a store
 * with few details gives a lower row without gaps. The row knows nothing of favourites or
 * positions itself; both come in as props, and the press goes back to the owner.
 */
import { ContentView, ContentViewStyle, type Position } from "framework";
import type { Store } from "platform-client";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { StoreDistanceHelper } from "../StoreDistanceHelper";
import { addressLine } from "../storeFacts";

interface StoreListItemProps {
  store: Store;
  onPress: () => void;
  /** With the address, and a line under the row. */
  extended?: boolean;
  /**
   * Without it the row shows no distance.
   */
  userPosition?: Position;
  /** The heart is part of the row: it takes no press of its own. */
  shouldShowFavorite?: boolean;
  isFavorite?: boolean;
}

/**
 * Counts the characters kept, without the three dots.
 */
const LONGEST_DESCRIPTION = 50;

/**
 * A text of exactly 50 characters stays whole; one of 51 is cut to 50 and gets the dots, which
 * makes it 53 long.
 */
const shortened = (text: string) =>
  text.length > LONGEST_DESCRIPTION ? `${text.slice(0, LONGEST_DESCRIPTION)}...` : text;

/** A store among the results of a search. */
export class StoreListItemView extends ContentView<
  StoreListItemProps,
  object,
  PlainViewModel<StoreListItemProps>,
  StoreListItemViewStyle
> {
  constructor(props: StoreListItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new StoreListItemViewStyle(this));
  }

  render() {
    const { style } = this;
    // The default matters for the checkbox role, which then reports unchecked instead of no state
    // at all.
    const { store, onPress, extended, userPosition, shouldShowFavorite, isFavorite = false } = this.props;
    // A distance of 0 metres is not worth a line, so it is left out just as when the position is
    // unknown.
    const isElsewhere = userPosition && StoreDistanceHelper.metresTo(store, userPosition) > 0;
    // Two parts, street with number and postcode with city, which are joined by a line break
    // further down. Only an extended row shows them.
    const address = [
      addressLine([store.street, store.streetNumber], ","),
      addressLine([store.zipCode, store.city]),
    ];
    // With a heart the whole row acts as a checkbox, because the heart is a mere picture: its
    // state has to be announced by the row.
    return (
      <Pressable
        role={shouldShowFavorite ? "checkbox" : "button"}
        aria-checked={shouldShowFavorite ? isFavorite : undefined}
        onPress={() => onPress()}
        style={[style.row, extended && style.extended]}
      >
        <Icon of={ImageConstants.STORE_LOCATOR_SEARCH_IMAGE} size={22} />
        <View style={style.texts}>
          {this.line(store.title, style.title)}
          {this.line(shortened(store.description ?? ""), style.text)}
          {extended && this.line(addressLine(address, "\n"), style.text)}
        </View>
        <View style={style.right}>
          {shouldShowFavorite && (
            <View style={style.heart}>
              <Icon
                of={isFavorite ? ImageConstants.HEARTH_SELECTED : ImageConstants.HEARTH_NOT_SELECTED}
                size={22}
              />
            </View>
          )}
          {isElsewhere && this.line(StoreDistanceHelper.distanceText(store, userPosition), style.distance)}
        </View>
      </Pressable>
    );
  }

  /**
   * Gives nothing for an empty text, as an empty Text would still take up a line and the gap of
   * the column. A store without a description arrives here as "".
   */
  private line(text: string, style: TextStyle) {
    if (!text) return null;
    return (
      <Text style={style} allowFontScaling={false}>
        {text}
      </Text>
    );
  }
}

/**
 * In an extended row the later style wins, so picture and distance move from the middle to the top
 * beside the taller text.
 */
class StoreListItemViewStyle extends ContentViewStyle {
  row: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 12, padding: 14 };
  extended: ViewStyle = {
    alignItems: "flex-start",
    borderBottomWidth: 1,
    borderBottomColor: "rgba(0, 0, 0, 0.08)",
  };
  /**
   * Takes the width left between the picture and the right column, so that long texts wrap instead
   * of pushing the distance out.
   */
  texts: ViewStyle = { flex: 1, gap: 3 };
  title: TextStyle = kitText("BOLD", 16);
  text: TextStyle = kitText("REGULAR", 13);
  right: ViewStyle = { alignItems: "center", gap: 4 };
  /**
   * The radius is half of the side, which gives a circle behind the picture.
   */
  heart: ViewStyle = {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 24,
    backgroundColor: ColorConstants.BACKGROUND_HEART_COLOR,
  };
  distance: TextStyle = kitText("BOLD", 12, ColorConstants.COLOR_TEXT_DISTANCE);
}

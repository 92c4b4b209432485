/*
 * Draws a titled block of stores in one of three forms: unseen placeholder rows while the owner
 * waits, the real rows, or a text that there is none. Everything shown comes in through the props
 * and presses go back out through callbacks, so the list itself holds no filter, no selection and
 * no loading state. The same row builder serves placeholders and real stores, so that the room
 * held is made of the same rows that later fill it. Whether the rows stand in a plain column or in
 * a scrolling list depends on the owner, who must then also give the block a bounded height.
 */
import { ContentView, ContentViewStyle, type Position } from "framework";
import type { OrderTypes, Store } from "platform-client";
import { FlatList, Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OUT_OF_REACH } from "../../Common/Widgets/outOfReach";
import { OrderTypeHelper } from "../orderType/OrderTypeHelper";
import { StoreItem } from "./StoreItem";

interface StoreChooseListProps {
  /** A key. */
  title: string;
  /**
   * Shown in the order given; nothing is sorted or filtered here. The ids serve as row keys, so
   * they must be unique within the list.
   */
  stores: Store[];
  /** Holds the room of the three that are still to come. */
  isWaiting?: boolean;
  onPressItem: (store: Store) => void;
  userPosition?: Position;
  /** It fills its place and scrolls by itself. */
  scrollEnable?: boolean;
  /**
   * Takes effect only together with `scrollEnable`, as a margin under the last row. In the plain
   * form it is ignored, and the owner leaves the room free itself.
   */
  roomBelow?: number;
  /**
   * Without it `filterType` and `onChangeFilter` go unused.
   */
  showFilter?: boolean;
  filterType?: OrderTypes;
  onChangeFilter?: () => void;
  /** Above the text that says that there is no store. */
  showImage?: boolean;
}

/**
 * The cast hides that only `id` and `title` are set, so whatever a row reads from a store must
 * cope with the other fields being undefined. The title is a non-breaking space: it shows nothing,
 * yet keeps the height of a line of text.
 */
const awaited = [1, 2, 3].map((id) => ({ id, title: "\u00a0" }) as Store);

/** Stores to order from, under a title. */
export class StoreChooseListView extends ContentView<
  StoreChooseListProps,
  object,
  PlainViewModel<StoreChooseListProps>,
  StoreChooseListViewStyle
> {
  constructor(props: StoreChooseListProps) {
    super(props);
    this.bind(new PlainViewModel(this), new StoreChooseListViewStyle(this));
  }

  /**
   * Waiting is tested first, so stores that are passed meanwhile stay undrawn and the "no store"
   * text cannot flash up before the list has come. The title is translated by hand for the label
   * only, as `TranslationView` takes the key itself.
   */
  render() {
    const { binding, style } = this;
    const { title, stores, isWaiting, scrollEnable, showFilter } = this.props;
    return (
      <View role="region" aria-label={binding.translate(title)} style={scrollEnable && style.full}>
        <View style={style.header}>
          <View role="heading" style={style.full}>
            <TranslationView style={style.title}>{title}</TranslationView>
          </View>
          {showFilter && this.filter()}
        </View>
        {isWaiting ? (
          <View {...OUT_OF_REACH} style={style.unseen}>
            {this.rows(awaited)}
          </View>
        ) : stores.length > 0 ? (
          this.rows(stores)
        ) : (
          this.noStores()
        )}
      </View>
    );
  }

  /**
   * Without a type the button shows one text that invites a choice; with one it shows another
   * text, plus the icon and name of the type. The press is merely reported: the new type comes
   * back through `filterType`.
   */
  private filter() {
    const { style } = this;
    const { filterType, onChangeFilter } = this.props;
    return (
      <Pressable role="button" onPress={() => onChangeFilter?.()} style={style.filter}>
        <TranslationView style={style.filterText}>
          {filterType ? "storechoose.filter.by.ordertype" : "storechoose.choose.filter.by.ordertype"}
        </TranslationView>
        {filterType ? (
          <View style={style.filterType}>
            <Icon of={OrderTypeHelper.getImages(filterType)} size={20} />
            <TranslationView style={style.filterText}>
              {OrderTypeHelper.getTranslations(filterType)}
            </TranslationView>
          </View>
        ) : null}
      </Pressable>
    );
  }

  private rows(stores: Store[]) {
    const { scrollEnable, userPosition, onPressItem, roomBelow } = this.props;
    // When the setting splits the items, each `StoreItem` draws its own card, so the shared
    // background must go. The value is then `false`, which React Native skips in a style.
    const block = !SettingConstants.CHOOSE_RESTAURANT_ITEM_SPLIT && this.style.block;
    // `isLast` is true for rows that have another one below. Of three stores, indexes 0 and 1 pass
    // true and index 2 passes false, which gives two lines between the rows and none under the
    // last.
    const row = (store: Store, index: number) => (
      <StoreItem
        key={store.id}
        store={store}
        userPosition={userPosition}
        isLast={index < stores.length - 1}
        onPressItem={() => onPressItem(store)}
      />
    );
    // The plain form draws all rows at once and grows with them, which suits short lists inside a
    // page. `FlatList` draws rows as they are needed. There, `keyboardShouldPersistTaps` lets a
    // tap reach a row while the search keyboard is still up, instead of being spent on closing it.
    if (!scrollEnable) return <View style={block}>{stores.map(row)}</View>;
    return (
      <FlatList
        data={stores}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => row(item, index)}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        contentContainerStyle={[block, { marginBottom: roomBelow }]}
      />
    );
  }

  private noStores() {
    return (
      <View style={this.style.empty}>
        {this.props.showImage && <Icon of={ImageConstants.ORDER_HISTORY_NO_ELEMENT} size={160} />}
        <TranslationView style={this.style.emptyText}>order.store.no.result</TranslationView>
      </View>
    );
  }
}

class StoreChooseListViewStyle extends ContentViewStyle {
  /**
   * Used twice: on the whole block when it scrolls, and on the heading, where it pushes the filter
   * button to the far end of the row.
   */
  full: ViewStyle = { flex: 1 };
  header: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 10 };
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.BLOCK_STORE_TITLE,
    fontSize: 24,
    textAlign: SettingConstants.CR_CO_TITLE_STYLE,
  };
  filter: ViewStyle = {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: "white",
  };
  filterType: ViewStyle = { alignItems: "center" };
  /**
   * Follows the configured header size of the store rows: a size of 20 there gives 14 here.
   */
  filterText: TextStyle = {
    ...kitText("BOLD", 0.7 * FontConstants.STORE_ITEM_HEADER_FONT_SIZE),
    textTransform: FontConstants.STORE_ITEM_HEADER_FONT_TRANSFORM,
  };
  block: ViewStyle = {
    paddingVertical: 4,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.BLOCK_STORE_BG,
  };
  /**
   * Transparent rather than left out, so that the placeholders still take up their room and what
   * stands below does not jump when the stores arrive.
   */
  unseen: ViewStyle = { opacity: 0 };
  empty: ViewStyle = { alignItems: "center", paddingVertical: 14 };
  emptyText: TextStyle = { ...kitText("REGULAR", 15), textAlign: "center" };
}

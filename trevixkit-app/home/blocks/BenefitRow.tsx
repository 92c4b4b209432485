/*
 * Draws benefits as a horizontal list of tiles whose texts share one height. Each tile is given
 * the height known so far and a callback to tell its own; a greater one is stored in the view
 * model and the row is drawn again. Which tile is drawn depends on the version and category handed
 * to the version helper.
 */
import { ContentView, ContentViewModel } from "framework";
import { type Booster, CategoryTypes, type Reward, type Voucher } from "platform-client";
import { FlatList, StyleSheet } from "react-native";
import { isPlayed, isShown } from "../../benefits/lists";
import { ListEntrance } from "../../benefits/tiles/ListEntrance";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import type { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";

export interface BenefitsProps {
  data: Reward[];
  onPressItem: (item: Reward) => void;
}

interface BenefitRowProps extends BenefitsProps {
  categoryItem: CategoryTypes;
  version: TrevixKitVersionType;
  /** The least height of the tiles' texts. */
  leastHeight: number;
}

/** Tiles side by side. Their texts all take the height of the highest. */
export class BenefitRow extends ContentView<BenefitRowProps, object, BenefitRowViewModel, EmptyViewStyle> {
  constructor(props: BenefitRowProps) {
    super(props);
    this.bind(new BenefitRowViewModel(this), new EmptyViewStyle(this));
  }

  /**
   * Only an `isCompleted` of exactly true removes an item, so rewards and coupons, which may lack
   * the field, pass the cast to `Booster` unharmed.
   */
  render() {
    return (
      <ListEntrance>
        <FlatList
          horizontal
          data={this.props.data.filter((item) => isShown(item) && (item as Booster).isCompleted !== true)}
          // The games of one voucher share its id.
          keyExtractor={({ id }, index) => `${id} ${index}`}
          renderItem={({ item, index }) => this.tile(item, index)}
          initialNumToRender={4}
          windowSize={5}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </ListEntrance>
    );
  }

  private tile(item: Reward, index: number) {
    const { version, categoryItem, onPressItem } = this.props;
    const { updateHeigth, heightDesc } = this.binding;
    // The picture of a game would give away its prize.
    const isCovered = categoryItem === CategoryTypes.VOUCHERS && !isPlayed(item as Voucher);
    const image = isCovered ? ImageConstants.SCRATCH_COVER : item.thumbnail;
    return VersionHelper.getItemForList(
      version,
      item,
      index,
      onPressItem,
      categoryItem,
      updateHeigth,
      heightDesc,
      false,
      image,
    );
  }
}

/**
 * `leastHeight` is read once, at construction; a later change of that prop has no effect on the
 * row.
 */
class BenefitRowViewModel extends ContentViewModel<BenefitRowProps> {
  /** Not in the state: several tiles tell their height in one turn. */
  heightDesc = this.props().leastHeight;

  constructor(view: BenefitRow) {
    super(view);
    this.initialState({});
  }

  /**
   * The height only grows. Starting from 40, tiles telling 52, 48 and 60 lead to 52, no change,
   * then 60. Returning early on an equal height also stops the cycle of drawing, telling and
   * drawing again.
   */
  updateHeigth = (height: number) => {
    if (height <= this.heightDesc) return;
    this.heightDesc = height;
    // Sets no field, and serves only to have the row drawn again. `render` then makes a new array
    // and a new `renderItem`, so the list hands the new height to its tiles.
    this.setField({});
  };
}

const styles = StyleSheet.create({ row: { paddingLeft: 10, paddingRight: 20 } });

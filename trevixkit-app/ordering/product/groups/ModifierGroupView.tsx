/*
 * Draws one group of choices as tiles and, below them, the groups that belong to the chosen item,
 * each through this same component again. The chosen line comes in through `defaultValue`, and
 * changes, validity and scroll positions go back up through callbacks, so a nested group reports
 * to the group around it and not to the page. The view model decides what is shown and handles
 * every press; the view only maps its answers to props.
 */
import { ContentView } from "framework";
import type { BaseProduct, MenuItem, MenuModifierGroup } from "platform-client";
import type { ReactElement } from "react";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { RenderConstants } from "../../../Common/Registries/RenderConstants";
import { menuTitle } from "../../menu/menuTitle";
import { FlowTitle } from "../FlowTitle";
import { type MasterEntityMembers, withMasterEntity } from "../MasterEntity";
import { ModifierItemView } from "../tiles/ModifierItemView";
import { ModifierGroupViewModel } from "./ModifierGroupViewModel";
import { ModifierGroupViewStyle } from "./ModifierGroupViewStyle";
import { innerLine, isRemoval } from "./selection";

interface OwnProps {
  menuModifierGroup: MenuModifierGroup;
  /** False in a coupon or a reward. */
  isItem: boolean;
  /** The product's groups are shown page by page. */
  hasParentPages: boolean;
  /** The group's line as its owner holds it now: the group keeps no choice of its own. */
  defaultValue?: BaseProduct;
  onChangeValue: (line: BaseProduct) => void;
  /** The groups of its chosen item count too. */
  notifyIsValid: (isValid: boolean) => void;
  /** `y` is measured from the top of this group. */
  scrollToNextChild: (y: number) => void;
  /**
   * Passed only to the first nested group, whose position tells its parent where the nested part
   * begins.
   */
  notifyYPosition?: (y: number) => void;
}

export type ModifierGroupProps = OwnProps & MasterEntityMembers;

export interface ModifierGroupState {
  /** Of every tile: that of the tallest. */
  itemHeight: number;
}

class ModifierGroup extends ContentView<
  ModifierGroupProps,
  ModifierGroupState,
  ModifierGroupViewModel,
  ModifierGroupViewStyle
> {
  constructor(props: ModifierGroupProps) {
    super(props);
    // Must happen before the first render, which reads both `binding` and `style`.
    this.bind(new ModifierGroupViewModel(this), new ModifierGroupViewStyle(this));
  }

  /**
   * The title and tiles disappear when there are no items or the view model hides them. Nested
   * groups stand outside that condition, so their questions are still asked. The outer view stays
   * in every case, so the layout is still measured.
   */
  render() {
    const { binding, style } = this;
    const group = this.props.menuModifierGroup;
    const items = binding.getItems();
    const title = menuTitle(group.title);
    return (
      <View onLayout={(event) => binding.onLayout(event)}>
        {items.length > 0 && binding.showsTiles() && (
          <View role="group" aria-label={title}>
            <FlowTitle
              subtitle={menuTitle(group.subTitle)}
              subtitlePosition={RenderConstants.MODIFIER_SUBTITLE_POSITION}
            >
              {title}
            </FlowTitle>
            {isRemoval(group) && (
              <TranslationView style={style.hint}>flow.type.remove.subtitle</TranslationView>
            )}
            <View style={style.tiles}>{items.map((item) => this.tile(item))}</View>
          </View>
        )}
        {binding.getNestedGroups().map((nested, position) => this.nestedGroup(nested, position))}
      </View>
    );
  }

  /**
   * In a removal group the meaning is reversed: a tile counts as selected at quantity 0, elsewhere
   * from 1 up. Each tile reports its height, and the shared `itemHeight` is handed back to all of
   * them, unless little tiles are forced, which fixes the height at 120.
   */
  private tile(item: MenuItem) {
    const { binding } = this;
    const group = this.props.menuModifierGroup;
    const { FORCE_LITTLE_PRODUCT_ITEM } = RenderConstants;
    const quantity = binding.getQuantity(item);
    return (
      <ModifierItemView
        key={item.id}
        item={item}
        modifierGroupParent={group}
        littleBig={FORCE_LITTLE_PRODUCT_ITEM || isRemoval(group) ? "little" : "big"}
        height={FORCE_LITTLE_PRODUCT_ITEM ? 120 : this.state.itemHeight}
        selected={isRemoval(group) ? quantity === 0 : quantity > 0}
        quantity={quantity}
        showQuantity={binding.showQuantity()}
        disable={binding.handleIsDisable(item)}
        areDisable={binding.areSomeDisable()}
        onPressItem={() => binding.clickOnProduct(item)}
        onMinusClick={() => binding.modifyQuantity(item, "minus")}
        onPlusClick={() => binding.modifyQuantity(item, "plus")}
        notifyParent={(height) => binding.setHighestInTheRoom(height)}
      />
    );
  }

  /**
   * Its line is looked up inside the first choice of this group, and its changes are merged by
   * this group's view model. A scroll request is shifted on the way up: with `yNextChild` at 300,
   * a y of 120 is passed on as 420, and deeper levels add their own offset in turn. Validity is
   * stored under the same key that React uses, so both must keep telling the groups apart.
   */
  private nestedGroup(group: MenuModifierGroup, position: number) {
    const { binding } = this;
    const key = binding.keyOf(group);
    return (
      <ModifierGroupView
        key={key}
        menuModifierGroup={group}
        isItem
        hasParentPages={this.props.hasParentPages}
        defaultValue={innerLine(binding.firstChoice(), group.id)}
        onChangeValue={(line) => binding.onChangeValueChildren(line)}
        notifyIsValid={(isValid) => binding.setValid(key, isValid)}
        scrollToNextChild={(y) => this.props.scrollToNextChild(binding.yNextChild + y)}
        notifyYPosition={position === 0 ? (y) => binding.setNextYChild(y) : undefined}
      />
    );
  }
}

/** One question about a product ("Which sauce?"), and under it the questions about the answer. */
export const ModifierGroupView: (props: OwnProps) => ReactElement = withMasterEntity(ModifierGroup);

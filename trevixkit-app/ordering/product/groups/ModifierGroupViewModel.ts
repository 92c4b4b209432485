/*
 * Turns taps and quantity presses in one modifier group into a new line for that group, and hands
 * it to the parent through `onChangeValue`. The choice itself is not kept here: it comes back as
 * `defaultValue`, so the methods that need it read the props afresh. After mounting and after each
 * update the group chooses a sole item by itself where it can, then reports whether it is
 * answered. That report also depends on the nested groups, which send theirs in through
 * `setValid`.
 */
import { showAlert } from "device/alert";
import { Application, type ContentView, ContentViewModel } from "framework";
import {
  type BaseProduct,
  BaseProductHelper,
  idsOfType,
  ManagersConstants,
  type MenuItem,
  type MenuModifierGroup,
  MenuTypeEnum,
} from "platform-client";
import type { LayoutChangeEvent } from "react-native";
import { HapticFeedbackHelper } from "../../../Common/Helpers/HapticFeedbackHelper";
import type { QuantityChange } from "../tiles/QuantitySelector";
import { BIG_TILE_HEIGHT, tallest } from "../tiles/tileHeight";
import type { ModifierGroupProps, ModifierGroupState } from "./ModifierGroupView";
import {
  afterCount,
  afterTap,
  hasEnough,
  innerLine,
  isDimmed,
  isFull,
  isRemoval,
  offersQuantity,
  takesExactlyOne,
  withNestedLine,
} from "./selection";

export class ModifierGroupViewModel extends ContentViewModel<ModifierGroupProps, ModifierGroupState> {
  /** Where the nested groups begin. */
  yNextChild = 0;
  /** A tap has brought nested groups, which the page shows once their place is known. */
  private leadsToNested = false;
  /** What the nested groups have reported, by `keyOf`. */
  private readonly areChildrenValid = new Map<string, boolean>();
  private readonly products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);

  constructor(view: ContentView<ModifierGroupProps, ModifierGroupState, ModifierGroupViewModel>) {
    super(view);
    // Only a starting height: `setHighestInTheRoom` can raise it but never lowers it.
    this.initialState({ itemHeight: isRemoval(this.group) ? 72 : BIG_TILE_HEIGHT });
  }

  private get group() {
    return this.props().menuModifierGroup;
  }

  private get line() {
    return this.props().defaultValue;
  }

  componentDidMount() {
    this.componentDidUpdate();
  }

  /**
   * The test for a missing line ends the circle: once the parent has handed back the line with the
   * sole item, later updates no longer call `onChangeValue`. Validity is reported on each update,
   * changed or not.
   */
  componentDidUpdate() {
    const only = this.onlyChoice();
    if (only && !this.line) this.props().onChangeValue(this.lineWith(only));
    this.isValidAndNotify();
  }

  getItems() {
    return this.filterVisibilityOverride(
      this.products.getItems(idsOfType(this.group.entities, MenuTypeEnum.ITEM)),
    );
  }

  filterVisibilityOverride<Entity extends MenuItem | MenuModifierGroup>(entities: Entity[]) {
    return entities.filter((entity) => this.products.isVisible(entity, this.props().masterEntity));
  }

  /** The item of a group that leaves no choice. It needs no tap. */
  private onlyChoice() {
    // A sole item in a group with a minimum of 0 stays a real choice, since it may be declined.
    if (isRemoval(this.group) || !takesExactlyOne(this.group)) return undefined;
    const items = this.getItems();
    return items.length === 1 && !items[0].outOfOrder ? items[0] : undefined;
  }

  /** On a page of its own, an item that chose itself makes way for the questions about it. */
  showsTiles() {
    // Nested groups are found through the chosen line, so the tiles still show until the parent
    // has handed that line back.
    const { isItem, hasParentPages } = this.props();
    return !(isItem && hasParentPages && this.onlyChoice() && this.getNestedGroups().length > 0);
  }

  firstChoice() {
    return this.line?.productLink[0];
  }

  /** An ingredient that is left out raises no questions. */
  getNestedGroups() {
    const first = this.firstChoice();
    if (!first || isRemoval(this.group)) return [];
    const groups = this.products
      .getItems([first.posId])
      .flatMap((item) => this.products.getModifiersGroupsOfItem(item));
    return this.filterVisibilityOverride(groups);
  }

  /** A nested group belongs to its item: under another one it starts anew. */
  keyOf(nested: MenuModifierGroup) {
    // Item 12 with group 7 gives "12/7". After a change to item 15 the key is "15/7", so what was
    // reported under 12 no longer counts.
    return `${this.firstChoice()?.posId}/${nested.id}`;
  }

  clickOnProduct(item: MenuItem, scroll = true) {
    if (item.outOfOrder) return;
    const line = this.lineWith(item);
    // Has to be worked out before `onChangeValue`, while the props still hold the old line. A
    // second tap on the chosen item brings nothing new, so it does not scroll.
    this.leadsToNested = scroll && this.group.maxSelection <= 1 && !innerLine(this.line, item.id);
    HapticFeedbackHelper.hapticFeedback("selection");
    this.props().onChangeValue(line);
  }

  private lineWith(item: MenuItem) {
    const price = this.products.getPriceOverride(item, this.group);
    return afterTap(this.group, this.line, BaseProductHelper.changeMenuItemToBaseProduct(item, price));
  }

  modifyQuantity(item: MenuItem, kind: QuantityChange) {
    // `afterCount` needs a line to work on, and a count makes sense only for an item already in
    // it.
    if (!this.line || !innerLine(this.line, item.id)) {
      showAlert(undefined, "Oh No! ");
      return;
    }
    HapticFeedbackHelper.hapticFeedback("impactLight");
    this.props().onChangeValue(afterCount(this.group, this.line, item.id, kind));
  }

  /**
   * The nested line goes into a copy of the first chosen item, and the whole group line travels
   * up. With nothing chosen there is no place for it, and it is dropped.
   */
  onChangeValueChildren(nested: BaseProduct) {
    if (this.line) this.props().onChangeValue(withNestedLine(this.line, nested));
  }

  getQuantity(item: MenuItem) {
    return innerLine(this.line, item.id)?.quantity ?? 0;
  }

  showQuantity() {
    return offersQuantity(this.group, this.line);
  }

  handleIsDisable(item: MenuItem) {
    return isDimmed(this.group, this.line, item.id);
  }

  areSomeDisable() {
    return isFull(this.group, this.line);
  }

  /** A group that shows nothing can ask for nothing. */
  isValidAndNotify() {
    const isAnswered = hasEnough(this.group, this.line) || this.getItems().length === 0;
    // A nested group that has not reported yet gives undefined and counts as unanswered. Without
    // nested groups `every` is true.
    const areNestedValid = this.getNestedGroups().every((nested) =>
      this.areChildrenValid.get(this.keyOf(nested)),
    );
    this.props().notifyIsValid(isAnswered && areNestedValid);
  }

  setValid(key: string, isValid: boolean) {
    // The map is no state, so a change in it renders nothing; the parent has to be told by hand.
    this.areChildrenValid.set(key, isValid);
    this.isValidAndNotify();
  }

  setNextYChild(y: number) {
    this.yNextChild = y;
    // The flag is used up by the first position that comes in, so later shifts of the layout do
    // not move the page again.
    if (this.leadsToNested) this.props().scrollToNextChild(y);
    this.leadsToNested = false;
  }

  setHighestInTheRoom(height: number) {
    // A null from `tallest` leaves the state alone, which stops measuring and growing from chasing
    // each other. From 155.3, a height of 156 is ignored and 160 is taken.
    if (this.isMounted) this._view.setState((state) => tallest(state, height));
  }

  onLayout({ nativeEvent }: LayoutChangeEvent) {
    this.props().notifyYPosition?.(nativeEvent.layout.y);
  }
}

/*
 * Gives the tiles of benefits their common props, decisions, cell, lock and card styles. A variant
 * binds TileViewModel or a subclass, asks it what to show and wraps the result in TileCell, which
 * reads the same props for the press, the delay and the margin. The view model starts with an
 * empty state and works out its answers from the props and the host's settings when asked.
 */
import { type ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { CategoryTypes, type Coupon, DateHelper, GuestHelper } from "platform-client";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FeaturesConstants } from "../../Common/Registries/FeaturesConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { LockProgressView } from "../../Common/Widgets/LockProgressView";
import { TileEntrance } from "./ListEntrance";

// What the three variants of a benefit's tile share.

export interface BenefitListItemProps {
  categoryItem?: CategoryTypes;
  item?: Partial<Coupon>;
  image?: ImageValue;
  title?: string;
  description?: string;
  /** The price. */
  coins?: number;
  isUnlock?: boolean;
  /** False for the filler that keeps a grid's last row in line. */
  display?: boolean;
  disable?: boolean;
  onPressItem?: () => void;
  /** Milliseconds before it enters. */
  delay?: number;
  usingPaddingLeft?: boolean;
  reducePaddingVertical?: boolean;
  /** Hears how high the title is. */
  notifyHeight?: (height: number) => void;
  heightDesc?: number;
  /** The large form of the third variant. */
  extended?: boolean;
}

export class TileViewModel extends ContentViewModel<BenefitListItemProps> {
  constructor(view: ContentView<BenefitListItemProps>) {
    super(view);
    this.initialState({});
  }

  isShown() {
    return this.props().display ?? true;
  }

  hasPrice() {
    const { coins } = this.props();
    // A price of 0 is still a price and is shown; only null and undefined count as none.
    return coins !== undefined && coins !== null;
  }

  isLocked() {
    // For a guest the setting alone decides, whatever coins and isUnlock say. For a member, 300
    // coins without isUnlock give a lock, and a tile without a price has none.
    return GuestHelper.getGuest() ? SettingConstants.SHOW_LOCK : this.hasPrice() && !this.props().isUnlock;
  }

  /** A title that begins with an at sign is the key of a text. */
  translatedTitle() {
    const { title } = this.props();
    return title?.startsWith("@") ? this.translate(title) : title;
  }

  /** What a screen reader says: "Parking, 300 points, locked". */
  name() {
    const price = this.hasPrice() && `${this.props().coins} ${this.translate("generic.coins")}`;
    const lock = this.isLocked() && this.translate("spoken.locked");
    // Parts that do not apply are false or undefined and drop out, so no stray comma is left: a
    // guest's locked tile without a price gives "Parking, locked".
    return [this.translatedTitle(), price, lock].filter(Boolean).join(", ");
  }

  /**
   * When this holds, the two cards show their activation form in place of the price.
   * BenefitListItem does not ask.
   */
  offersActivation() {
    return (
      this.props().categoryItem === CategoryTypes.COUPONS && FeaturesConstants.ACTIVATE_LOYALTY_FROM_LIST
    );
  }

  validity() {
    const { item } = this.props();
    // A menu's coupons come without their record.
    if (!item) return "";
    const { endDate } = item;
    return `${this.translate("valid.until")} ${endDate ? DateHelper.changeDate(endDate, false) : ""}`;
  }
}

interface TileCellProps {
  of: BenefitListItemProps;
  /** What a screen reader says. */
  name?: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function TileCell({ of, name, style, children }: TileCellProps) {
  const { delay, disable, display, onPressItem, usingPaddingLeft = true } = of;
  // atTheEdge comes last so that its marginLeft of 0 beats the variant's own. Only an explicit
  // display of false hides the tile from screen readers and the tab order, in step with isShown,
  // which takes a missing value for true.
  return (
    <TileEntrance delay={delay} style={[styles.cell, style, !usingPaddingLeft && styles.atTheEdge]}>
      <Pressable
        role="button"
        aria-label={name}
        {...(display === false && { "aria-hidden": true, tabIndex: -1 })}
        disabled={disable}
        onPress={() => onPressItem?.()}
        style={({ pressed }) => [styles.press, pressed && styles.pressed]}
      >
        {children}
      </Pressable>
    </TileEntrance>
  );
}

/** Lies over a tile's picture. */
export function TileLock({ coins, isCentred }: { coins?: number; isCentred?: boolean }) {
  return (
    <View style={isCentred ? styles.centredLock : styles.lock}>
      <LockProgressView
        borderWidth={3}
        sizeRound={RoundedConstants.BORDER_RADIUS}
        sizeLock={17}
        coins={coins}
      />
    </View>
  );
}

/** Of the two variants that are cards. */
export class TileCardStyle extends ContentViewStyle {
  card: ViewStyle = {
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.COLOR_LIST_ITEM_CONTAINER,
    overflow: "hidden",
  };
  disabled: ViewStyle = { opacity: 0.5 };
  title: TextStyle = {
    color: ColorConstants.COLOR_LIST_ITEM_DESCRIPTION_TEXT,
    fontFamily: FontConstants.IS_LISTVIEW_ITEM_DESCRIPTION_FONT_BOLD
      ? FontConstants.FONT_BOLD
      : FontConstants.FONT_REGULAR,
    fontSize: 14,
  };
  note: TextStyle = {
    color: ColorConstants.COLOR_LIST_ITEM_DESCRIPTION_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 12,
  };
}

/**
 * In lock, the bottom of 20% must follow absoluteFill, whose bottom of 0 it replaces: the lock
 * then ends a fifth of the height above the picture's lower edge. centredLock keeps the whole area
 * and centres in it.
 */
const styles = StyleSheet.create({
  cell: { maxWidth: "100%" },
  atTheEdge: { marginLeft: 0 },
  press: { flexGrow: 1 },
  pressed: { opacity: 0.7 },
  lock: { ...StyleSheet.absoluteFill, bottom: "20%", alignItems: "center", justifyContent: "flex-end" },
  centredLock: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});

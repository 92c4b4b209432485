/*
 * Collects the required and the free lines of one coupon in two static lists, shared by the whole
 * app until reset.
 */
import type { BaseProduct } from "platform-client";

/**
 * Compares as text, so a posId of 12 matches "12".
 */
const holds = (lines: BaseProduct[], posId: string | number) =>
  lines.some((line) => String(line.posId) === String(posId));

/** What has been chosen so far for the coupon being put together. Whoever opens a coupon empties it first. */
export class CouponSelectionStore {
  private static _requireItem: BaseProduct[] = [];
  private static _freeItem: BaseProduct[] = [];

  /**
   * Puts new arrays in place, so a list handed out earlier keeps its lines.
   */
  static reset() {
    CouponSelectionStore._requireItem = [];
    CouponSelectionStore._freeItem = [];
  }

  /**
   * Adds without checking: the same line set twice counts twice.
   */
  static setRequireItem(line: BaseProduct) {
    CouponSelectionStore._requireItem.push(line);
  }

  static setFreeItem(line: BaseProduct) {
    CouponSelectionStore._freeItem.push(line);
  }

  static isSelectedInRequire(posId: string | number) {
    return holds(CouponSelectionStore._requireItem, posId);
  }

  static isSelectedInFree(posId: string | number) {
    return holds(CouponSelectionStore._freeItem, posId);
  }

  /**
   * Hands out the list itself, so later additions show in it until a reset.
   */
  static getRequireItems() {
    return CouponSelectionStore._requireItem;
  }

  static getFreeItems() {
    return CouponSelectionStore._freeItem;
  }

  static getRequireItemsLength() {
    return CouponSelectionStore._requireItem.length;
  }

  static getFreeItemsLength() {
    return CouponSelectionStore._freeItem.length;
  }
}

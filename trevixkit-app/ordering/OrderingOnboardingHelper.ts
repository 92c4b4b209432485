import { Application, Managers } from "framework";
import { type OrderTypes, StorageConstants } from "platform-client";
import { SettingConstants } from "../Common/Registries/SettingConstants";

/** The explanation of an order type shows each time it is chosen, until the user asks not to see it again. */
export class OrderingOnboardingHelper {
  /** The order types whose explanation is skipped. */
  private static _isInitialized = new Map<OrderTypes, boolean>();

  static async init() {
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    const stored = await storage.fetch<[OrderTypes, boolean][]>(
      StorageConstants.HAS_SKIPPED_ORDERING_ONBOARDING,
    );
    if (stored) OrderingOnboardingHelper._isInitialized = new Map(stored);
  }

  static async hasSkipped(orderType: OrderTypes) {
    return OrderingOnboardingHelper._isInitialized.has(orderType);
  }

  static setHasSkipped(orderType: OrderTypes) {
    const skipped = OrderingOnboardingHelper._isInitialized;
    skipped.set(orderType, true);
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    storage.store(StorageConstants.HAS_SKIPPED_ORDERING_ONBOARDING, [...skipped]);
  }

  static getSteps(orderType: OrderTypes) {
    return SettingConstants.ORDERING_ONBOARDING_STEP_BY_ORDERTYPE.get(orderType) ?? [];
  }
}

import { Application, Managers, type ScreenProps } from "framework";
import type { Reward } from "platform-client";
import type { ComponentType } from "react";

/** What the details page is opened with. */
export interface OpenedBenefitParameters {
  category: "boosters" | "coupons" | "rewards" | "vouchers";
  /** The whole list: the user can go on to the other benefits of the category. */
  data: Reward[];
  /** Place in the list of the benefit that shows first. */
  index: number;
}

/**
 * The details page, which a notification can open while it is on the screen. For another benefit it is then
 * built anew. For the same one it stays: each time it is built, the platform activates the benefit.
 */
export function OpenedBenefit({ Details, ...props }: ScreenProps & { Details: ComponentType }) {
  const parameters = Application.current.resolve(Managers.NAVIGATION_MANAGER).parameters();
  const { category, data, index = 0 } = (parameters ?? {}) as Partial<OpenedBenefitParameters>;
  return <Details key={`${category} ${data?.[index]?.id}`} {...props} />;
}

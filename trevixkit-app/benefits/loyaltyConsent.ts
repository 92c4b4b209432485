import { GDPRModules, GuestHelper } from "platform-client";
import { secondScheme } from "../Common/Gdpr/secondScheme";

/** True until a member is known to refuse a consent of the loyalty programme: a guest has none to give. */
export const hasLoyaltyConsent = () =>
  GuestHelper.getGuest() ||
  !secondScheme()
    ?.getOptins()
    .some(({ moduleId, isChecked }) => moduleId === GDPRModules.Loyalty && !isChecked);

/** Opens the popup that asks for it. */
export const askLoyaltyConsent = () => secondScheme()?.showFeaturePopup(GDPRModules.Loyalty);

/**
 * Tells a page of every change of the consents, until it calls what this returns. The manager can only drop all
 * its listeners at once: so a page listens, never one of its parts.
 */
export function followLoyaltyConsent(onChange: (isLoyalty: boolean) => void) {
  const manager = secondScheme();
  manager?.setListener(() => onChange(hasLoyaltyConsent()));
  return () => manager?.removeLoadingListener();
}

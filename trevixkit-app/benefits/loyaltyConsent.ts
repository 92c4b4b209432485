import { GDPRModules } from "platform-client";
import { secondScheme } from "../Common/Gdpr/secondScheme";

/** True until a consent of the loyalty programme is known to be refused. */
export const hasLoyaltyConsent = () =>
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

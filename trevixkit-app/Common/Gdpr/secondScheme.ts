import { Application } from "framework";
import { GDPRVersion, SettingServiceConstants } from "platform-client";
import { KitManagers } from "../Registries/KitManagers";
import type { GDPRManagerV2 } from "./GDPRManagerV2";

/** The manager of the second consent scheme; none under the first, which holds no list of consents. */
export function secondScheme(): GDPRManagerV2 | undefined {
  if (SettingServiceConstants.GDPR_VERSON !== GDPRVersion.TWO) return undefined;
  return Application.current.resolve(KitManagers.GDPR_MANAGER) as GDPRManagerV2;
}

import type { PushHub } from "device/push";
import type { Key } from "framework";
import { ManagersConstants } from "platform-client";
import type { RegisterManager } from "../../register/RegisterManager";
import type { AdvanceProfileManager } from "../../stores/AdvanceProfileManager";
import type { GDPRManagerV1 } from "../Gdpr/GDPRManagerV1";
import type { GDPRManagerV2 } from "../Gdpr/GDPRManagerV2";
import type { PushManager } from "../PushManager";

/** The platform's container keys of what the kit itself registers, with its types. */
export const KitManagers = {
  GDPR_MANAGER: ManagersConstants.GDPR_MANAGER as Key<GDPRManagerV1 | GDPRManagerV2>,
  REGISTER_MANAGER: ManagersConstants.REGISTER_MANAGER as Key<RegisterManager>,
  ADVANCEPROFILE_MANAGER: ManagersConstants.ADVANCEPROFILE_MANAGER as Key<AdvanceProfileManager>,
  /** These two are there only when `isNotifActivated` of `Startup` says so. */
  PUSH_MANAGER: ManagersConstants.PUSH_MANAGER as Key<PushManager>,
  NOTIFICATION_MANAGER: ManagersConstants.NOTIFICATION_MANAGER as Key<PushHub>,
};

import type { ComponentType } from "react";
import {
  ModulesConstants,
  ShellAdvancedProfileView,
  ShellBenefitsView,
  ShellHomeView,
  ShellNewsView,
  ShellOnboardingView,
  ShellOrderingView,
  ShellReorderView,
  ShellSettingsView,
  ShellStoreView,
  ShellTwoFactorAuthView,
  ShellWebView,
} from "trevixkit-app";
import { chosen } from "./choices";
import { HOST_MODULE, HostShell } from "./HostShell";
import { OwnPage } from "./OwnPage";
import { PaymentShell } from "./PaymentShell";

type Module = [id: number, name: string, Module: ComponentType];

/** These need the basket and the menu, which the kit has only with ordering on. */
const ordering: Module[] = [
  [ModulesConstants.MODULE_ORDERS, "ordering", ShellOrderingView],
  [ModulesConstants.MODULE_REORDER, "reorder", ShellReorderView],
  [ModulesConstants.MODULE_PAYMENT, "payment", PaymentShell],
];

/** Every module that the kit's pages lead to. The kit brings no shell for some: these are the host's own. */
export const modules: Module[] = [
  [ModulesConstants.MODULE_HOME, "home", ShellHomeView],
  [ModulesConstants.MODULE_BENEFITS, "benefits", ShellBenefitsView],
  [ModulesConstants.MODULE_STORES, "stores", ShellStoreView],
  [ModulesConstants.MODULE_NEWS, "news", ShellNewsView],
  [ModulesConstants.MODULE_SETTINGS, "settings", ShellSettingsView],
  [ModulesConstants.MODULE_ONBOARDING, "onboarding", ShellOnboardingView],
  [ModulesConstants.MODULE_ADVANCED_PROFILE, "advanced", ShellAdvancedProfileView],
  [ModulesConstants.MODULE_WEB, "web", ShellWebView],
  ...(chosen.ordering === "yes" ? ordering : []),
  [ModulesConstants.MODULE_INBOX, "inbox", OwnPage],
  [ModulesConstants.MODULE_PRIORITY, "priority", OwnPage],
  [ModulesConstants.MODULE_2FA, "2fa", ShellTwoFactorAuthView],
  [HOST_MODULE, "host", HostShell],
];

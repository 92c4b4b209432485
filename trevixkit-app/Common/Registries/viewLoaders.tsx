/*
 * Fills the shared `Views` table as a side effect of being loaded, so it has to run before
 * anything renders from that table. Every entry is a lazy component over the same `kitCode`, which
 * imports all the views as one module, with `WaitingView` as the stand-by. The list of names also
 * types the table, through a type-only import that loads nothing at run time.
 */
import { lazyView } from "framework";
import type { ComponentType } from "react";
import { WaitingView } from "../Widgets/WaitingView";
import { kitCode } from "./kitCode";
import { Views } from "./Views";

// Only the kit's `index.ts` loads this file, and takes no name from it: the bundler would then run it only when
// that name is first used.

export const viewNames = [
  "BasketItem",
  "BasketItemV2",
  "BenefitDetailsView",
  "BenefitDetailsViewV2",
  "BenefitListItem",
  "BenefitListItemV2",
  "BenefitListItemV3",
  "BenefitsHeader",
  "BenefitsHeaderV2",
  "BenefitsView",
  "BenefitsViewV2",
  "CardCarousel",
  "CoinsView",
  "CoinsViewV2",
  "HistoryView",
  "HomeHeaderConnectedView",
  "LoginView",
  "LoginViewV2",
  "LoyaltyHomeView",
  "LoyaltyHomeViewV2",
  "MainOnboardingView",
  "NewsListItem",
  "NewsListItemV2",
  "OnboardingCarouselView",
  "OnboardingCarouselViewV2",
  "OnboardingForgotPasswordView",
  "PaymentResultView",
  "PaymentResultViewV2",
  "PaymentValidationV2View",
  "PaymentValidationView",
  "PopupAdvancedProfileFinishedView",
  "PopupAdvancedProfileView",
  "PopupCoinsView",
  "PopupConnectV2View",
  "PopupConnectView",
  "PopupDirectionsView",
  "PopupGDPRFeatureView",
  "PopupGDPROldUsersView",
  "PopupGDPROptinChangedView",
  "PopupNewsView",
  "PopupQRCodeV2View",
  "PopupQRCodeView",
  "PopupRewardTagView",
  "PopupScratchView",
  "PopupVoteForAppView",
  "PopupVoucherReceivedView",
  "QRCodeButton",
  "QRCodeButtonV2",
  "QRCodeView",
  "RegisterView",
  "RegisterViewV2",
  "ShellAdvancedProfileView",
  "ShellBenefitsView",
  "ShellHomeView",
  "ShellNewsView",
  "ShellOnboardingView",
  "ShellOrderingView",
  "ShellReorderView",
  "ShellSettingsView",
  "ShellStoreView",
  "ShellTwoFactorAuthView",
  "ShellWebView",
  "TransferCardsV2View",
  "TransferCardsView",
] as const;

// Adds to the existing object, because other modules already hold a reference to it;
// `Object.assign` also gets past its readonly type. Each name must match an export of `kitViews`
// exactly, since `views[name]` is looked up in the loaded module. The cast folds the many
// different prop types into one component type.
for (const name of viewNames) {
  Object.assign(Views, { [name]: lazyView(kitCode, (views) => views[name] as ComponentType, WaitingView) });
}

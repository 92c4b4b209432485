import { LaterCode } from "device/laterCode";
import { lazyView } from "framework";
import type { ComponentType } from "react";
import { gestureCode } from "../Gestures/lazyGestures";
import { illustrationCode } from "../Pictures/Illustration";
import { WaitingView } from "../Widgets/WaitingView";
import { Views } from "./Views";

// Only the kit's `index.ts` loads this file.

const kitCode = new LaterCode(() => import("./kitViews"));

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

for (const name of viewNames) {
  Object.assign(Views, { [name]: lazyView(kitCode, (views) => views[name] as ComponentType, WaitingView) });
}

/** Fetches all of the kit's pages and popups, so that they open at once, and also when the network has gone. */
export const loadKitViews = () => Promise.all([kitCode.load(), gestureCode.load(), illustrationCode.load()]);

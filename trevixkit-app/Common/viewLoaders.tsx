/*
 * Pairs the names of views with the imports that bring their code, and fills the shared Views
 * object with a component for each. Loading the module is what registers them: the loop at the end
 * wraps each import in a lazy view and gives it a Suspense boundary of its own. Whoever draws an
 * entry of Views gets the host's loading element until the code has arrived, then the real view
 * with the same props.
 */
import { lazyView } from "framework";
import { type ComponentType, Suspense } from "react";
import { View } from "react-native";
import { SettingConstants } from "./SettingConstants";
import { Views } from "./Views";

/** In the middle of a page; a view without room to spare keeps the size of the indicator. */
const Waiting = () => (
  <View style={{ flexGrow: 1, justifyContent: "center" }}>{SettingConstants.LOADING}</View>
);

/** Where each view is found. Only the kit's `index.ts` loads this file. */
export const loaders = {
  // A key serves twice: as the name in Views and as the name of the export taken from the module.
  // Both have to match, or the lazy view receives undefined in place of a component.
  ShellHomeView: () => import("../home/ShellHomeView"),
  ShellNewsView: () => import("../news/ShellNewsView"),
  ShellBenefitsView: () => import("../benefits/ShellBenefitsView"),
  ShellWebView: () => import("../web/ShellWebView"),
  ShellOnboardingView: () => import("../onboarding/ShellOnboardingView"),
  TransferCardsView: () => import("../onboarding/TransferCardsView"),
  // The V2 stands before "View" in some names and after it in others, so copy a name from its
  // module rather than deriving it from the first version.
  TransferCardsV2View: () => import("../onboarding/TransferCardsV2View"),
  OnboardingCarouselView: () => import("../onboarding/OnboardingCarouselView"),
  OnboardingCarouselViewV2: () => import("../onboarding/OnboardingCarouselViewV2"),
  LoginView: () => import("../login/LoginView"),
  LoginViewV2: () => import("../login/LoginViewV2"),
  RegisterView: () => import("../register/RegisterView"),
  RegisterViewV2: () => import("../register/RegisterViewV2"),
  LoyaltyHomeView: () => import("../home/LoyaltyHomeView"),
  LoyaltyHomeViewV2: () => import("../home/LoyaltyHomeViewV2"),
  HomeHeaderConnectedView: () => import("../home/HomeHeaderConnectedView"),
  QRCodeButton: () => import("../home/QRCodeButton"),
  QRCodeButtonV2: () => import("../home/QRCodeButtonV2"),
  BenefitDetailsView: () => import("../benefits/BenefitDetailsView"),
  BenefitDetailsViewV2: () => import("../benefits/BenefitDetailsViewV2"),
  BenefitsView: () => import("../benefits/BenefitsView"),
  BenefitsViewV2: () => import("../benefits/BenefitsViewV2"),
  // List items and buttons load in the same way as whole pages. As each drawn item has its own
  // boundary, one that still waits does not hide its neighbours.
  BenefitListItem: () => import("../benefits/BenefitListItem"),
  BenefitListItemV2: () => import("../benefits/BenefitListItemV2"),
  BenefitListItemV3: () => import("../benefits/BenefitListItemV3"),
  BenefitsHeader: () => import("../benefits/BenefitsHeader"),
  BenefitsHeaderV2: () => import("../benefits/BenefitsHeaderV2"),
  CoinsView: () => import("../benefits/CoinsView"),
  CoinsViewV2: () => import("../benefits/CoinsViewV2"),
  HistoryView: () => import("../benefits/HistoryView"),
  NewsListItem: () => import("../news/NewsListItem"),
  NewsListItemV2: () => import("../news/NewsListItemV2"),
  PaymentResultView: () => import("../payment/PaymentResultView"),
  PaymentResultViewV2: () => import("../payment/PaymentResultViewV2"),
  PaymentValidationView: () => import("../payment/PaymentValidationView"),
  PaymentValidationV2View: () => import("../payment/PaymentValidationV2View"),
  BasketItem: () => import("../payment/BasketItem"),
  BasketItemV2: () => import("../payment/BasketItemV2"),
  ShellStoreView: () => import("../stores/ShellStoreView"),
  ShellOrderingView: () => import("../ordering/ShellOrderingView"),
  ShellReorderView: () => import("../reorder/ShellReorderView"),
  ShellSettingsView: () => import("../settings/ShellSettingsView"),
  ShellAdvancedProfileView: () => import("../advanced/ShellAdvancedProfileView"),
  ShellTwoFactorAuthView: () => import("../twofactor/ShellTwoFactorAuthView"),
  PopupConnectView: () => import("./Popups/PopupConnectView"),
  PopupConnectV2View: () => import("./Popups/PopupConnectV2View"),
  PopupRewardTagView: () => import("./Popups/PopupRewardTagView"),
  PopupAdvancedProfileView: () => import("./Popups/PopupAdvancedProfileView"),
  PopupAdvancedProfileFinishedView: () => import("./Popups/PopupAdvancedProfileFinishedView"),
  PopupVoucherReceivedView: () => import("./Popups/PopupVoucherReceivedView"),
  PopupVoteForAppView: () => import("./Popups/PopupVoteForAppView"),
  PopupDirectionsView: () => import("./Popups/PopupDirectionsView"),
  PopupCoinsView: () => import("./Popups/PopupCoinsView"),
  PopupNewsView: () => import("./Popups/PopupNewsView"),
  PopupQRCodeView: () => import("./Popups/PopupQRCodeView"),
  PopupQRCodeV2View: () => import("./Popups/PopupQRCodeV2View"),
  PopupScratchView: () => import("./Popups/PopupScratchView"),
  PopupGDPROldUsersView: () => import("./Popups/PopupGDPROldUsersView"),
  PopupGDPROptinChangedView: () => import("./Popups/PopupGDPROptinChangedView"),
  PopupGDPRFeatureView: () => import("./Popups/PopupGDPRFeatureView"),
};

/**
 * A module seen as components by export name. The props are widened to object because they differ
 * from view to view.
 */
type Loader = () => Promise<Record<string, ComponentType<object>>>;

// For LoginView this imports "../login/LoginView", takes its export LoginView, and sets
// Views.LoginView to a component that draws it.
for (const [name, load] of Object.entries(loaders)) {
  // Made once per name, outside the component below. Made during a render it would be a new
  // component type each time, and React would throw away the view and its state. The cast gives up
  // the compiler's check that the module has an export of that name, so a wrong key shows up only
  // at run time.
  const LoadedView = lazyView(async () => (await (load as unknown as Loader)())[name]);
  // Adds to the existing object instead of replacing it, so code that already holds Views sees the
  // new entries. An entry of the same name is overwritten.
  Object.assign(Views, {
    [name]: (props: object) => (
      <Suspense fallback={<Waiting />}>
        <LoadedView {...props} />
      </Suspense>
    ),
  });
}

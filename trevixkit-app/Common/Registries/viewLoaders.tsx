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
  ShellHomeView: () => import("../../home/ShellHomeView"),
  ShellNewsView: () => import("../../news/ShellNewsView"),
  ShellBenefitsView: () => import("../../benefits/ShellBenefitsView"),
  ShellWebView: () => import("../../web/ShellWebView"),
  ShellOnboardingView: () => import("../../onboarding/ShellOnboardingView"),
  TransferCardsView: () => import("../../onboarding/transferCards/TransferCardsView"),
  TransferCardsV2View: () => import("../../onboarding/transferCards/TransferCardsV2View"),
  OnboardingCarouselView: () => import("../../onboarding/carousel/OnboardingCarouselView"),
  OnboardingCarouselViewV2: () => import("../../onboarding/carousel/OnboardingCarouselViewV2"),
  LoginView: () => import("../../login/LoginView"),
  LoginViewV2: () => import("../../login/LoginViewV2"),
  RegisterView: () => import("../../register/RegisterView"),
  RegisterViewV2: () => import("../../register/RegisterViewV2"),
  LoyaltyHomeView: () => import("../../home/first/LoyaltyHomeView"),
  LoyaltyHomeViewV2: () => import("../../home/second/LoyaltyHomeViewV2"),
  HomeHeaderConnectedView: () => import("../../home/first/HomeHeaderConnectedView"),
  QRCodeButton: () => import("../../benefits/card/QRCodeButton"),
  QRCodeButtonV2: () => import("../../benefits/card/QRCodeButtonV2"),
  BenefitDetailsView: () => import("../../benefits/details/BenefitDetailsView"),
  BenefitDetailsViewV2: () => import("../../benefits/details/BenefitDetailsViewV2"),
  BenefitsView: () => import("../../benefits/page/BenefitsView"),
  BenefitsViewV2: () => import("../../benefits/bannerPage/BenefitsViewV2"),
  BenefitListItem: () => import("../../benefits/tiles/BenefitListItem"),
  BenefitListItemV2: () => import("../../benefits/tiles/BenefitListItemV2"),
  BenefitListItemV3: () => import("../../benefits/tiles/BenefitListItemV3"),
  BenefitsHeader: () => import("../../benefits/page/BenefitsHeader"),
  BenefitsHeaderV2: () => import("../../benefits/page/BenefitsHeaderV2"),
  CoinsView: () => import("../../benefits/coins/CoinsView"),
  CoinsViewV2: () => import("../../benefits/coins/CoinsViewV2"),
  HistoryView: () => import("../../benefits/coins/HistoryView"),
  NewsListItem: () => import("../../news/NewsListItem"),
  NewsListItemV2: () => import("../../news/NewsListItemV2"),
  PaymentResultView: () => import("../../payment/result/PaymentResultView"),
  PaymentResultViewV2: () => import("../../payment/result/PaymentResultViewV2"),
  PaymentValidationView: () => import("../../payment/checkIn/PaymentValidationView"),
  PaymentValidationV2View: () => import("../../payment/checkIn/PaymentValidationV2View"),
  BasketItem: () => import("../../payment/orderCard/BasketItem"),
  BasketItemV2: () => import("../../payment/orderCard/BasketItemV2"),
  ShellStoreView: () => import("../../stores/ShellStoreView"),
  ShellOrderingView: () => import("../../ordering/ShellOrderingView"),
  ShellReorderView: () => import("../../reorder/ShellReorderView"),
  ShellSettingsView: () => import("../../settings/ShellSettingsView"),
  ShellAdvancedProfileView: () => import("../../advanced/ShellAdvancedProfileView"),
  ShellTwoFactorAuthView: () => import("../../twofactor/ShellTwoFactorAuthView"),
  PopupConnectView: () => import("../../login/connect/PopupConnectView"),
  PopupConnectV2View: () => import("../../login/connect/PopupConnectV2View"),
  PopupRewardTagView: () => import("../../benefits/popups/PopupRewardTagView"),
  PopupAdvancedProfileView: () => import("../../advanced/PopupAdvancedProfileView"),
  PopupAdvancedProfileFinishedView: () => import("../../advanced/PopupAdvancedProfileFinishedView"),
  PopupVoucherReceivedView: () => import("../../benefits/popups/PopupVoucherReceivedView"),
  PopupVoteForAppView: () => import("../../benefits/popups/PopupVoteForAppView"),
  PopupDirectionsView: () => import("../Popups/PopupDirectionsView"),
  PopupCoinsView: () => import("../../benefits/coins/PopupCoinsView"),
  PopupNewsView: () => import("../../news/PopupNewsView"),
  PopupQRCodeView: () => import("../../benefits/card/PopupQRCodeView"),
  PopupQRCodeV2View: () => import("../../benefits/card/PopupQRCodeV2View"),
  PopupScratchView: () => import("../../benefits/scratch/PopupScratchView"),
  PopupGDPROldUsersView: () => import("../Gdpr/PopupGDPROldUsersView"),
  PopupGDPROptinChangedView: () => import("../Gdpr/PopupGDPROptinChangedView"),
  PopupGDPRFeatureView: () => import("../Gdpr/PopupGDPRFeatureView"),
};

type Loader = () => Promise<Record<string, ComponentType<object>>>;

for (const [name, load] of Object.entries(loaders)) {
  const LoadedView = lazyView(async () => (await (load as unknown as Loader)())[name]);
  Object.assign(Views, {
    [name]: (props: object) => (
      <Suspense fallback={<Waiting />}>
        <LoadedView {...props} />
      </Suspense>
    ),
  });
}

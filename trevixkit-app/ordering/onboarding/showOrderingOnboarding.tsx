import type { ContentViewModel } from "framework";
import type { OrderTypes } from "platform-client";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OrderingOnboardingHelper } from "../OrderingOnboardingHelper";
import { PopupOrderingOnboardingView } from "./PopupOrderingOnboardingView";

/** Explains the order type that was picked, where the host has steps for it. Nobody waits for this. */
export async function showOrderingOnboarding(
  page: Pick<ContentViewModel, "showPopUp">,
  orderType: OrderTypes,
) {
  if (!SettingConstants.SHOW_ORDERING_ONBOARDING) return;
  if (await OrderingOnboardingHelper.hasSkipped(orderType)) return;
  if (!SettingConstants.ORDERING_ONBOARDING_STEP_BY_ORDERTYPE.has(orderType)) return;
  page.showPopUp(
    <PopupGenericView height="100%">
      <PopupOrderingOnboardingView orderType={orderType} />
    </PopupGenericView>,
  );
}

/*
 * Opens the QR scanner in a popup and acts on the scanned text. A coupon link is activated on the
 * platform, then the coupons are fetched anew and the details page opens on that coupon. An
 * ordering link leads to the orders module, and an invalid one closes the popup and shows an
 * alert. Both delays are timers, so the page may be gone when they fire.
 */
import { Application, type ContentViewModel, type HttpFailure } from "framework";
import {
  CouponConsumptionOperation,
  ErrorManagementHelper,
  ManagersConstants,
  refusalText,
} from "platform-client";
import { hearOut } from "../../Common/Helpers/hearOut";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { QRScannerView } from "../../Common/Scanner/QRScannerView";
import type { OpenedBenefitParameters } from "../details/OpenedBenefit";
import { readScannedLink } from "./scannedLink";

type Page = Pick<
  ContentViewModel,
  "isMounted" | "translate" | "showPopUp" | "closePopUp" | "navigateToModule" | "navigateToModulePage"
>;

/** An alert shown while the camera still closes goes with it. */
const ALERT_DELAY = 200;
/** The platform takes a moment to put an activated coupon on the member's list. */
const LIST_DELAY = 1000;

export function showScanUUID(page: Page) {
  page.showPopUp(
    <PopupGenericView height="100">
      <QRScannerView
        title={page.translate("benefits.activate.coupon")}
        image={ImageConstants.REVERSE_DEALS}
        showAddManually={false}
        handleQRScanned={(text) => activateCouponScanned(page, text)}
        handleCloseScan={() => {}}
      />
    </PopupGenericView>,
  );
}

function activateCouponScanned(page: Page, text: string) {
  const link = readScannedLink(text);
  if (link.to === "ordering") page.navigateToModule(ModulesConstants.MODULE_ORDERS);
  if (link.to === "invalid") refuse(page);
  // Other kinds of link end here without a message; below, the type of the link is narrowed to one
  // with an id.
  if (link.to !== "coupon") return;
  hearOut(
    page,
    "activate coupon",
    (onError, onSuccess) => new CouponConsumptionOperation().Get(link.id, onError, onSuccess),
    (failure) => refuse(page, failure),
    () => setTimeout(() => openCoupon(page, link.id), LIST_DELAY),
  );
}

/**
 * Without a failure, as for an invalid link, the text comes from the fallback key alone. The alert
 * follows even if the page has been left; just the closing needs a mounted page.
 */
function refuse(page: Page, failure?: HttpFailure) {
  if (page.isMounted) page.closePopUp();
  const text = refusalText(failure, "benefits.scan.invalid");
  setTimeout(() => ErrorManagementHelper.getErrorWithKey(text), ALERT_DELAY);
}

function openCoupon(page: Page, id: number) {
  Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY).getFreshCoupons((data) => {
    // Both the delay and the request have passed by now, and a member who has left the page must
    // not be taken to the details.
    if (!page.isMounted) return;
    // The id is compared as a number, so one that arrives as the string "12" still matches 12.
    const index = data.findIndex((coupon) => Number(coupon.id) === id);
    const coupon: OpenedBenefitParameters = { category: "coupons", data, index };
    page.navigateToModulePage(ModulesConstants.MODULE_BENEFITS, "details", true, coupon);
  });
}

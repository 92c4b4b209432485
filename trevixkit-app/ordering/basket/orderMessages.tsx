import type { ContentViewModel, HttpFailure } from "framework";
import { ErrorManagementHelper, firstError } from "platform-client";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { PopupInfoView } from "../popups/PopupInfoView";

type Page = Pick<ContentViewModel, "showPopUp" | "translate">;

/** The title is the key of a text; the message is shown as it is. */
export function showOrderMessage(page: Page, title: string, message = "") {
  page.showPopUp(
    <PopupGenericView height="35">
      <PopupInfoView title={page.translate(title)} message={message} />
    </PopupGenericView>,
  );
}

/** Under the key for missing stock the platform names what has run out. Any other refusal is the usual alert. */
export function showRefusal(page: Page, failure: HttpFailure, outOfStockKey: string, title: string) {
  const error = firstError(failure);
  if (String(error?.key).toUpperCase() === outOfStockKey) {
    showOrderMessage(page, title, error?.errors?.[0]?.message);
  } else {
    ErrorManagementHelper.getTrevixError(failure);
  }
}

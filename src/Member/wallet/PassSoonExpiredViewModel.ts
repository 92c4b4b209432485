/*
 * Answers the page's two presses: back to the previous page, or out to the ticket shop.
 */
import { openLink } from "device/links";
import { ContentViewModel } from "framework";
import { ParkSettings } from "../../Common/AppConfig";

export class PassSoonExpiredViewModel extends ContentViewModel {
  back() {
    this.navigateToPrevious();
  }

  renewPass() {
    // A link that fails to open is only logged; the page stays as it is.
    openLink(`${ParkSettings.ticketShopHost}/Home`).catch(console.warn);
  }
}

/*
 * Fetches the banners of a language on first demand, serves them from memory afterwards, and
 * narrows them to one page and the present time for display.
 */
import { Application, Manager, Managers } from "framework";
import type { OrderSources } from "../enums";
import { BannerHelper } from "../helpers/BannerHelper";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import type { Banner } from "../records/content";
import { BannerOperation } from "../services/content";

/** The guests' banners. What first came for a language is kept, whatever store it was asked for. */
export class BannerManager extends Manager {
  private readonly _bannerOperation = new BannerOperation();
  private readonly banners = new Map<string, Banner[] | undefined>();

  async getBanners(storeId: number, orderSourceId: OrderSources): Promise<Banner[] | undefined> {
    const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
    // The key is tested, not the value: a failure is stored as undefined, and a test of the value
    // would send the request again on each call.
    if (!this.banners.has(language)) {
      const filter = { _storeId: storeId, _orderSourceId: orderSourceId, _language: language };
      const answer = await this._bannerOperation.GetsAnonymous(filter, ErrorManagementHelper.getTrevixError);
      this.banners.set(language, answer);
    }
    return this.banners.get(language);
  }

  /** Those that the page shows at this time. */
  async getCurrentBanners(storeId: number, orderSourceId: OrderSources, moduleId: number, pageKey: string) {
    // A kept failure comes back as undefined and is passed on as an empty list, so the page simply
    // has no banners.
    const banners = (await this.getBanners(storeId, orderSourceId)) ?? [];
    return BannerHelper.getBannerByTime(BannerHelper.getBannersByPage(banners, moduleId, pageKey));
  }
}

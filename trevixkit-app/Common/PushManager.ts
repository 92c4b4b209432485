/*
 * Turns the payload of a push notification into an alert, a popup, a page or a refresh of data.
 * The kind of action picks the branch; kinds that open something search a loyalty list for the id,
 * once that list is loaded. Benefits open their details page directly, while a voucher is first
 * announced by a popup whose press leads there. Scans at the till refresh the data and leave the
 * page.
 */
import { showAlert } from "device/alert";
import { vibrate } from "device/haptics";
import { launchNotification, type PushPayload } from "device/push";
import { Application, Manager, Managers } from "framework";
import { ActionTypes, ManagersConstants, type NewsItem } from "platform-client";
import type { OpenedBenefitParameters } from "../benefits/details/OpenedBenefit";
import { splitIntoGames } from "../benefits/lists";
import { NewsHelper } from "./Helpers/NewsHelper";
import { openModule } from "./Helpers/openModule";
import { ModulesConstants } from "./Registries/ModulesConstants";
import { SettingConstants } from "./Registries/SettingConstants";
import "./Registries/PopupSettings";

/** Ids may come as texts. */
const findPlace = (list: { id: number }[], id: number) => list.findIndex((item) => Number(item.id) === id);

/** Does what a notification asks for. */
export class PushManager extends Manager {
  /** The notification that started the app, until somebody has taken it. */
  private launch = launchNotification();
  private readonly _popUpManager = Application.current.resolve(Managers.POPUP_MANAGER);
  private readonly _profileManager = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);

  /** Not before a notification needs it: asking for it makes it. */
  private get _loyaltyManager() {
    return Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);
  }

  /**
   * Hands out the launch notification once; later calls get undefined, so it is not acted on
   * twice.
   */
  getNotification(): PushPayload | undefined {
    const { launch } = this;
    this.launch = undefined;
    return launch;
  }

  whatToDo = ({ title, message, actionId = "", points, extra, ...payload }: PushPayload) => {
    // A missing or unreadable id becomes NaN, which equals nothing, so the search ends at -1 like
    // that of an unknown id.
    const id = Number.parseInt(actionId, 10);
    const actionType = payload.actionType as ActionTypes;
    switch (actionType) {
      case ActionTypes.SIMPLEMESSAGE:
        showAlert(title, message);
        break;
      case ActionTypes.OPENBOOSTER:
        this.openBenefit("boosters", id);
        break;
      case ActionTypes.OPENCOUPON:
        this.openBenefit("coupons", id);
        break;
      case ActionTypes.OPENREWARD:
        this.openBenefit("rewards", id);
        break;
      case ActionTypes.OPENVOUCHER:
        this.announceVoucher(id);
        break;
      case ActionTypes.OPENNEWS:
        this.openNews(id);
        break;
      case ActionTypes.RECIEVEDPOINTS:
        this.vibrate();
        this._popUpManager.closePopUp();
        // Points that are missing show as 0. The message goes along only for points marked by this
        // extra.
        this._popUpManager.showPopUp(
          SettingConstants.getPopupCoins(points ?? 0, extra === "ManualEarnedPoints" ? message : undefined),
        );
        break;
      case ActionTypes.IDSCANNED:
        this.vibrate();
        break;
      case ActionTypes.COUPONSCANNED:
        this.leaveScannedBenefit();
        break;
      case ActionTypes.REWARDSCANNED:
        this._profileManager.getFreshProfile();
        this.leaveScannedBenefit();
        break;
      // Known kinds that ask for nothing. They must stay listed, or the check in the default
      // branch no longer compiles.
      case ActionTypes.COUPONCANCELLED:
      case ActionTypes.REWARDCANCELLED:
      case ActionTypes.OPENSAVINGCARDS:
      case ActionTypes.STAMPSUPDATED:
      case ActionTypes.UNKNOWN:
        break;
      default:
        // A kind that the list above lacks does not compile. The platform may still send one that the app is too old for.
        actionType satisfies never;
    }
  };

  /** A list may come twice, as it was stored and then fresh. What follows then happens twice. */
  private openBenefit(category: "boosters" | "coupons" | "rewards", id: number) {
    // The getters are taken off the manager and called without it, so they must not rely on the
    // caller for their "this".
    const { getBoosters, getCoupons, getRewards } = this._loyaltyManager;
    const read = { boosters: getBoosters, coupons: getCoupons, rewards: getRewards }[category];
    this._loyaltyManager.whenLoaded(category, () =>
      read((data) => {
        // Searched anew in every list delivered, because the fresh one may hold the same id at
        // another place.
        const index = findPlace(data, id);
        if (index >= 0) this.openDetails({ category, data, index });
        else console.warn(`no ${category.slice(0, -1)}`);
      }),
    );
  }

  private announceVoucher(id: number) {
    this._loyaltyManager.whenLoaded("vouchers", () =>
      this._loyaltyManager.getFreshVouchers((vouchers) => {
        // Split before the search, since the details page gets the list of games and the index
        // must count in that one. A voucher with several games has several entries of the same id,
        // and the first is taken.
        const data = splitIntoGames(vouchers);
        const index = findPlace(data, id);
        if (index < 0) console.warn("no voucher");
        this._popUpManager.showPopUp(
          SettingConstants.getPopupVoucherReceived(() => {
            // The popup is shown even when the id is not found. A press then opens the first
            // entry, as -1 is raised to 0; with an empty list it does nothing.
            if (data.length) this.openDetails({ category: "vouchers", data, index: Math.max(index, 0) });
          }),
        );
      }),
    );
  }

  private openNews(id: number) {
    const show = (list: NewsItem[]) => {
      // Gets the ids of the whole list, even when the news asked for is not in it.
      NewsHelper.init(list.map((news) => news.id));
      // An unknown id gives index -1, where an array holds nothing, so the check below catches it.
      const news = list[findPlace(list, id)];
      if (!news) {
        console.warn("no news");
        return;
      }
      // Closing first also covers a list that is delivered again: its popup replaces the earlier
      // one.
      this._popUpManager.closePopUp();
      this._popUpManager.showPopUp(SettingConstants.getPopupNews(news));
    };
    this._loyaltyManager.whenLoaded("news", () => this._loyaltyManager.getNews(show));
  }

  private openDetails(benefit: OpenedBenefitParameters) {
    openModule(ModulesConstants.MODULE_BENEFITS, "/details", benefit);
  }

  /** The till has read the code on the page now shown. */
  private leaveScannedBenefit() {
    this.vibrate();
    // Asked for before leaving, so that the lists are renewed after the scan has changed them.
    this._loyaltyManager.getFreshData();
    Application.current.resolve(Managers.NAVIGATION_MANAGER).navigateToPrevious();
  }

  /**
   * Each vibration of this manager passes here, so the one setting silences them all.
   */
  private vibrate() {
    if (SettingConstants.USE_VIBRATION) vibrate(100);
  }
}

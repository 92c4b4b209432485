/*
 * Runs the app's start: it fetches the colours of the day, hides the splash, looks for an update
 * and installs it. Themes are asked for in the constructor and updates after mounting, so the two
 * can finish in either order. The update's progress goes into the state, from which the view
 * chooses between the shell, the download page and the launch picture. Separate methods check
 * whether the version is still valid and whether a payment was left open.
 */
import { showAlert } from "device/alert";
import { appInfo } from "device/appInfo";
import type { AppState } from "device/appState";
import { openLink } from "device/links";
import { hideSplash } from "device/splash";
import { findUpdate, restart, type Update } from "device/updates";
import { Application, ContentViewModel, Managers } from "framework";
import { AppValidityStatus, ManagersConstants, StorageConstants, ValidityOperation } from "platform-client";
import { DeviceHelper, FunctionConstants } from "trevixkit-app";
import { AppConfig } from "../Common/AppConfig";
import { AppConstants } from "../Common/AppConstants";
import { AppStyleManager } from "../Common/AppStyleManager";
import { colourTabs } from "../Common/AppTheme";
import { colourKit } from "../Common/colourKit";
import type { ParkTheme } from "../Services/records";
import type { AppShellState, AppShellView } from "./AppShellView";
import type { AppShellViewStyle } from "./AppShellViewStyle";
import { loadParkModules } from "./parkModules";
import { themesOfDay } from "./themesOfDay";

/** Time in which an installed update settles before the app shows again. */
const AFTER_UPDATE = 1500;

/** By then the home has what it needs. */
const AFTER_HOME = 3000;

export class AppShellViewModel extends ContentViewModel<object, AppShellState, AppShellViewStyle> {
  /**
   * The shared style object itself, not a copy: what handleGetThemes writes here is seen by others
   * that read AppStyleManager.current afterwards.
   */
  readonly styleConstants = AppStyleManager.current;
  _isCheckingForTransaction = false;
  private readonly _validityOperation = new ValidityOperation();

  constructor(view: AppShellView) {
    super(view);
    this.initialState({
      safeAreaColor: "white",
      showLoadingCodePush: false,
      percentageCodePush: 0,
      showSplash: false,
    });
    // The view hands this method on as a bare function, which would lose its this without the
    // binding.
    this.changeSafeAreaColor = this.changeSafeAreaColor.bind(this);
    themesOfDay().then((themes) => this.handleGetThemes(themes));
  }

  /** The colours of the day. A page may stand already when they come: it takes them whole. */
  handleGetThemes([theme]: ParkTheme[]) {
    const style = this.styleConstants;
    // The record's colour comes without its hash sign, so "AABBCC" becomes "#AABBCC". An empty
    // list leaves theme undefined, and the style's own yellows are used.
    const main = theme ? `#${theme.Color}` : style.COLOR_PRIMARY_YELLOW;
    style.PRIMARY_COLOR = main;
    style.GRADIANT_START_COLOR = main;
    style.GRADIANT_END_COLOR = theme ? `#${theme.SecondaryColor}` : style.COLOR_SECONDAY_YELLOW;
    if (theme) style.HOME_BOTTOM_IMAGE = theme.HomeBottomImageUrl;
    colourTabs(main);
    colourKit();
    // Nothing in the state changes; the empty call is there to draw again with the new colours.
    // Before mounting it is not needed, as the first render comes later and finds them.
    if (this.isMounted) this.setField({});
  }

  /**
   * May run more than once in a start: on mounting, again when no update is found, and again when
   * an installation ends without a restart.
   */
  initialisation() {
    hideSplash();
    FunctionConstants.BEHAVIOUR_AFTER_GET_TOKEN = hideSplash;
  }

  changeSafeAreaColor(safeAreaColor: string) {
    this.setField({ safeAreaColor });
  }

  async componentDidMount() {
    this.initialisation();
    setTimeout(loadParkModules, AFTER_HOME);
    // A failed search is logged and gives undefined, so it goes on just like a search that found
    // nothing.
    const update = await findUpdate().catch(console.warn);
    // Not awaited; installUpdate catches what goes wrong in it.
    if (update) this.installUpdate(update);
    else this.initialisation();
  }

  onBackground(state: AppState) {
    this.handleAppStateChange(state);
  }

  handleAppStateChange(_state: AppState) {}

  /**
   * Optional updates download unseen. For a mandatory one, 5 received of 20 gives 25 percent.
   */
  handleInstallCodePush({ received, total }: { received: number; total: number }, isMandatory: boolean) {
    if (!isMandatory) return;
    this.setField({ showLoadingCodePush: true, percentageCodePush: (received / total) * 100 });
  }

  /** Asks the platform whether this version of the app may still be used. */
  async checkValidity() {
    const body = {
      os: appInfo.os,
      versionNumber: DeviceHelper.getOnlyAppVersion(),
    };
    const status = await this._validityOperation.Post({}, body);
    const update = { text: this.translate("newversionavailable.update"), onPress: () => this.openStore() };
    const later = { text: this.translate("newversionavailable.later"), style: "cancel" as const };
    // The two statuses differ in the way out: here the alert has a "later" button and can be
    // dismissed, while the mandatory one below offers the update alone.
    if (status === AppValidityStatus.NEWVERSIONAVAILABLE) {
      showAlert(undefined, this.translate("newversionavailable"), [later, update], { cancelable: true });
    }
    if (status === AppValidityStatus.NEWMANDATORYVERSIONAVAILABLE) {
      const text = this.translate("newmandatoryversionavailable");
      showAlert(undefined, text, [update], { cancelable: false });
    }
  }

  /** Looks after a payment that was under way when the app was closed. */
  async checkPendingTransaction() {
    this._isCheckingForTransaction = true;
    const baskets = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
    // Without an open transaction there is nothing to do but lower the flag. A payment that came
    // through resets the transaction; otherwise its stored key is removed and the shop opens.
    if (await baskets.getCurrentTransaction()) {
      if (await baskets.waitForPayment()) {
        baskets.resetCurrentTransaction();
      } else {
        Application.current
          .resolve(Managers.STORAGE_MANAGER)
          .remove(StorageConstants.CURRENT_TRANSACTION_KEY);
        this.navigateToModule(AppConstants.Shop);
      }
    }
    this._isCheckingForTransaction = false;
  }

  private async installUpdate({ mandatory, install }: Update) {
    try {
      await install((progress) => {
        // This call ignores optional updates, but the launch picture below appears for both kinds
        // once everything is received.
        this.handleInstallCodePush(progress, mandatory);
        // The download has ended: the phone is now putting the new version in place.
        if (progress.received === progress.total) this.setField({ showSplash: true });
      });
      // An optional update waits for the next start; a mandatory one cannot.
      if (mandatory) await restart();
      else setTimeout(() => this.backToTheApp(), AFTER_UPDATE);
    } catch (failure) {
      console.warn(failure);
      this.backToTheApp();
    }
  }

  /**
   * Clears both screens, whichever was up. The percentage may stay as it is, since the next
   * progress sets it together with showLoadingCodePush.
   */
  private backToTheApp() {
    this.initialisation();
    this.setField({ showLoadingCodePush: false, showSplash: false });
  }

  private openStore() {
    openLink(appInfo.os === "iOS" ? AppConfig.iosStoreUrl : AppConfig.androidStoreUrl);
  }
}

/*
 * Carries out what is pressed on the page of further entries: some presses navigate within the
 * app, others open the park's website or a social network. For Facebook and Instagram an address
 * for the network's app and one for the web are made, and openNetwork picks between them.
 */
import { canOpenLink, openLink } from "device/links";
import { Application, ContentViewModel, Managers } from "framework";
import { ModulesConstants } from "trevixkit-app";
import { ParkSettings } from "../Common/AppConfig";
import { StorageKeys } from "../Common/StorageKeys";
import type { OthersView } from "./OthersView";
import { showWebsite } from "./showWebsite";

const { facebookPageId, facebookName, instagramName, tiktokName } = ParkSettings;

export class OthersViewModel extends ContentViewModel {
  constructor(view: OthersView) {
    super(view);
    this.initialState({});
  }

  /**
   * The type travels as the navigation parameter, from which OtherPageViewModel chooses its page.
   */
  navigateToOther(type: string) {
    this.navigate("other", true, type);
  }

  navigateToPrepare() {
    showWebsite("prepare");
  }

  navigateToJardinier() {
    showWebsite("gardeners");
  }

  /** The shop's date does not go along. */
  async navigateToSettings() {
    // Navigation starts before the storage is touched, so it doesn't wait for the two writes. The
    // date is kept in two forms, and both are cleared.
    this.navigateToModule(ModulesConstants.MODULE_SETTINGS);
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    await storage.store(StorageKeys.SELECTED_DATE, null);
    await storage.store(StorageKeys.SELECTED_DATE_STRING, null);
  }

  /**
   * The app's address takes the page's id, the website's its name, so both settings have to belong
   * to the same page.
   */
  openFacebook() {
    this.openNetwork(`fb://profile/${facebookPageId}`, `https://www.facebook.com/${facebookName}`);
  }

  openInstagram() {
    const website = `https://www.instagram.com/${instagramName}/?hl=fr`;
    this.openNetwork(`instagram://user?username=${instagramName}`, website);
  }

  openTikTok() {
    openLink(`https://www.tiktok.com/@${tiktokName}`);
  }

  /** In the network's own app where the phone has it. */
  private async openNetwork(app: string, website: string) {
    // The check is asynchronous. Where it says no, the web address opens instead.
    openLink((await canOpenLink(app)) ? app : website);
  }
}

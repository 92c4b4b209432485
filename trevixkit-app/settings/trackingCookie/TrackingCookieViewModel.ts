/*
 * Loads the visitor's tracking choices, lets them be changed and saves them. A stored guid decides
 * the path: with one, the saved values are read and `saveOptions` updates them; without one, the
 * types are read, turned into fresh rows and posted, and the answer is the guid to store. On iOS
 * the path without a guid first asks for the phone's permission. A save finishes in `end`, which
 * closes the popup or leaves the page, or in `onFailure`.
 */
import { setCollection } from "device/analytics";
import { startFacebookTracking } from "device/facebookLogin";
import { requestTracking } from "device/trackingPermission";
import { Application, ContentViewModel, type HttpFailure, Managers } from "framework";
import {
  ErrorManagementHelper,
  TrackingCookieOperation,
  type TrackingCookieType,
  type TrackingCookieValue,
} from "platform-client";
import { Platform } from "react-native";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { TrackingCookieView } from "./TrackingCookieView";

export interface TrackingCookieProps {
  isPopup: boolean;
  /** Of the popup, once the choices are saved. */
  onClose?: () => void;
}

export interface TrackingCookieState {
  trackingCookies: TrackingCookieValue[];
  /** Under which the platform keeps this phone's choices; empty as long as it has none. */
  guid: string;
  isLoading: boolean;
}

/** The storage key of the guid. It belongs to the phone, and outlives every sign-out. */
export const TRACKING_GUID = "guid";

/**
 * Compared with the `name` of a type as the platform sends it, so a type renamed there would start
 * unticked.
 */
const ACCEPTED_IN_ADVANCE = "Profiling";
const CONFIRMATION = "#4BB543";

export class TrackingCookieViewModel extends ContentViewModel<TrackingCookieProps, TrackingCookieState> {
  private readonly operation = new TrackingCookieOperation();
  private readonly storage = Application.current.resolve(Managers.STORAGE_MANAGER);

  constructor(view: TrackingCookieView) {
    super(view);
    this.initialState({ trackingCookies: [], guid: "", isLoading: false });
  }

  componentDidMount() {
    this.initialize();
  }

  async initialize() {
    // iOS is left out because there the permission comes first: `TrackingCookieTypeReceived`
    // switches collection on once it is given.
    if (Platform.OS !== "ios") await setCollection(true);
    const guid = await this.storage.fetch<string>(TRACKING_GUID);
    if (!this.isMounted) return;
    const onError = ErrorManagementHelper.getTrevixError;
    if (guid) {
      this.setField({ guid });
      this.operation.GetByGuid(guid, (values) => this.TrackingCookieValueReceived(values), onError);
    } else {
      this.operation.Get((types) => this.TrackingCookieTypeReceived(types), onError);
    }
  }

  /** A visitor who refuses the phone's own question has refused every type, and is not asked again. */
  async TrackingCookieTypeReceived(types: TrackingCookieType[] | null) {
    const isIos = Platform.OS === "ios";
    // Off iOS nothing is asked, and the answer counts as allowed.
    const isAllowed = !isIos || (await requestTracking());
    if (isAllowed) this.manageFacebookTracking();
    if (isAllowed && isIos) await setCollection(true);
    const trackingCookies = (types ?? []).map((type) => ({
      trackingCookieTypeId: type.id,
      accepted: isAllowed && type.name === ACCEPTED_IN_ADVANCE,
      trackingCookieType: type,
    }));
    // Example: type 2 is `Profiling`, type 3 has another name. If allowed, they start as true and
    // false and wait for the visitor; if refused, both are false and are saved at once. The save
    // sits in the callback because `choices` reads the rows from the state.
    if (this.isMounted) this.setField({ trackingCookies }, () => !isAllowed && this.saveOptions());
  }

  TrackingCookieValueReceived(values: TrackingCookieValue[] | null) {
    if (this.isMounted) this.setField({ trackingCookies: values ?? [] });
  }

  manageFacebookTracking() {
    if (SettingConstants.USE_FACEBOOK_EVENTS) startFacebookTracking().catch(console.warn);
  }

  textOf({ trackingCookieType }: TrackingCookieValue, text: "title" | "description") {
    const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
    const values = trackingCookieType?.[text]?.translationValues;
    // A row without its type, or without a text in the app's language, gives an empty string, not
    // another language.
    return values?.find((entry) => entry.language?.key === language)?.value ?? "";
  }

  onOptionPressed({ trackingCookieTypeId }: TrackingCookieValue) {
    // Replaces the pressed row by a changed copy and keeps the others. With 2 ticked and 3 not, a
    // press on 3 leaves both ticked.
    const trackingCookies = this.state().trackingCookies.map((row) =>
      row.trackingCookieTypeId === trackingCookieTypeId ? { ...row, accepted: !row.accepted } : row,
    );
    this.setField({ trackingCookies });
  }

  acceptAll() {
    const trackingCookies = this.state().trackingCookies.map((row) => ({ ...row, accepted: true }));
    // Posting waits for the callback, so that `choices` sees the rows with all of them ticked.
    this.setField({ isLoading: true, trackingCookies }, () => this.post());
  }

  saveOptions() {
    const { guid } = this.state();
    this.setField({ isLoading: true });
    if (guid) this.put(guid);
    else this.post();
  }

  /** A save that is under way has the same choices already. */
  saveWithoutOptions() {
    // `acceptAll` and `saveOptions` set this flag as they start; without the test, closing the
    // popup during their request would send a second one.
    if (this.state().isLoading) return;
    this.setField({ isLoading: true });
    this.post();
  }

  post() {
    return hearOut<string>(
      this,
      "save choices",
      (onError, onSuccess) => this.operation.Post(this.choices(), onSuccess, onError),
      (failure) => this.onFailure(failure),
      (guid) => this.onPostSuccess(guid),
    );
  }

  put(guid: string) {
    // The guid goes into every entry: with guid `g`, a ticked type 2 is sent as `guid` `g`,
    // `trackingCookieTypeId` 2, `accepted` true.
    const choices = this.choices().map((choice) => ({ guid, ...choice }));
    return hearOut(
      this,
      "save choices",
      (onError, onSuccess) => this.operation.Put(choices, onSuccess, onError),
      (failure) => this.onFailure(failure),
      () => this.onPutSuccess(),
    );
  }

  async onPostSuccess(guid: string) {
    // Stored before the success is reported and without a look at `isMounted`, so that the next
    // `initialize` finds the guid even if the popup has gone.
    await this.storage.store(TRACKING_GUID, guid);
    this.end("onboarding.trackingCookie.success", () =>
      this.navigateToModulePage(
        ModulesConstants.MODULE_ONBOARDING,
        SettingConstants.PATH_AFTER_COOKIES_TRACKING,
      ),
    );
  }

  onPutSuccess() {
    this.end("onboarding.trackingCookie.updated", () => this.navigateToModule(ModulesConstants.MODULE_HOME));
  }

  private onFailure(failure?: HttpFailure) {
    // Frees the buttons for another try. The error is reported even when the view has gone.
    if (this.isMounted) this.setField({ isLoading: false });
    ErrorManagementHelper.getTrevixError(failure);
  }

  private end(message: string, leavePage: () => void) {
    ErrorManagementHelper.getErrorWithKey(message, CONFIRMATION);
    // The message above appears either way. Without this test, an answer that comes late would
    // navigate away from wherever the visitor is by then.
    if (!this.isMounted) return;
    this.setField({ isLoading: false });
    if (this.props().isPopup) this.props().onClose?.();
    else leavePage();
  }

  private choices() {
    // Reduces the rows to the two members that are sent; the type with its translations stays
    // behind.
    return this.state().trackingCookies.map(({ trackingCookieTypeId, accepted }) => ({
      trackingCookieTypeId,
      accepted,
    }));
  }
}

import { setCollection } from "device/analytics";
import { Application, Manager, Managers } from "framework";
import {
  ErrorManagementHelper,
  GDPRModules,
  GDPRType,
  LegalType,
  Notifier,
  type Optin,
  OptinOperation,
} from "platform-client";
import type { ReactElement } from "react";
import { hearEach } from "../Helpers/hearOut";
import { bracedLinks, LinkTextHelper } from "../Helpers/LinkTextHelper";
import { Views } from "../Registries/Views";
import { AutoHeightPopup } from "./AutoHeightPopup";

const OPTINS = "optins";

const { CORE, CC, Loyalty } = GDPRModules;

/** The legal text that a link opens, by the module of the consent and the link's part of the key. */
const LEGAL_TEXTS: [GDPRModules, string, LegalType][] = [
  [CORE, "privacy", LegalType.CORE_PRIVACYPOLICY],
  [CORE, "tracking", LegalType.CORE_PRIVACYPOLICY],
  [CORE, "marketing", LegalType.CORE_PRIVACYPOLICY],
  [CORE, "newsletter", LegalType.CORE_PRIVACYPOLICY],
  [CC, "cgu", LegalType.CC_TERMSCONDITIONS],
  [CC, "sales", LegalType.CC_SALES],
  [CC, "privacy", LegalType.CC_PRIVACYPOLICY],
  [Loyalty, "cgu", LegalType.LOYALTY_TERMSCONDITIONS],
  [Loyalty, "privacy", LegalType.LOYALTY_PRIVACYPOLICY],
  [Loyalty, "sales", LegalType.LOYALTY_SALES],
];

/**
 * The second consent scheme: the platform says which consents apply and keeps the member's choices. Their
 * sentences hold the labels of their links between braces: "I accept the {terms of sale}".
 */
export class GDPRManagerV2 extends Manager {
  /** Stays true after a failed load, until a later one succeeds. */
  isLoadingOptins = false;

  private optins: Optin[] = [];
  private isOld = false;
  /** Counts the sign-outs: a list that was asked for before one belongs to the member who has left. */
  private clearings = 0;
  private readonly notifier = new Notifier();
  private readonly _operation = new OptinOperation();
  private readonly _languageManager = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  private readonly _translationManager = Application.current.resolve(Managers.TRANSLATION_MANAGER);

  /** Anonymous: the consents that a new account will be asked for. */
  async getFreshOptins(isAnonymous = false): Promise<void> {
    this.isLoadingOptins = true;
    const { clearings } = this;
    const method = isAnonymous ? "GetAnonymous" : "Get";
    const reply = await this._operation[method](undefined, ErrorManagementHelper.getTrevixError);
    if (reply) {
      if (clearings === this.clearings) {
        this.optins = reply.optins ?? [];
        if (!isAnonymous) this.isOld = reply.isOldUser === true;
      }
      this.isLoadingOptins = false;
      this.notifyOptins();
    }
    for (const optin of this.optins) await this.applyTracking(optin);
  }

  clearOptins() {
    this.clearings++;
    this.optins = [];
    this.isOld = false;
  }

  /**
   * A row that the platform refuses has its own message, and does not hold back the others. False after a sign-out: the
   * rest is not sent, since it would count as the next member's.
   */
  async saveOptins(optins: Optin[], areSent: boolean) {
    const isSameSession = Application.current.resolve(Managers.AUTH_MANAGER).noteSession();
    for (const optin of optins) {
      await this.saveOptin(optin, areSent);
      if (!isSameSession()) return false;
    }
    return true;
  }

  /** The choice holds on this phone also when the platform could not be told, but not for the next member. */
  async saveOptin(optin: Optin, isSent: boolean): Promise<void> {
    const isSameSession = Application.current.resolve(Managers.AUTH_MANAGER).noteSession();
    if (isSent) {
      await hearEach(
        (onError, onSuccess) => this._operation.Put(optin, onError, onSuccess),
        (failure) => ErrorManagementHelper.getTrevixError(failure),
        () => {},
      );
    }
    if (!isSameSession()) return;
    const held = this.optins.find(({ id }) => id === optin.id);
    if (held) held.isChecked = optin.isChecked;
    await this.applyTracking(optin);
  }

  /** The live records: pages tick them in place, then save them. */
  getOptins() {
    return this.optins;
  }

  /** Whether the platform wants all consents of this account confirmed again. */
  isOldUser() {
    return this.isOld;
  }

  getNewOptins() {
    return this.optins.filter(({ hasChanged }) => hasChanged);
  }

  hasNewOptins() {
    return this.getNewOptins().length > 0;
  }

  getMatches = bracedLinks;

  /** The sentence as a view. The handler gets the place of the link in the sentence, from 0. */
  getJSXOptin(optin: Optin, onLink: (index: number, optin: Optin) => void): ReactElement {
    const { language } = this._languageManager;
    const { translationKey: key } = optin;
    const sentence = (key && this._translationManager.translate(key, language)) || "";
    const links = this.getMatches(sentence);
    const labels = links.map((link) => link.slice(1, -1));
    return LinkTextHelper.transform(sentence, links, labels, (link) => onLink(links.indexOf(link), optin));
  }

  getErrorMessagesByType() {
    return "gdrp.mandatory";
  }

  /** The last parts of the key name the legal texts, one for each link. */
  getLegalType({ moduleId, translationKey, legalTextIds }: Optin, linkIndex: number): LegalType | undefined {
    const fromEnd = (legalTextIds?.length ?? 0) - linkIndex;
    if (fromEnd < 1) return undefined;
    const name = translationKey?.toLowerCase().split(".").at(-fromEnd);
    const entry = LEGAL_TEXTS.find(([module, part]) => module === moduleId && part === name);
    return entry ? entry[2] : LegalType.CORE_TERMSCONDITIONS;
  }

  getGDPRType({ moduleId, translationKey }: Optin): GDPRType | undefined {
    if (moduleId === Loyalty) return GDPRType.LOYALTY;
    if (moduleId === CC) return GDPRType.CC;
    if (moduleId !== CORE) return undefined;
    const key = translationKey?.toLowerCase() ?? "";
    if (key.includes("marketing")) return GDPRType.MARKETING;
    return key.includes("tracking") ? GDPRType.TRACKING : undefined;
  }

  showNewOptinsPopup() {
    show(
      <AutoHeightPopup isClosable={false}>
        <Views.PopupGDPROptinChangedView />
      </AutoHeightPopup>,
    );
  }

  showOldUserPopup() {
    show(
      <AutoHeightPopup isClosable={false}>
        <Views.PopupGDPROldUsersView />
      </AutoHeightPopup>,
    );
  }

  /** Asks for the consent that a module of the platform needs. */
  showFeaturePopup(module: GDPRModules) {
    const optin = this.optins.find(({ moduleId }) => moduleId === module);
    if (!optin) return;
    show(
      <AutoHeightPopup>
        <Views.PopupGDPRFeatureView optins={[optin]} />
      </AutoHeightPopup>,
    );
  }

  setListener(listener: () => void) {
    this.notifier.add(OPTINS, listener);
  }

  /** Removes the listeners of every page. */
  removeLoadingListener() {
    this.notifier.removeAll(OPTINS);
  }

  notifyOptins() {
    this.notifier.emit(OPTINS);
  }

  private async applyTracking(optin: Optin) {
    if (this.getGDPRType(optin) === GDPRType.TRACKING) await setCollection(optin.isChecked);
  }
}

function show(popup: ReactElement) {
  Application.current.resolve(Managers.POPUP_MANAGER).showPopUp(popup);
}

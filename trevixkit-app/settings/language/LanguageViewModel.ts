import { Application, ContentViewModel, Managers } from "framework";
import { GuestHelper, ignore, ManagersConstants, StorageConstants, UserOperation } from "platform-client";
import type { LanguageView } from "./LanguageView";

export interface LanguageState {
  languages: string[];
  isLoading: boolean;
  selectedLanguage: string;
}

export class LanguageViewModel extends ContentViewModel<object, LanguageState> {
  private readonly languages = Application.current.resolve(Managers.LANGUAGE_MANAGER);

  constructor(view: LanguageView) {
    super(view);
    const { acceptedLanguages, language } = this.languages;
    this.initialState({ languages: acceptedLanguages, isLoading: false, selectedLanguage: language });
  }

  componentDidMount() {
    this.setOnBackAndroidPressed(this.handleBackButton);
  }

  componentWillUnmount() {
    this.removeBackHandler(this.handleBackButton);
  }

  /** Waits for nothing: the texts of the app are on the phone. */
  changeLanguage(code: string) {
    const { current } = Application;
    this.setField({ isLoading: true });
    this.languages.setLanguage(code);
    current.resolve(Managers.STORAGE_MANAGER).store(StorageConstants.CURRENT_LANGUAGE_KEY, code);
    this.refreshLists(code).catch((error) => console.log("Error", error));
    this.backAfterChange(code);
  }

  navigateToBack() {
    this.navigate("settings", false);
  }

  /** Passes this page twice: the change has opened it again, under the new language. */
  backAfterChange(code: string) {
    this.setField({ selectedLanguage: code, isLoading: false });
    this.navigateToPrevious(2);
  }

  /** The press goes on to the app, which takes one step back. */
  private handleBackButton = () => {
    this.navigateToBack();
    return false;
  };

  /** The platform answers a member's lists in the language of the account: it must have heard of the change. */
  private async refreshLists(code: string) {
    const { current } = Application;
    current.resolve(ManagersConstants.APP_MANAGER).getFreshData([]);
    if (!GuestHelper.getGuest()) await this.tellPlatform(code);
    current.resolve(ManagersConstants.MANAGERS_LOYALTY).getFreshData();
    current.resolve(ManagersConstants.MANAGERS_MO).getFreshData([]);
  }

  private async tellPlatform(code: string) {
    // The profile page sends the cached member back whole, with this language.
    const { _user: user } = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
    if (user) user.language = code;
    try {
      await new UserOperation().changeLanguage(code, ignore);
    } catch (error) {
      console.log("Error while changing language:", error);
    }
  }
}

import { Application, ContentViewModel, Managers } from "framework";
import { GuestHelper, ManagersConstants, StorageConstants } from "platform-client";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { SelectLanguageView } from "./SelectLanguageView";

export interface SelectLanguageState {
  languages: string[];
  selectedLanguage: string;
  isLoading: boolean;
}

/** For the platform's texts in the new language to arrive. */
const SETTLING = 2000;

export class SelectLanguageViewModel extends ContentViewModel<object, SelectLanguageState> {
  private readonly languages = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  private timer?: ReturnType<typeof setTimeout>;

  constructor(view: SelectLanguageView) {
    super(view);
    this.initialState({
      languages: this.languages.acceptedLanguages,
      selectedLanguage: "",
      isLoading: false,
    });
  }

  componentWillUnmount() {
    clearTimeout(this.timer);
  }

  changeLanguage(code: string) {
    const { current } = Application;
    this.setField({ isLoading: true });
    GuestHelper.setGuest(true);
    this.languages.setLanguage(code);
    current.resolve(Managers.STORAGE_MANAGER).store(StorageConstants.CURRENT_LANGUAGE_KEY, code);
    current.resolve(ManagersConstants.APP_MANAGER).getFreshData([]);
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.setField({ selectedLanguage: code, isLoading: false }), SETTLING);
  }

  continue() {
    this.navigateToModulePage(
      ModulesConstants.MODULE_ONBOARDING,
      SettingConstants.PATH_AFTER_LANGUAGE_CHOICE,
    );
  }
}

import { root } from "./current";
import { Manager } from "./Manager";
import { Managers } from "./Managers";

/** Every path begins with a language code of this length between two slashes: "/fr-BE". */
const PREFIX_LENGTH = 6;

/** The current language. Since it stands in every path, a change navigates to the same page again. */
export class LanguageManager extends Manager {
  isBusy = false;

  constructor(
    public language: string,
    public acceptedLanguages: string[],
  ) {
    super();
  }

  setLanguage(language: string) {
    if (language === this.language || this.isBusy) return;
    this.isBusy = true;
    this.language = language;
    this.changeLanguage();
  }

  /** Takes the language from the path now shown, if the app speaks it. */
  checkLanguage() {
    const parts = root.current.resolve(Managers.NAVIGATION_MANAGER).route.split("/");
    const isAccepted = parts.length > 2 && this.acceptedLanguages.includes(parts[1]);
    this.setLanguage(isAccepted ? parts[1] : this.language);
  }

  changeLanguage() {
    const navigation = root.current.resolve(Managers.NAVIGATION_MANAGER);
    navigation.navigate(navigation.route.slice(PREFIX_LENGTH));
    this.isBusy = false;
  }
}

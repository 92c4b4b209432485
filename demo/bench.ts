import { offer } from "device/bench";
import { Application, Managers } from "framework";

/** What the bench can tell and do of the app itself, whichever root has started. */
export function offerApp() {
  offer({
    get route() {
      return Application.current.resolve(Managers.NAVIGATION_MANAGER).route;
    },
    setLanguage: (code) => Application.current.resolve(Managers.LANGUAGE_MANAGER).setLanguage(code),
  });
}

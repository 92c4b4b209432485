import { type OnboardingPage, OnboardingPageConstants } from "./OnboardingPageConstants";

/** The pages of the first welcome, set once at the start. */
export class OnboardingPages {
  static listpages: OnboardingPage[] = [];

  /** A place for which the host brings no page takes the default one. */
  static init(count: number, pages: OnboardingPage[] = []) {
    OnboardingPages.listpages = Array.from(
      { length: count },
      (_, index) => pages[index] ?? OnboardingPageConstants.PAGE,
    );
  }

  static getPages() {
    return OnboardingPages.listpages;
  }
}

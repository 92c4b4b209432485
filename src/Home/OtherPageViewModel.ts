/*
 * Decides which page is shown and fetches it. The constructor turns the navigation parameter into
 * a known type, mounting asks the service for the pages, and the callback keeps the one of that
 * type. The titles serve twice, as translation keys and as the list of known types.
 */
import { ContentViewModel } from "framework";
import { OtherPagesService } from "../Services/content";
import type { OtherPage } from "../Services/records";
import type { OtherPageState, OtherPageView } from "./OtherPageView";
import { showWebPage, showWebsite } from "./showWebsite";

/** Keys of the titles. */
const titles: Record<string, string> = { SCHEDULES: "opening", FONDATION: "fondation", INFOS: "infos" };

export class OtherPageViewModel extends ContentViewModel<object, OtherPageState> {
  private readonly service = new OtherPagesService();

  constructor(view: OtherPageView) {
    super(view);
    const type = this.parameters<string>() ?? "FONDATION";
    // No parameter at all means FONDATION, an unknown one INFOS, so that a title can be found for
    // the type.
    this.initialState({ type: type in titles ? type : "INFOS" });
  }

  componentDidMount() {
    this.service.get((pages) => this.handleGetContent(pages));
  }

  handleGetContent(pages: OtherPage[]) {
    // The first match counts. Without one the page stays undefined, and the view shows neither
    // picture, title nor text.
    this.setField({ page: pages.find(({ Type }) => Type === this.state().type) });
  }

  title() {
    return titles[this.state().type];
  }

  handlePress(action: string) {
    // The other actions become part of a translation key, INFOS giving infos.INFOS.url, so the
    // address can differ by language.
    if (action === "FONDATION") showWebsite("foundation");
    else showWebPage(this.translate(`infos.${action}.url`));
  }
}

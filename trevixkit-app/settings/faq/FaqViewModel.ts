import { Application, ContentViewModel } from "framework";
import { type FaqEntry, ManagersConstants } from "platform-client";
import type { FaqView } from "./FaqView";

export interface FaqState {
  faqs: FaqEntry[];
  /** The place of the open question, if there is one. */
  sections: number[];
  isLoading: boolean;
  /** The platform has not told them, and the phone has none from before. */
  hasFailed?: boolean;
}

export class FaqViewModel extends ContentViewModel<object, FaqState> {
  private readonly manager = Application.current.resolve(ManagersConstants.APP_MANAGER);

  constructor(view: FaqView) {
    super(view);
    this.initialState({ faqs: [], sections: [], isLoading: true });
  }

  componentDidMount() {
    this.manager.whenLoaded("faq", () =>
      this.manager.getFAQ(
        (faqs) => this.handleGetsFaq(faqs),
        () => this.handleNoAnswer(),
      ),
    );
  }

  handleGetsFaq(faqs: FaqEntry[]) {
    if (this.isMounted) this.setField({ faqs, isLoading: false });
  }

  handleNoAnswer() {
    if (this.isMounted) this.setField({ isLoading: false, hasFailed: this.state().isLoading });
  }

  /** The question that was opened last closes the one before. */
  handleAccordion(sections: number[]) {
    this.setField({ sections: sections.slice(-1) });
  }
}

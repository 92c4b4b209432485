import { ContentViewModel } from "framework";
import type { WebPageView } from "./WebPageView";

export interface WebPageState {
  url: string;
  /** Key of a text, or the text itself when `isTitleTranslation` is false. */
  title: string;
  isTitleTranslation: boolean;
}

export class WebPageViewModel extends ContentViewModel<object, WebPageState> {
  constructor(view: WebPageView) {
    super(view);
    const {
      url = "",
      title = "",
      isTitleTranslation = true,
    } = this.parameters<Partial<WebPageState>>() ?? {};
    this.initialState({ url, title, isTitleTranslation });
  }
}

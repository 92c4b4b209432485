import { type ContentView, ContentViewModel } from "framework";

/** For views that keep nothing and do nothing by themselves. */
export class PlainViewModel<Props = object> extends ContentViewModel<Props> {
  constructor(view: ContentView<Props>) {
    super(view);
    this.initialState({});
  }
}

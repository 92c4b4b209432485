import { ContentViewModel } from "framework";
import type { ManualCodeEntryProps, ManualCodeEntryView } from "./ManualCodeEntryView";

const LONGEST_CODE = 6;

export class ManualCodeEntryViewModel extends ContentViewModel<ManualCodeEntryProps, { value: string }> {
  constructor(view: ManualCodeEntryView) {
    super(view);
    this.initialState({ value: "" });
  }

  /** A longer text is refused whole: the start of a pasted one would be somebody else's code. */
  valueChanged(value: string) {
    if (value.length <= LONGEST_CODE) this.setField({ value });
  }

  onPressAdd() {
    this.props().onPressConfirm(this.state().value);
  }
}

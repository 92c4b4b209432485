/*
 * Keeps the checked items of a check-box list as places in that list. A tap changes the state
 * first and then tells the owner; an owner that passes checkedIds has the last word, because the
 * state is set back to them after an update.
 */
import { ContentViewModel } from "framework";
import type { CheckBoxListProps, CheckBoxListView } from "./CheckBoxListView";

export class CheckBoxListViewModel extends ContentViewModel<CheckBoxListProps, { ids: number[] }> {
  constructor(view: CheckBoxListView) {
    super(view);
    this.initialState({ ids: this.props().checkedIds ?? [] });
  }

  /**
   * Without checkedIds the list keeps its own state. The comparison stops an endless round of
   * updates, and it minds the order: [1, 2] and [2, 1] differ.
   */
  componentDidUpdate() {
    const { checkedIds } = this.props();
    const { ids } = this.state();
    if (!checkedIds) return;
    const isSame = checkedIds.length === ids.length && checkedIds.every((id, index) => id === ids[index]);
    if (!isSame) this.setField({ ids: checkedIds });
  }

  onCheck(id: number) {
    if (this.IdInState(id)) this.removeId(id);
    else this.addId(id);
  }

  IdInState(id: number) {
    return this.state().ids.includes(id);
  }

  /**
   * Does not look for duplicates; onCheck asks IdInState first.
   */
  addId(id: number) {
    this.take([...this.state().ids, id]);
  }

  /**
   * Takes out the first match alone: removing 2 from [2, 5, 2] leaves [5, 2].
   */
  removeId(id: number) {
    const { ids } = this.state();
    const first = ids.indexOf(id);
    this.take(ids.filter((_, index) => index !== first));
  }

  OnClickedValue(ids = this.state().ids) {
    this.props().OnClickedValue(ids);
  }

  /** The owner hears of the list this tap made: by then the state may follow the owner's again. */
  private take(ids: number[]) {
    this.setField({ ids }, () => this.OnClickedValue(ids));
  }
}

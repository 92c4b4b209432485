/*
 * Draws a list in which at most one item is selected, using the check-box list's rows with round
 * marks. A tap stores the item's place in the state, the change draws the list again, and the
 * drawing itself tells the owner the selection. The owner cannot set the selection through the
 * props; it starts with none.
 */
import { ContentView, ContentViewModel } from "framework";
import type { ReactNode } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { type BoxStyles, CheckRow } from "./CheckBoxListView";
import { CheckBoxListViewStyle } from "./CheckBoxListViewStyle";

interface RadioButtonListProps extends BoxStyles {
  data?: ReactNode[];
  isText?: boolean;
  /** Told at every drawing, with -1 while nothing is selected: it must not make the list draw again. */
  OnClickedValue: (id: number) => void;
}

export class RadioButtonListView extends ContentView<
  RadioButtonListProps,
  { id: number },
  RadioButtonListViewModel,
  RadioButtonListViewStyle
> {
  constructor(props: RadioButtonListProps) {
    super(props);
    this.bind(new RadioButtonListViewModel(this), new RadioButtonListViewStyle(this));
  }

  render() {
    const { data = [], isText, style } = this.props;
    const rows = data.map((item, index) => (
      <CheckRow
        // biome-ignore lint/suspicious/noArrayIndexKey: the place in the list identifies an item
        key={index}
        role="radio"
        styles={this.style}
        overrides={this.props}
        isChecked={this.binding.CurrentState() === index}
        onPress={() => this.binding.onCheck(index)}
      >
        {isText ? <Text>{item}</Text> : item}
      </CheckRow>
    ));
    // Runs during drawing, so the owner also hears the unchanged selection whenever its own update
    // redraws the list.
    this.binding.OnClickedValue();
    return (
      <View role="radiogroup" style={style ?? this.style.shell}>
        {rows}
      </View>
    );
  }
}

class RadioButtonListViewModel extends ContentViewModel<RadioButtonListProps, { id: number }> {
  constructor(view: RadioButtonListView) {
    super(view);
    // No item has the place -1, so no row is checked at first.
    this.initialState({ id: -1 });
  }

  onCheck(id: number) {
    // A second tap on a selected item is ignored, except on the first one: place 0 is stored
    // again.
    if (id === 0 || id !== this.CurrentState()) this.setField({ id });
  }

  CurrentState() {
    return this.state().id;
  }

  OnClickedValue() {
    this.props().OnClickedValue(this.CurrentState());
  }
}

/** The check-box list's look with round marks. */
class RadioButtonListViewStyle extends CheckBoxListViewStyle {
  /**
   * The inherited fields are already set here, so each line copies the parent's style and changes
   * the corners. The checked styles copy the parent's checked ones, not the new plain ones, and so
   * must repeat the radius. Half of the width 20 makes a circle.
   */
  container: ViewStyle = { ...this.container, borderRadius: 10 };
  containerChecked: ViewStyle = { ...this.containerChecked, borderRadius: 10 };
  content: ViewStyle = { ...this.content, borderRadius: 10 };
  contentChecked: ViewStyle = { ...this.contentChecked, borderRadius: 10 };
  /**
   * Replaces the inherited style whole, leaving out its vertical centring.
   */
  item: ViewStyle = { flexShrink: 1, marginLeft: 5 };
}

/*
 * Draws a check box with its label in a bordered pill. It keeps no state: the owner passes in
 * whether all are ticked, and a press goes straight back to the owner, which passes the new value
 * at the next render.
 */
import { ContentView, ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { View } from "react-native";
import { CheckBoxListView, TranslationView } from "velmora-ui";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

interface SelectAllCheckProps {
  isChecked: boolean;
  /** The owner decides what a press does. */
  handlePress: () => void;
}

/** Ticks or clears every consent of a list. */
export class SelectAllCheck extends ContentView<
  SelectAllCheckProps,
  object,
  PlainViewModel<SelectAllCheckProps>,
  SelectAllCheckStyle
> {
  constructor(props: SelectAllCheckProps) {
    super(props);
    this.bind(new PlainViewModel(this), new SelectAllCheckStyle(this));
  }

  render() {
    const { isChecked, handlePress } = this.props;
    // The label names what a press will do, not how things stand: a ticked box offers to deselect
    // all.
    const text = isChecked ? "deselectall" : "selectall";
    const label = (
      <TranslationView key="label" style={this.style.text}>
        {`onboarding.optins.register.${text}`}
      </TranslationView>
    );
    // The list has one entry, so `[0]` ticks it. The ids that a press reports are dropped, as the
    // owner works out the new state itself.
    return (
      <View style={this.style.pill}>
        <CheckBoxListView
          data={[label]}
          checkedIds={isChecked ? [0] : []}
          color={ColorConstants.COLOR_SWITCH_TEXT_ACTIVE}
          OnClickedValue={() => handlePress()}
        />
      </View>
    );
  }
}

class SelectAllCheckStyle extends ContentViewStyle {
  /**
   * As wide as its content rather than the page. The right side has 15 in place of 7.5, to give
   * the text more room at its end.
   */
  pill: ViewStyle = {
    alignSelf: "flex-start",
    padding: 7.5,
    paddingRight: 15,
    borderWidth: 1,
    borderColor: ColorConstants.SELECTALL_COLOR_BUTTON_BORDER,
    borderRadius: 8,
    backgroundColor: ColorConstants.SELECTALL_COLOR_BUTTON,
  };
  text: TextStyle = {
    color: ColorConstants.SELECTALL_COLOR_BUTTON_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 16,
  };
}

/*
 * Lays out one radio label per key and reports to the owner which key is chosen after a press. A
 * press runs from the item through the view model to the owner's changeLabel; the highlight moves
 * once the owner passes a new selectedLabel back.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { TagSwitchItem } from "./TagSwitchItem";

/**
 * The labels have to differ from one another, since each also serves as the React key of its item.
 */
interface TagSwitchProps {
  /** Keys of the tags' texts. */
  allLabels?: string[];
  /**
   * Compared with the keys, not with their translations. A key that is not in the list leaves no
   * tag chosen.
   */
  selectedLabel?: string;
  /** Gets nothing when the choice is taken back. */
  changeLabel: (label?: string) => void;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** Tags of which one can be chosen, or none. The owner keeps the choice. */
export class TagSwitch extends ContentView<TagSwitchProps, object, TagSwitchViewModel, TagSwitchStyle> {
  constructor(props: TagSwitchProps) {
    super(props);
    this.bind(new TagSwitchViewModel(this), new TagSwitchStyle(this));
  }

  render() {
    const { allLabels, selectedLabel, style, styleText } = this.props;
    // A missing list draws nothing, while an empty one still draws an empty group.
    if (!allLabels) return null;
    return (
      <View role="radiogroup" style={this.style.row}>
        {allLabels.map((label, index) => (
          <TagSwitchItem
            key={label}
            title={this.binding.translate(label)}
            active={label === selectedLabel}
            shouldRadiusLeft={index === 0}
            shouldRadiusRight={index === allLabels.length - 1}
            style={style}
            styleText={styleText}
            handleOnPress={() => this.binding.changeLabel(label)}
          />
        ))}
      </View>
    );
  }
}

class TagSwitchViewModel extends ContentViewModel<TagSwitchProps> {
  constructor(view: TagSwitch) {
    super(view);
    this.initialState({});
  }

  changeLabel(label: string) {
    const { selectedLabel, changeLabel } = this.props();
    // With "food" chosen, a press on "food" reports undefined and a press on "gift" reports
    // "gift".
    changeLabel(label === selectedLabel ? undefined : label);
  }
}

class TagSwitchStyle extends ContentViewStyle {
  row: ViewStyle = { flexDirection: "row", flexWrap: "wrap" };
}

/*
 * Draws labels as a radio group and tells the owner when a label other than the selected one is
 * pressed. The choice lives with the owner: a press runs through the view model to the changeLabel
 * prop, and the highlight moves once a new selectedLabel comes back. The view model cuts the list
 * into groups, which the style either joins or dissolves into one spread row.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { RenderConstants } from "../Registries/RenderConstants";
import { TagSwitchItem } from "../Widgets/TagSwitchItem";

export interface SwitchLabel {
  /** What is chosen and reported. */
  label: string;
  /** Already translated; the label itself when absent. */
  title?: string | null;
  /** Address of a picture. */
  image?: string;
}

interface SwitchBarProps {
  allLabels?: SwitchLabel[];
  selectedLabel?: string | null;
  changeLabel: (label: string) => void;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** Joined labels that follow each other. The next ones form a bar of their own. */
const GROUP = 3;

/** Labels of which one is chosen. Once there is a choice it can be changed, not taken back. */
export class SwitchBar extends ContentView<SwitchBarProps, object, SwitchBarViewModel, SwitchBarStyle> {
  constructor(props: SwitchBarProps) {
    super(props);
    this.bind(new SwitchBarViewModel(this), new SwitchBarStyle(this));
  }

  render() {
    return (
      <View role="radiogroup" style={this.style.bar}>
        {this.binding.getSwitchItems()}
      </View>
    );
  }
}

class SwitchBarViewModel extends ContentViewModel<SwitchBarProps, object, SwitchBarStyle> {
  constructor(view: SwitchBar) {
    super(view);
    this.initialState({});
  }

  getSwitchItems() {
    const { allLabels = [] } = this.props();
    // Seven labels give starts at 0, 3 and 6, and the last slice holds one label because slice
    // stops at the end of the list. Labels serve as keys, so they must be unique.
    const starts = allLabels.filter((_, index) => index % GROUP === 0);
    return starts.map(({ label }, group) => (
      <View key={label} style={this.style().group}>
        {allLabels.slice(group * GROUP, (group + 1) * GROUP).map(this.item)}
      </View>
    ));
  }

  changeLabel(label: string) {
    if (label !== this.props().selectedLabel) this.props().changeLabel(label);
  }

  /**
   * An arrow property keeps its this when map receives it bare. The third argument is the slice,
   * not the whole list, so the rounding falls on the ends of a group; a lone label is rounded on
   * both sides.
   */
  private item = ({ label, title, image }: SwitchLabel, index: number, group: SwitchLabel[]) => {
    const { selectedLabel, style, styleText } = this.props();
    return (
      <TagSwitchItem
        key={label}
        title={title ?? label}
        image={image || undefined}
        active={label === selectedLabel}
        shouldRadiusLeft={index === 0}
        shouldRadiusRight={index === group.length - 1}
        style={style}
        styleText={styleText}
        handleOnPress={() => this.changeLabel(label)}
      />
    );
  };
}

/**
 * With display contents a group has no box of its own, and the bar lays out the items directly.
 */
const SPREAD = { bar: "space-around", group: { display: "contents" } } as const;
const JOINED = { bar: "flex-start", group: { flexDirection: "row", flexWrap: "wrap" } } as const;

class SwitchBarStyle extends ContentViewStyle {
  /**
   * Must stay above bar and group: field initialisers run in order, and both read it.
   */
  private readonly look = RenderConstants.SWITCH_STYLE === "SPACE" ? SPREAD : JOINED;
  bar: ViewStyle = { flexDirection: "row", flexWrap: "wrap", gap: 7, justifyContent: this.look.bar };
  group: ViewStyle = this.look.group;
}

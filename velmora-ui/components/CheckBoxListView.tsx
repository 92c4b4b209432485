import { ContentView } from "framework";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { CheckBoxListViewModel } from "./CheckBoxListViewModel";
import { CheckBoxListViewStyle } from "./CheckBoxListViewStyle";

export interface BoxStyles {
  /** Replaces the outer style. */
  style?: StyleProp<ViewStyle>;
  container?: StyleProp<ViewStyle>;
  containerChecked?: StyleProp<ViewStyle>;
  content?: StyleProp<ViewStyle>;
  contentChecked?: StyleProp<ViewStyle>;
  /** Border of a checked box and fill of its mark. */
  color?: string;
}

export interface CheckBoxListProps extends BoxStyles {
  data?: ReactNode[];
  isText?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** The checked items as the owner sees them; the list follows them after every update. */
  checkedIds?: number[];
  OnClickedValue: (ids: number[]) => void;
  isDisable?: boolean;
}

export class CheckBoxListView extends ContentView<
  CheckBoxListProps,
  { ids: number[] },
  CheckBoxListViewModel,
  CheckBoxListViewStyle
> {
  constructor(props: CheckBoxListProps) {
    super(props);
    this.bind(new CheckBoxListViewModel(this), new CheckBoxListViewStyle(this));
  }

  render() {
    const { data = [], isText, textStyle, isDisable, style } = this.props;
    return (
      <View style={[style ?? this.style.shell, { opacity: isDisable ? 0.5 : 1 }]}>
        {data.map((item, index) => (
          <CheckRow
            // The place in the list is what identifies an item, to the owner too.
            // biome-ignore lint/suspicious/noArrayIndexKey: see above
            key={index}
            role="checkbox"
            styles={this.style}
            overrides={this.props}
            isChecked={this.binding.IdInState(index)}
            isDisabled={isDisable}
            onPress={() => this.binding.onCheck(index)}
          >
            {isText ? <Text style={textStyle}>{item}</Text> : item}
          </CheckRow>
        ))}
      </View>
    );
  }
}

interface CheckRowProps {
  role: "checkbox" | "radio";
  styles: CheckBoxListViewStyle;
  overrides: BoxStyles;
  isChecked: boolean;
  isDisabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** One item of a check-box or radio list: the box with its mark, then the label. */
export function CheckRow({
  role,
  styles,
  overrides,
  isChecked,
  isDisabled,
  onPress,
  children,
}: CheckRowProps) {
  const { color } = overrides;
  const box = isChecked
    ? (overrides.containerChecked ?? [styles.containerChecked, color && { borderColor: color }])
    : (overrides.container ?? styles.container);
  const mark = isChecked
    ? (overrides.contentChecked ?? [styles.contentChecked, color && { backgroundColor: color }])
    : (overrides.content ?? styles.content);
  return (
    <Pressable role={role} aria-checked={isChecked} disabled={isDisabled} onPress={onPress}>
      <View style={styles.containerItem}>
        <View style={box as StyleProp<ViewStyle>}>
          <View style={mark as StyleProp<ViewStyle>} />
        </View>
        <View style={styles.item}>{children}</View>
      </View>
    </Pressable>
  );
}

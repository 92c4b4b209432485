/*
 * Draws an introduction and below it a list whose lines pair `description` with `title` by index.
 * The descriptions set the number of lines: a missing title shows a placeholder and a surplus one
 * is ignored. Styles come from ULListViewStyle unless a prop of the same name is given, which then
 * replaces the default whole.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";

/**
 * Derived from the fields of the style class, so a new field there becomes an optional prop here.
 */
type ListStyles = { [Entry in keyof Omit<ULListViewStyle, "_view">]?: StyleProp<ViewStyle & TextStyle> };

/**
 * `description` is left out because that name holds the texts; the box around the introduction
 * therefore keeps its own style.
 */
interface ULListProps extends Omit<ListStyles, "description"> {
  descriptionBeforeList?: string;
  /** One line for each entry. */
  description: string[];
  title?: string[];
  bullets?: string;
}

/** An introduction, then a line for each entry: bullet, bold title, description. */
export class ULListView extends ContentView<ULListProps, object, ContentViewModel, ULListViewStyle> {
  constructor(props: ULListProps) {
    super(props);
    this.bind(new ContentViewModel(this), new ULListViewStyle(this));
  }

  render() {
    const { descriptionBeforeList, description, title = [], bullets = "•" } = this.props;
    const { style, props } = this;
    return (
      <View style={props.container ?? style.container}>
        <View style={style.description}>
          <Text style={props.descriptionText ?? style.descriptionText}>{descriptionBeforeList}</Text>
        </View>
        <View style={props.containerUL ?? style.containerUL}>
          {description.map((text, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: titles and texts belong together by their place
            <View key={index} style={props.line ?? style.line}>
              <Text style={props.bullet ?? style.bullet}>{bullets}</Text>
              <Text style={props.header ?? style.header}>{title[index] ?? "[ERROR NO TITLE]"}</Text>
              <Text style={props.text ?? style.text}>{text}</Text>
            </View>
          ))}
        </View>
      </View>
    );
  }
}

class ULListViewStyle extends ContentViewStyle {
  container: ViewStyle = { flexDirection: "column" };
  description: ViewStyle = { marginBottom: 8 };
  descriptionText: TextStyle = {};
  containerUL: ViewStyle = { flexDirection: "column" };
  /**
   * An override of `line` has to repeat `flexDirection`, or bullet, title and text stand below
   * each other.
   */
  line: ViewStyle = { flexDirection: "row", marginBottom: 4 };
  bullet: TextStyle = { marginRight: 6 };
  header: TextStyle = { fontWeight: "bold", marginRight: 6 };
  text: TextStyle = { flex: 1 };
}

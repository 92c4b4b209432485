/*
 * Draws a separator in one of two layouts, picked by a constant for the whole kit. With "center"
 * the line is drawn first and the word over it; with any other value the word comes first and the
 * line follows below. The order of drawing matters, since the word's ground has to cover the line.
 */
import { ContentView, ContentViewStyle } from "framework";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { RenderConstants } from "../Registries/RenderConstants";

interface OrSeparatorProps {
  /**
   * A translation key, shown in capitals.
   */
  translation: string;
  /**
   * Comes last in the list, so it wins over the block's own margins and growth.
   */
  style?: StyleProp<ViewStyle>;
}

/** A line between two ways to go on, with the word that joins them on it or above it. */
export class OrSeparator extends ContentView<
  OrSeparatorProps,
  object,
  PlainViewModel<OrSeparatorProps>,
  OrSeparatorStyle
> {
  constructor(props: OrSeparatorProps) {
    super(props);
    this.bind(new PlainViewModel(this), new OrSeparatorStyle(this));
  }

  render() {
    const { style } = this;
    const isOnLine = RenderConstants.OR_SEPARATION_POSITION === "center";
    const line = <View style={[style.line, isOnLine && style.lineBehindWord]} />;
    return (
      <View style={[style.block, !isOnLine && style.blockWithWordAbove, this.props.style]}>
        {isOnLine && line}
        <View style={[style.word, isOnLine && style.wordOnLine]}>
          <TranslationView style={style.text} upperCase>
            {this.props.translation}
          </TranslationView>
        </View>
        {!isOnLine && line}
      </View>
    );
  }
}

class OrSeparatorStyle extends ContentViewStyle {
  /** Grows in a page with room to spare, and keeps the height of the word in any other. */
  block: ViewStyle = { width: "100%", flexGrow: 0.2, alignItems: "center", justifyContent: "center" };
  blockWithWordAbove: ViewStyle = { marginVertical: 10 };
  line: ViewStyle = { width: "100%", height: 1, borderWidth: 1, borderColor: ColorConstants.OR_LINE };
  /**
   * Out of the flow, the line takes no height and the block centres it at the middle of the word.
   */
  lineBehindWord: ViewStyle = { position: "absolute" };
  word: ViewStyle = { paddingVertical: 10, backgroundColor: ColorConstants.BG_OR_SEPARATION };
  /**
   * Leaves a gap of 10 between the word and the line on either side.
   */
  wordOnLine: ViewStyle = { paddingHorizontal: 10 };
  text: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 10,
  };
}

/*
 * Lays out a text and a pressable link in one centred row that wraps when it gets too narrow. Both
 * texts go through TranslationView, and a press on the link calls the owner's onPress. The
 * component keeps no state, so a plain view model is enough for the binding.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

interface TextWithLinkProps {
  translation: string;
  translationTouchable: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  styleTextTouchable?: StyleProp<TextStyle>;
}

/** A sentence, then the link that it leads to. */
export class TextWithLink extends ContentView<
  TextWithLinkProps,
  object,
  PlainViewModel<TextWithLinkProps>,
  TextWithLinkStyle
> {
  constructor(props: TextWithLinkProps) {
    super(props);
    this.bind(new PlainViewModel(this), new TextWithLinkStyle(this));
  }

  render() {
    // The caller's styles come last in each style array and therefore win over the defaults. The
    // press handler is wrapped so that onPress is called without the press event.
    const { translation, translationTouchable, onPress, styleText, styleTextTouchable } = this.props;
    return (
      <View style={[this.style.row, this.props.style]}>
        <TranslationView style={[this.style.text, styleText]}>{translation}</TranslationView>
        <Pressable role="link" hitSlop={12} onPress={() => onPress()}>
          <TranslationView style={[this.style.link, styleTextTouchable]}>
            {translationTouchable}
          </TranslationView>
        </Pressable>
      </View>
    );
  }
}

class TextWithLinkStyle extends ContentViewStyle {
  /**
   * The text and the link are separate items: wrapping moves the link to the next line as a whole.
   */
  row: ViewStyle = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "center" };
  text: TextStyle = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_MEDIUM, fontSize: 16 };
  link: TextStyle = {
    color: ColorConstants.SECOND_COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 16,
  };
}

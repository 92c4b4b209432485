/*
 * Draws one run of text and makes it a link when its owner gives it `onPress`. The props decide
 * everything: the text itself, whether it is underlined, and which value goes back to the owner on
 * a press.
 */
import { ContentView, ContentViewStyle } from "framework";
import { type StyleProp, Text, type TextStyle } from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

interface LinkTextProps {
  text?: string;
  underline?: boolean;
  onPress?: (value?: string) => void;
  /** Handed to `onPress`. */
  onPressValue?: string;
  style?: StyleProp<TextStyle>;
}

/** A piece of a text: plain, or a link in it. */
export class LinkTextView extends ContentView<
  LinkTextProps,
  object,
  PlainViewModel<LinkTextProps>,
  LinkTextViewStyle
> {
  constructor(props: LinkTextProps) {
    super(props);
    this.bind(new PlainViewModel(this), new LinkTextViewStyle(this));
  }

  render() {
    const { text, underline, onPress, onPressValue } = this.props;
    // Without a text there is no element at all, so no empty link is left to focus.
    if (!text) return null;
    // Stays undefined without `onPress`; the text then gets neither a press handler nor the role
    // of a link.
    const press = onPress && (() => onPress(onPressValue));
    return (
      <Text
        selectable
        allowFontScaling={false}
        role={press && "link"}
        onPress={press}
        style={[this.style.text, underline && this.style.underline, this.props.style]}
      >
        {text}
      </Text>
    );
  }
}

class LinkTextViewStyle extends ContentViewStyle {
  text: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 14,
  };
  /**
   * Stands after `text` in the style list, so its colour wins. The owner's `style` comes last and
   * can override both.
   */
  underline: TextStyle = { color: ColorConstants.SECOND_COLOR_TEXT, textDecorationLine: "underline" };
}

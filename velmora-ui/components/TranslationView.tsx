import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { type StyleProp, Text, type TextStyle } from "react-native";

interface TranslationProps {
  /** The key of the text. */
  children?: string;
  style?: StyleProp<TextStyle>;
  upperCase?: boolean;
}

/** A text in the app's language, by its key. Nearly every fixed text of the app is one. */
export class TranslationView extends ContentView<TranslationProps> {
  constructor(props: TranslationProps) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    const { children, style, upperCase } = this.props;
    return (
      <Text style={style} allowFontScaling={false}>
        {children && this.binding.translate(children, upperCase)}
      </Text>
    );
  }
}

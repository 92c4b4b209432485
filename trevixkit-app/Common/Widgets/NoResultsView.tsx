/*
 * Puts one line of text in the middle of the space a list would take. The text is handed on to
 * `TranslationView`; this view adds the place and the look.
 */
import { ContentView, ContentViewStyle } from "framework";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

interface NoResultsProps {
  translation: string;
}

/** Stands where a list is empty. */
export class NoResultsView extends ContentView<
  NoResultsProps,
  object,
  PlainViewModel<NoResultsProps>,
  NoResultsViewStyle
> {
  constructor(props: NoResultsProps) {
    super(props);
    this.bind(new PlainViewModel(this), new NoResultsViewStyle(this));
  }

  render() {
    return (
      <View style={this.style.page}>
        <TranslationView style={this.style.line}>{this.props.translation}</TranslationView>
      </View>
    );
  }
}

class NoResultsViewStyle extends ContentViewStyle {
  /**
   * `flex: 1` takes the room the parent has to give, and the line is centred in that. The padding
   * keeps a long text 20 points from either side.
   */
  page: ViewStyle = { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 20 };
  line: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 16,
    textAlign: "center",
  };
}

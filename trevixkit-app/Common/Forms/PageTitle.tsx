/*
 * Draws the head of a page: a back arrow if asked for, and below it the title as a heading. Both
 * parts are optional, and the owner's style is laid over the column's own.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { ImageConstants } from "../Registries/ImageConstants";

interface PageTitleProps {
  /**
   * A translation key. An empty string leaves the heading out altogether, so that a screen reader
   * meets no empty one.
   */
  title: string;
  back?: boolean;
  /**
   * Without it the arrow still shows where `back` is set, but a press does nothing.
   */
  onBackPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export class PageTitle extends ContentView<
  PageTitleProps,
  object,
  PlainViewModel<PageTitleProps>,
  PageTitleStyle
> {
  constructor(props: PageTitleProps) {
    super(props);
    this.bind(new PlainViewModel(this), new PageTitleStyle(this));
  }

  render() {
    const { title, back, onBackPress } = this.props;
    return (
      <View style={[this.style.column, this.props.style]}>
        {back && (
          <Pressable
            role="button"
            aria-label={this.binding.translate("back")}
            onPress={() => onBackPress?.()}
            style={this.style.back}
          >
            <View style={this.style.arrow}>
              {ImageHelper.switchImage(ImageConstants.ARROW_BACK_BLACK_IMAGE, "contain")}
            </View>
          </Pressable>
        )}
        {title !== "" && (
          <View role="heading">
            <TranslationView style={this.style.title}>{title}</TranslationView>
          </View>
        )}
      </View>
    );
  }
}

class PageTitleStyle extends ContentViewStyle {
  /**
   * Keeps the content at the bottom where the owner's style makes the column higher than its
   * content.
   */
  column: ViewStyle = { justifyContent: "flex-end", marginTop: 35 };
  /** The arrow stands over the first letter of the title. */
  back: ViewStyle = { width: 48, height: 48, justifyContent: "center" };
  /**
   * Half the size of the pressable square round it, which therefore reaches 12 above and below the
   * arrow and 24 to its right.
   */
  arrow: ViewStyle = { width: 24, height: 24 };
  title: TextStyle = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_BOLD, fontSize: 30 };
}

/*
 * Draws a check mark and a caption as one pressable row for the right end of a header. The
 * constructor binds a view model and a style object, and `render` takes the looks from that style
 * and the rest from the props. It keeps no state, so a new title shows with the next drawing.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { ImageConstants } from "../Registries/ImageConstants";

interface HeaderSaveItemProps {
  /** Shown as it is: already translated. */
  title?: string;
  /**
   * Called without arguments: the arrow function in `render` keeps the press event back.
   */
  onPress: () => void;
}

/** The right item of a page's header that saves the page. */
export class HeaderSaveItemView extends ContentView<
  HeaderSaveItemProps,
  object,
  PlainViewModel<HeaderSaveItemProps>,
  HeaderSaveItemStyle
> {
  constructor(props: HeaderSaveItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new HeaderSaveItemStyle(this));
  }

  render() {
    const { title, onPress } = this.props;
    return (
      <Pressable role="button" aria-label={title} onPress={() => onPress()} style={this.style.row}>
        <View style={this.style.image}>{ImageHelper.switchImage(ImageConstants.WHITECHECK_IMAGE)}</View>
        <Text allowFontScaling={false} style={this.style.title}>
          {title}
        </Text>
      </Pressable>
    );
  }
}

class HeaderSaveItemStyle extends ContentViewStyle {
  /**
   * At least 44 points high, so that a finger hits the row although its picture measures 22.
   */
  row: ViewStyle = { minHeight: 44, flexDirection: "row", alignItems: "center" };
  image: ViewStyle = { width: 22, height: 22 };
  title: TextStyle = {
    marginLeft: 10,
    color: ColorConstants.COLOR_HEADER_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 18,
  };
}

/*
 * Draws one news item as an upright card: the upper half is the picture, the lower half holds the
 * title, the description and, in the extended form, the start date. It shares `NewsItemProps` and
 * `NewsItemViewModel` with the row form of the list item, so both react alike to a press: the item
 * is marked as read and its popup opens. Here the whole card is the button, and there is no "more"
 * line.
 */
import { ContentView, ContentViewStyle } from "framework";
import { DateHelper, ResponsiveHelper } from "platform-client";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TileEntrance } from "../benefits/tiles/ListEntrance";
import { withNewsContext } from "../Common/Contexts/NewsContext";
import { readable } from "../Common/Helpers/contrast";
import { ImageHelper } from "../Common/Pictures/ImageHelper";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { type NewsItemProps, NewsItemViewModel } from "./NewsItemViewModel";
import { UnreadDot } from "./UnreadDot";

class NewsListItemV2View extends ContentView<NewsItemProps, object, NewsItemViewModel, NewsListItemV2Style> {
  constructor(props: NewsItemProps) {
    super(props);
    this.bind(new NewsItemViewModel(this), new NewsListItemV2Style(this));
  }

  /**
   * The dot depends on `isReaded` alone, so the small form has it too, and so does an item for
   * which the flag is missing.
   */
  render() {
    const { news, extended, delay, isReaded } = this.props;
    const { style, binding } = this;
    return (
      <TileEntrance delay={delay}>
        <Pressable role="button" style={[style.card, extended && style.large]} onPress={binding.onPressMore}>
          <View style={style.half}>{ImageHelper.switchImage(news.thumbnail)}</View>
          <View style={[style.half, style.text]}>
            <View style={style.heading}>
              {!isReaded && <UnreadDot />}
              <Text style={style.title} numberOfLines={2} allowFontScaling={false}>
                {news.title}
              </Text>
            </View>
            <Text style={style.description} numberOfLines={2} allowFontScaling={false}>
              {news.description}
            </Text>
            {extended && (
              <Text style={style.date} allowFontScaling={false}>
                {news.startDate && DateHelper.changeDate(news.startDate, false)}
              </Text>
            )}
          </View>
        </Pressable>
      </TileEntrance>
    );
  }
}

/** A news item in a list: its picture above its title. */
export const NewsListItemV2 = withNewsContext(NewsListItemV2View);

class NewsListItemV2Style extends ContentViewStyle {
  card: ViewStyle = {
    width: ResponsiveHelper.getWidth(70),
    height: 210,
    margin: 8,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    overflow: "hidden",
    backgroundColor: ColorConstants.BG_COLOR_NEWS_ITEM_V2,
    boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 6, color: "rgba(0, 0, 0, 0.2)" }],
  };
  /**
   * Comes after `card` in the style array, so its width and height win while the margin, corners
   * and shadow stay.
   */
  large: ViewStyle = { width: ResponsiveHelper.getWidth(90), height: 240 };
  /**
   * Two halves fill the card: 105 each at a height of 210, 120 each at 240. Within 105, two title
   * lines (38), the gap (4) and two description lines (34) take 76.
   */
  half: ViewStyle = { height: "50%" };
  text: ViewStyle = { justifyContent: "center", gap: 4, paddingHorizontal: 20 };
  heading: ViewStyle = { flexDirection: "row", alignItems: "center" };
  title: TextStyle = {
    flexShrink: 1,
    ...kitText("BOLD", 15),
    lineHeight: 19,
  };
  description: TextStyle = {
    ...kitText("REGULAR", 13),
    lineHeight: 17,
  };
  /**
   * The grey goes through `readable` together with the background that `card` uses; a change of
   * that background has to reach both fields.
   */
  date: TextStyle = kitText("REGULAR", 12, readable("#8C8C8C", ColorConstants.BG_COLOR_NEWS_ITEM_V2));
}

/*
 * Draws one news item as a row: the picture on the left, the title and a "more" line on the right,
 * with a summary and an unread dot added in the extended form. The view takes the item and its
 * flags from the props and the press handler from `NewsItemViewModel`. A press on the text column
 * marks the item as read and opens its popup. `withNewsContext` wraps the view before it is
 * exported.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Platform, Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TileEntrance } from "../benefits/tiles/ListEntrance";
import { withNewsContext } from "../Common/Contexts/NewsContext";
import { ImageHelper } from "../Common/Pictures/ImageHelper";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";
import { type NewsItemProps, NewsItemViewModel } from "./NewsItemViewModel";
import { newsSummary } from "./newsText";
import { UnreadDot } from "./UnreadDot";

class NewsListItemView extends ContentView<NewsItemProps, object, NewsItemViewModel, NewsListItemStyle> {
  constructor(props: NewsItemProps) {
    super(props);
    // The style class is declared further down; that works because this line runs when an item is
    // built, after the whole module has loaded.
    this.bind(new NewsItemViewModel(this), new NewsListItemStyle(this));
  }

  /**
   * A missing `isReaded` counts as unread, but the dot needs `extended` as well. Only the text
   * column reacts to a press, not the picture.
   */
  render() {
    const { news, extended, delay, isReaded } = this.props;
    const { style, binding } = this;
    return (
      <TileEntrance delay={delay}>
        <View style={[style.card, extended && style.tall]}>
          <View style={style.picture}>{ImageHelper.switchImage(news.thumbnail)}</View>
          <Pressable role="button" style={style.text} onPress={binding.onPressMore}>
            <View style={style.heading}>
              {extended && !isReaded && <UnreadDot />}
              <Text style={style.title} numberOfLines={2} allowFontScaling={false}>
                {news.title}
              </Text>
            </View>
            {extended && (
              <Text style={style.summary} numberOfLines={5} allowFontScaling={false}>
                {newsSummary(news)}
              </Text>
            )}
            <Text style={style.more} allowFontScaling={false}>
              {binding.translate("news.more.details")} &gt;
            </Text>
          </Pressable>
        </View>
      </TileEntrance>
    );
  }
}

/** A news item in a list: its picture beside its title. */
export const NewsListItem = withNewsContext(NewsListItemView);

class NewsListItemStyle extends ContentViewStyle {
  card: ViewStyle = {
    flexDirection: "row",
    width: ResponsiveHelper.getWidth(100) - 20,
    height: 100,
    marginVertical: 8,
    borderRadius: 5,
    backgroundColor: "white",
    boxShadow: [
      {
        offsetX: 0,
        offsetY: 2,
        blurRadius: 6,
        color: `rgba(0, 0, 0, ${Platform.OS === "ios" ? 0.05 : 0.2})`,
      },
    ],
  };
  tall: ViewStyle = { height: 180 };
  /**
   * The card itself does not clip, so the picture rounds the two corners they share.
   */
  picture: ViewStyle = {
    width: "28%",
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    overflow: "hidden",
  };
  text: ViewStyle = { flex: 1, gap: 6, padding: 10 };
  heading: ViewStyle = { flexDirection: "row", alignItems: "center" };
  title: TextStyle = {
    flexShrink: 1,
    ...kitText("BOLD", 16),
    lineHeight: 20,
  };
  summary: TextStyle = {
    ...kitText("REGULAR", 13),
    lineHeight: 17,
  };
  /**
   * The automatic margin takes up the free height and pushes this line to the bottom of the
   * column.
   */
  more: TextStyle = {
    marginTop: "auto",
    ...kitText("MEDIUM", 13, ColorConstants.COLOR_TEXT_MORE_NEWS),
  };
}

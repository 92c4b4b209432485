/*
 * Shows a single news item as a titled card that leads to the item's address. The parent passes
 * the item, the title and perhaps the user. The helpers of `newsText` split the description: the
 * notes in brackets become a heading, the rest the text below it. A press goes to the module and
 * page named in the settings, with the address and the title handed over as parameters. Unlike the
 * list items, this card opens no popup and does not mark the item as read.
 */
import { ContentView, ContentViewStyle } from "framework";
import { type NewsItem, ResponsiveHelper, type User } from "platform-client";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { withCardCode } from "../benefits/card/cardCode";
import { PlainViewModel } from "../Common/Helpers/PlainViewModel";
import { ImageHelper } from "../Common/Pictures/ImageHelper";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { FontConstants } from "../Common/Registries/FontConstants";
import { kitText } from "../Common/Registries/kitText";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { newsSummary, notesOf } from "./newsText";

interface PriorityNewsProps {
  news: NewsItem;
  /** Stands above the card. */
  title: string;
  /**
   * Handed to `withCardCode` for the address on a press; nothing that is drawn depends on it.
   */
  user?: User;
}

/** A news item that stands by itself, between the blocks of the home. */
export class PriorityNewsView extends ContentView<
  PriorityNewsProps,
  object,
  PriorityNewsViewModel,
  PriorityNewsViewStyle
> {
  constructor(props: PriorityNewsProps) {
    super(props);
    this.bind(new PriorityNewsViewModel(this), new PriorityNewsViewStyle(this));
  }

  /**
   * Without the description the picture fills the whole 210 of the card; with it each of the two
   * takes 105, since both have `flex: 1`. The shadow sits on the outer `Pressable`, the clipping
   * on the card inside.
   */
  render() {
    const { style } = this;
    const { news, title } = this.props;
    return (
      <View style={style.section}>
        <Text role="heading" style={style.title} allowFontScaling={false}>
          {title}
        </Text>
        <Pressable role="link" aria-label={title} style={style.shadow} onPress={this.binding.onNewsPress}>
          <View style={style.card}>
            <View style={style.half}>{ImageHelper.switchImage(news.image)}</View>
            {SettingConstants.NEWS_IS_PRIORITY_USE_DESCRIPTION && this.description()}
          </View>
        </Pressable>
      </View>
    );
  }

  private description() {
    const { style } = this;
    const { news } = this.props;
    // `[Birth] Twins.` gives the heading `Birth` and, through `newsSummary`, the text `Twins.`, so
    // a note is not shown twice. A description without notes gives an empty heading, which is left
    // out along with its gap.
    const heading = notesOf(news.description ?? "");
    return (
      <View style={[style.half, style.texts]}>
        {heading !== "" && (
          <Text style={style.heading} numberOfLines={1} allowFontScaling={false}>
            {heading}
          </Text>
        )}
        <Text style={style.description} numberOfLines={3} allowFontScaling={false}>
          {newsSummary(news)}
        </Text>
      </View>
    );
  }
}

class PriorityNewsViewModel extends PlainViewModel<PriorityNewsProps> {
  onNewsPress = () => {
    const { news, user } = this.props();
    const { MODULE_PRIORITY, MODULE_PRIORITY_PAGE } = SettingConstants;
    // The title is the item's own text and not a key, hence `isTitleTranslation: false`. A missing
    // title goes over as an empty string. The card code is filled in at the moment of the press,
    // from the user the props hold then.
    this.navigateToModulePage(MODULE_PRIORITY, MODULE_PRIORITY_PAGE, true, {
      url: withCardCode(news.url ?? "", user),
      title: String(news.title ?? ""),
      isTitleTranslation: false,
    });
  };
}

class PriorityNewsViewStyle extends ContentViewStyle {
  section: ViewStyle = { width: ResponsiveHelper.getWidth(90), alignSelf: "center", marginTop: 10 };
  title: TextStyle = kitText(
    FontConstants.IS_LISTVIEW_FONT_BOLD ? "BOLD" : "REGULAR",
    22,
    ColorConstants.COLOR_LIST_HEADER_TEXT,
  );
  shadow: ViewStyle = {
    marginVertical: 12,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    boxShadow: [{ offsetX: 0, offsetY: 0, blurRadius: 15, color: "rgba(0, 0, 0, 0.05)" }],
  };
  card: ViewStyle = { height: 210, borderRadius: RoundedConstants.BORDER_RADIUS, overflow: "hidden" };
  half: ViewStyle = { flex: 1 };
  texts: ViewStyle = { justifyContent: "center", gap: 4, paddingHorizontal: 20, backgroundColor: "white" };
  heading: TextStyle = kitText("BOLD", 15);
  description: TextStyle = kitText("REGULAR", 14);
}

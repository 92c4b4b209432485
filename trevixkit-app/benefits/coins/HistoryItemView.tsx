/*
 * Draws one entry of the points history as a row: title, optional subtitle and date on the left,
 * the signed amount and a coin on the right. The entry comes in whole through the props and
 * nothing is changed or kept here. A setting chooses between separate cards and rows divided by a
 * line.
 */
import { ContentView, ContentViewStyle } from "framework";
import { DateHelper, type PointsHistoryEntry } from "platform-client";
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { readable } from "../../Common/Helpers/contrast";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

interface HistoryItemProps {
  history: PointsHistoryEntry;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by the subtitle, date and amount: a long text shrinks to fit its line instead of
 * wrapping, which keeps the rows compact.
 */
const oneLine = { numberOfLines: 1, adjustsFontSizeToFit: true };

/** Coins earned or spent. */
export class HistoryItemView extends ContentView<
  HistoryItemProps,
  object,
  PlainViewModel<HistoryItemProps>,
  HistoryItemViewStyle
> {
  constructor(props: HistoryItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new HistoryItemViewStyle(this));
  }

  render() {
    const { style } = this;
    const { title, subtitle, date } = this.props.history;
    // An entry without points is treated as 0, which is drawn as "+0" in the colour for earned
    // coins.
    const points = this.props.history.points ?? 0;
    // `accessible` joins the texts into one element, so a screen reader takes the entry as a
    // whole. A negative number brings its own sign, so -50 stays "-50", while 50 needs the plus
    // and becomes "+50".
    return (
      <View
        accessible
        role="listitem"
        style={[style.row, SettingConstants.HISTORY_ITEM_SPLIT ? style.card : style.ruled, this.props.style]}
      >
        <View style={style.texts}>
          <TranslationView style={style.title}>{title}</TranslationView>
          {Boolean(subtitle) && (
            <Text style={style.note} {...oneLine}>
              {subtitle}
            </Text>
          )}
          <Text style={style.note} {...oneLine}>
            {date && DateHelper.changeDate(date)}
          </Text>
        </View>
        <Text style={[style.amount, points < 0 && style.spent]} {...oneLine}>
          {points < 0 ? points : `+${points}`}
        </Text>
        <Icon of={ImageConstants.COINS_IMAGE} size={18} />
      </View>
    );
  }
}

class HistoryItemViewStyle extends ContentViewStyle {
  row: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 6, paddingVertical: 14 };
  /**
   * Takes the place of `card`, never joins it: a row has either the line or the white box.
   */
  ruled: ViewStyle = { borderBottomWidth: 1, borderBottomColor: "#D1D1D1" };
  card: ViewStyle = {
    marginVertical: 5,
    paddingHorizontal: 20,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: "white",
    boxShadow: "0 2px 6px #00000010",
  };
  /**
   * Takes the width that the amount and coin leave over, which keeps those two at the right edge.
   */
  texts: ViewStyle = { flex: 1, gap: 2 };
  title: TextStyle = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_BOLD, fontSize: 18 };
  note: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 14,
  };
  amount: TextStyle = {
    color: readable(ColorConstants.COLOR_POSITIV_POINTS, ColorConstants.BACKGROUND_APP_COLOR),
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 16,
  };
  /**
   * Laid over `amount`, so it replaces the colour and leaves font and size alone.
   */
  spent: TextStyle = {
    color: readable(ColorConstants.COLOR_NEGATIVE_POINTS, ColorConstants.BACKGROUND_APP_COLOR),
  };
}

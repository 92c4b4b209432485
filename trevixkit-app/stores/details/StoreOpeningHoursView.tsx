/*
 * Shows opening hours as an accordion with one section for each kind in `HOURS_DISPLAY`. The open
 * sections live in the state: the accordion reports a change, `setField` stores it, and the next
 * render passes it back. For a kind, the model gives the title and picks the matching list from
 * the props, and `OpeningHoursHelper` turns that list into text for the header or for the week.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { OpeningHoursHelper, type StoreOpeningHour } from "platform-client";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { AnimationConstants } from "../../Common/Registries/AnimationConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { Accordion } from "../../Common/Widgets/Accordion";
import { AnimatedView } from "../../Common/Widgets/AnimatedView";

interface HoursProps {
  storeHours?: StoreOpeningHour[];
  driveHours?: StoreOpeningHour[];
  deliveryHours?: StoreOpeningHour[];
}

interface HoursState {
  /** The places of those that are open. */
  sections: number[];
}

/**
 * Also used by `StoreDetailsView`, so a change here shows between its parts too.
 */
export const Separator = () => (
  <View style={{ height: 1, marginHorizontal: 20, backgroundColor: "#E3E3E3" }} />
);

/** Today's hours of the store, its drive and its delivery; each unfolds to the whole week. */
export class StoreOpeningHoursView extends ContentView<
  HoursProps,
  HoursState,
  StoreOpeningHoursViewModel,
  StoreOpeningHoursViewStyle
> {
  constructor(props: HoursProps) {
    super(props);
    this.bind(new StoreOpeningHoursViewModel(this), new StoreOpeningHoursViewStyle(this));
  }

  render() {
    return (
      <Accordion
        sections={RenderConstants.HOURS_DISPLAY}
        activeSections={this.state.sections}
        onChange={(sections) => this.binding.setField({ sections })}
        duration={400}
        renderHeader={(kind, index, isOpen) => this.header(kind, index, isOpen)}
        renderContent={(kind) => this.week(kind)}
        renderFooter={() => <Separator />}
      />
    );
  }

  /**
   * The day's hours stand in the header just while the section is folded, as the open week has
   * them already. The delay grows with the place, 0, 100, 200, so the headers come in one after
   * another.
   */
  private header(kind: string, index: number, isOpen: boolean) {
    const { binding, style } = this;
    return (
      <AnimatedView side={AnimationConstants.ANIMATION_SETTINGS} delay={100 * index} style={style.header}>
        <Icon of={isOpen ? ImageConstants.ARROW_UP : ImageConstants.ARROW_DOWN} size={12} />
        <Text style={style.title} numberOfLines={1} adjustsFontSizeToFit allowFontScaling={false}>
          {binding.getTitle(kind)}
        </Text>
        {!isOpen && (
          <Text style={style.today} allowFontScaling={false}>
            {oneBelowAnother(OpeningHoursHelper.getTodayOpeningHoursToText(binding.getHours(kind)))}
          </Text>
        )}
      </AnimatedView>
    );
  }

  /**
   * The place of a line decides whether it is today's, so the lines must stay in the order the
   * helper gives: sorting or filtering them first would put the bold on a wrong day.
   */
  private week(kind: string) {
    const { style } = this;
    return (
      <View style={style.week}>
        {OpeningHoursHelper.openinghoursToText(this.binding.getHours(kind)).map((line, index) => {
          // The blanks around the colon matter, as they keep a time like 9:00 whole. "Monday :
          // 9:00 - 12:00   14:00 - 18:00" gives "Monday" and the two periods, which
          // `oneBelowAnother` then breaks at the three blanks into two lines. A line must hold the
          // separator, or there would be no text to break.
          const [day, hours] = line.split(" : ");
          const look = OpeningHoursHelper.isToday(index) ? style.bold : style.regular;
          return (
            <View key={day} style={style.day}>
              <Text style={look} allowFontScaling={false}>
                {day}
              </Text>
              <Text style={[look, style.right]} allowFontScaling={false}>
                {oneBelowAnother(hours)}
              </Text>
            </View>
          );
        })}
      </View>
    );
  }
}

/** Side by side, the periods of a day would be broken in their middle. */
const oneBelowAnother = (periods: string) => periods.replaceAll("   ", "\n");

class StoreOpeningHoursViewModel extends ContentViewModel<HoursProps, HoursState> {
  constructor(view: StoreOpeningHoursView) {
    super(view);
    // The first section starts unfolded, whichever kind `HOURS_DISPLAY` puts there.
    this.initialState({ sections: [0] });
  }

  /**
   * "drive" gives the key `generic.opening.hours.drive`, while "store" and an empty kind share the
   * plain key without an ending.
   */
  getTitle(kind: string) {
    return this.translate(
      kind && kind !== "store" ? `generic.opening.hours.${kind}` : "generic.opening.hours",
    );
  }

  /**
   * A kind other than "drive" and "delivery" falls back to the hours of the store. The result is
   * undefined when the props lack that list.
   */
  getHours(kind: string) {
    const { storeHours, driveHours, deliveryHours } = this.props();
    if (kind === "drive") return driveHours;
    return kind === "delivery" ? deliveryHours : storeHours;
  }
}

class StoreOpeningHoursViewStyle extends ContentViewStyle {
  header: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 15,
  };
  title: TextStyle = { ...kitText("BOLD", 15), flex: 1 };
  today: TextStyle = { ...kitText("BOLD", 15), textAlign: "right" };
  /**
   * The 42 puts the days right below the title: 20 of padding in the header, 12 for the arrow and
   * 10 for the gap.
   */
  week: ViewStyle = { gap: 5, paddingBottom: 15, paddingLeft: 42 };
  /**
   * The minimum wins on narrow screens: 60% of 300 would be 180, so the row takes 210 and day and
   * hours keep room side by side.
   */
  day: ViewStyle = { width: "60%", minWidth: 210, flexDirection: "row", justifyContent: "space-between" };
  regular: TextStyle = kitText("REGULAR", 14);
  bold: TextStyle = kitText("BOLD", 14);
  right: TextStyle = { textAlign: "right" };
}

/*
 * Draws the bar with one item for each entry of the configured tab order, or nothing on pages
 * where TabbarHelper hides it. The current route decides which tab is selected, and the news
 * context whether the news tab carries a dot. A press goes through the view model, which gives a
 * short vibration and then navigates to the module of that tab.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { ModuleTypes } from "platform-client";
import { Dimensions, Platform, View, type ViewStyle } from "react-native";
import { type NewsMembers, withNewsContext } from "../Contexts/NewsContext";
import { HapticFeedbackHelper } from "../Helpers/HapticFeedbackHelper";
import { ModuleHelper } from "../Helpers/ModuleHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { SettingConstants } from "../Registries/SettingConstants";
import { ShadowView } from "../Widgets/ShadowView";
import { TabbarHelper } from "./TabbarHelper";
import { TabbarItemCustomView } from "./TabbarItemCustomView";

class Tabbar extends ContentView<NewsMembers, object, TabbarViewModel, TabbarViewStyle> {
  constructor(props: NewsMembers) {
    super(props);
    this.bind(new TabbarViewModel(this), new TabbarViewStyle(this));
  }

  render() {
    // Both this answer and the selected tab come from the route at the time of drawing; nothing in
    // this class listens for navigation.
    if (!TabbarHelper.isSet()) return null;
    const { binding, style } = this;
    const route = binding.route();
    return (
      <ShadowView up={-1} opacityUp={0.05} borderup={10}>
        <View role="tablist" style={style.bar}>
          {SettingConstants.DISPLAY_TABBAR_ORDER.map((tab) => (
            <TabbarItemCustomView
              key={tab}
              moduleType={tab}
              special={TabbarHelper.getSpecial() && tab === ModuleTypes.ORDERS}
              selected={ModuleHelper.isSelected(route, tab)}
              onPress={() => binding.navigateToModules(tab)}
              showDott={tab === ModuleTypes.NEWS && this.props.hasUnreadedNews}
            />
          ))}
        </View>
      </ShadowView>
    );
  }
}

/** The kit's bar at the foot of the app. It must be drawn again at every navigation. */
export const TabbarView = withNewsContext(Tabbar);

class TabbarViewModel extends ContentViewModel<NewsMembers> {
  constructor(view: Tabbar) {
    super(view);
    this.initialState({});
  }

  navigateToModules(tab: number) {
    // Comes before the navigation, so that the finger feels the press without waiting for the
    // page.
    HapticFeedbackHelper.hapticFeedback("soft");
    this.navigateToModule(ModuleHelper.getModules(tab));
  }
}

/** Phones without a home button, whose system draws a bar of its own over the lower edge. */
const hasHomeIndicator = () => Platform.OS === "ios" && Dimensions.get("window").height >= 812;

class TabbarViewStyle extends ContentViewStyle {
  /**
   * The last entry overrides the heights above it, and adds nothing when its condition is false.
   * The items then have 85 - 10 - 25 = 50 of height, against 60 - 10 - 6 = 44 elsewhere. The
   * background colour is read once, when the style is built.
   */
  bar: ViewStyle = {
    flexDirection: "row",
    justifyContent: "space-evenly",
    minHeight: 60,
    paddingTop: 10,
    paddingBottom: 6,
    backgroundColor: ColorConstants.COLOR_TABBAR,
    ...(hasHomeIndicator() && { minHeight: 85, paddingBottom: 25 }),
  };
}

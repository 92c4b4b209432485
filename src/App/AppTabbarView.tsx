/*
 * Draws the row of tabs and, under it, a short gradient stripe that marks the current one. What is
 * shown comes from three places: the order of the tabs from the kit's settings, the route from the
 * view model, and the stripe's place from the view model's animated value. A press goes back to
 * the view model, which either navigates or opens the member card. The stripe is not moved here:
 * the route changes first, and the view model then runs the animation that this view has bound to
 * a horizontal shift.
 */
import { ContentView } from "framework";
import { ModuleTypes } from "platform-client";
import { Animated, Dimensions, View } from "react-native";
import { ModuleHelper, ModulesConstants, SettingConstants, ShadowView, TabbarHelper } from "trevixkit-app";
import { AppConstants } from "../Common/AppConstants";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { AppTabbarItemView } from "./AppTabbarItemView";
import { AppTabbarViewModel } from "./AppTabbarViewModel";
import { AppTabbarViewStyle } from "./AppTabbarViewStyle";

/**
 * One entry for each tab, so the length must equal that of `DISPLAY_TABBAR_ORDER`, and the view
 * model's route table must stay within 0 to 4.
 */
const POSITIONS = [0, 1, 2, 3, 4];

/** The bar at the foot of the park's pages. The root shell draws it again at every navigation. */
export class AppTabbarView extends ContentView<object, object, AppTabbarViewModel, AppTabbarViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new AppTabbarViewModel(this), new AppTabbarViewStyle(this));
  }

  render() {
    // Drawing nothing does not unmount the view, so its view model and the stripe's position
    // outlive a page without tabs.
    if (!TabbarHelper.isSet()) return null;
    const { binding, style } = this;
    // Read at each drawing, so a changed window width counts from the next one on. A window of 390
    // gives tabs of 78.
    const tabWidth = Dimensions.get("window").width / POSITIONS.length;
    // Turns a tab position into a shift in points. With tabs of 78, position 3 becomes 234, and
    // halfway between tabs 1 and 2 the value 1.5 becomes 117.
    const translateX = binding.indicator.interpolate({
      inputRange: POSITIONS,
      outputRange: POSITIONS.map((position) => position * tabWidth),
    });
    return (
      <ShadowView up={-1} opacityUp={0.05} borderup={10}>
        <View style={style.bar}>
          <View role="tablist" style={style.tabs}>
            {SettingConstants.DISPLAY_TABBAR_ORDER.map((tab) => this.tab(tab))}
          </View>
          <Animated.View style={{ alignSelf: "flex-start", transform: [{ translateX }] }}>
            <ParkGradient style={style.indicator} />
          </Animated.View>
        </View>
      </ShadowView>
    );
  }

  private tab(tab: number) {
    const { binding } = this;
    const route = binding.route();
    // The member tab has no page to go to from here: its press opens a popup over the current
    // page, and it is drawn as special whatever the kit's setting says.
    const isMember = tab === AppConstants.Member;
    // The pages behind the home's settings button belong to the home, the kit's settings too.
    const isHomeOfSettings = tab === ModulesConstants.MODULE_HOME && route.includes("settings");
    return (
      <AppTabbarItemView
        key={tab}
        moduleType={tab}
        special={isMember || (TabbarHelper.getSpecial() && tab === ModuleTypes.ORDERS)}
        selected={isHomeOfSettings || ModuleHelper.isSelected(route, tab)}
        onPress={() => (isMember ? binding.showMemberCard() : binding.navigateToModules(tab))}
      />
    );
  }
}

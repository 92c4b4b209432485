/*
 * Draws one tab and plays a short jump of its picture before the press takes effect. A press
 * starts the animation in the view model, the view turns its progress into a scale, and the
 * onPress from the props is called when the animation has run to its end. Whether the tab is
 * selected comes from outside; nothing here changes it.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Animated, Easing, Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { ColorConstants, FontConstants, ImageHelper, ModuleHelper } from "trevixkit-app";
import { onNativeDriver, TranslationView } from "velmora-ui";
import { MemberDrawing } from "../assets/drawings";
import { ParkGradient } from "../Common/Components/ParkGradient";

interface AppTabbarItemProps {
  moduleType: number;
  /** Drawn as the raised disc. */
  special: boolean;
  selected: boolean;
  onPress: () => void;
}

/** One tab of the park's bar. The picture is squeezed by a press and jumps back. */
export class AppTabbarItemView extends ContentView<
  AppTabbarItemProps,
  object,
  AppTabbarItemViewModel,
  AppTabbarItemViewStyle
> {
  constructor(props: AppTabbarItemProps) {
    super(props);
    this.bind(new AppTabbarItemViewModel(this), new AppTabbarItemViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { moduleType, special, selected } = this.props;
    // With 200 ms of linear time, the picture is down to 0.75 after 50 ms, up to 1.25 after 100 ms
    // and back to 1 at the end. The range begins and ends at 1, so a resting tab looks the same at
    // 0, before any press, and at 1, after one.
    const scale = binding.press.interpolate({
      inputRange: [0, 0.25, 0.5, 1],
      outputRange: [1, 0.75, 1.25, 1],
    });
    const color = selected
      ? ColorConstants.COLOR_TABBAR_TEXT_SELECTED
      : ColorConstants.COLOR_TABBAR_TEXT_NOTSELECTED;
    return (
      <Pressable
        role="tab"
        aria-selected={selected}
        // On the settings pages the home's tab leads back to the home.
        disabled={selected && !binding.route().includes("settings")}
        onPress={() => binding.animatePress()}
        style={style.tab}
      >
        <Animated.View style={[style.picture, { transform: [{ scale }] }]}>
          {special ? (
            <ParkGradient style={style.disc}>
              <View style={style.picture}>
                <MemberDrawing fill="white" />
              </View>
            </ParkGradient>
          ) : (
            ImageHelper.switchImage(ModuleHelper.getImages(moduleType, selected), "contain")
          )}
        </Animated.View>
        <TranslationView style={[style.label, { color }]}>
          {ModuleHelper.getTranslations(moduleType)}
        </TranslationView>
      </Pressable>
    );
  }
}

class AppTabbarItemViewModel extends ContentViewModel<AppTabbarItemProps> {
  /** From 0 to 1 while the picture jumps. */
  readonly press = new Animated.Value(0);

  constructor(view: AppTabbarItemView) {
    super(view);
    this.initialState({});
  }

  /** A second quick press starts the jump anew: the page opens once. */
  animatePress() {
    // Setting the value stops an animation still under way, and that one's callback then gets
    // finished as false.
    this.press.setValue(0);
    Animated.timing(this.press, {
      toValue: 1,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: onNativeDriver,
    }).start(({ finished }) => {
      // Only an undisturbed run opens the page, about 200 ms after the last press. Without this
      // test a double press would call onPress twice.
      if (finished) this.handleOnClick();
    });
  }

  handleOnClick() {
    // Read from the props at this moment, so a handler that changed during the animation is the
    // one called.
    this.props().onPress();
  }
}

/**
 * The tab's measures hang together: the disc is placed from the picture's box, so a change to one
 * of these numbers moves it too.
 */
const PICTURE = 22;
const DISC = 65;
/** Of the disc's top over the row of tabs. */
const LIFT = 37;
const TOP = 14;

class AppTabbarItemViewStyle extends ContentViewStyle {
  tab: ViewStyle = { flex: 1, alignItems: "center", paddingTop: TOP };
  picture: ViewStyle = { width: PICTURE, height: PICTURE, borderRadius: 4 };
  /**
   * Placed from the picture's box, which begins 14 below the tab's top: -(14 + 37) = -51 puts the
   * disc 37 above the row, and (22 - 65) / 2 = -21.5 centres it. Being absolute, it leaves the box
   * at 22, so its label stays level with the others.
   */
  disc: ViewStyle = {
    position: "absolute",
    top: -(TOP + LIFT),
    left: (PICTURE - DISC) / 2,
    width: DISC,
    height: DISC,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 5,
    borderColor: ColorConstants.COLOR_TABBAR,
    borderRadius: DISC / 2,
  };
  /**
   * The colour is missing here because render adds it, depending on whether the tab is selected.
   */
  label: TextStyle = {
    marginTop: 4,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 10,
    textAlign: "center",
  };
}

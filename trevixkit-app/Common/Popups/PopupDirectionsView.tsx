/*
 * Lists the navigation apps that `NavigationAppsHelper` reports as available, and opens the
 * pressed one with a link to the given coordinates. The popup view filters the fixed table of apps
 * into rows, each row hands its press back, and the view model builds the link and opens it.
 * Closing is left to the button below the list.
 */
import { openLink } from "device/links";
import { ContentView, ContentViewStyle, type Position } from "framework";
import { Pressable, ScrollView, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { CloseButtonView } from "../Buttons/CloseButtonView";
import { type NavigationApp, NavigationAppsHelper } from "../Helpers/NavigationAppsHelper";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { Icon } from "../Pictures/Icon";
import type { ImageValue } from "../Pictures/ImageHelper";
import { ImageConstants } from "../Registries/ImageConstants";
import { kitText } from "../Registries/kitText";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "./PopupContext";

interface DirectionsProps extends PopupMembers {
  coordinates: Position;
}

/**
 * Each entry holds the helper's name for the app, the key of its label and the name of its picture
 * in `ImageConstants`. `as const` keeps these as literal types, which the lookup and `showWay`
 * rely on. The rows follow this order.
 */
const APPS = [
  ["WAZE", "direction.waze", "WAZE_IMAGE"],
  ["PLAN", "direction.apple.plans", "PLANS_IMAGE"],
  ["MAPS", "direction.google.maps", "GOOGLEMAPS_IMAGE"],
] as const;

class PopupDirections extends ContentView<
  DirectionsProps,
  object,
  PopupDirectionsViewModel,
  DirectionsStyle
> {
  constructor(props: DirectionsProps) {
    super(props);
    this.bind(new PopupDirectionsViewModel(this), new DirectionsStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Asked again on each render. Filtering `APPS` rather than walking this list keeps the order
    // fixed: if it holds "MAPS" and "WAZE", Waze still comes first. If it holds none of the three,
    // only the close button is left.
    const found = NavigationAppsHelper.getAvailableApp();
    return (
      <View
        id={POPUP_TITLE}
        role="group"
        aria-label={binding.translate("generic.directions")}
        style={style.popup}
      >
        <ScrollView>
          {APPS.filter(([app]) => found.includes(app)).map(([app, name, icon]) => (
            <DirectionsAppItemView
              key={app}
              name={binding.translate(name)}
              source={ImageConstants[icon]}
              onPress={() => binding.showWay(app)}
            />
          ))}
        </ScrollView>
        <CloseButtonView onPress={this.props.closePopup} style={style.close} />
      </View>
    );
  }
}

class PopupDirectionsViewModel extends PlainViewModel<DirectionsProps> {
  /**
   * Reads the coordinates at the time of the press. A rejected `openLink` ends as a console
   * warning: the user sees no message, and the popup isn't closed from here in either case.
   */
  showWay(app: NavigationApp) {
    openLink(NavigationAppsHelper.getLink(app, this.props().coordinates)).catch(console.warn);
  }
}

interface AppItemProps {
  name?: string;
  source: ImageValue;
  onPress: () => void;
}

class DirectionsAppItemView extends ContentView<
  AppItemProps,
  object,
  PlainViewModel<AppItemProps>,
  DirectionsStyle
> {
  constructor(props: AppItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new DirectionsStyle(this));
  }

  /**
   * The icon takes 28 of the row's height of 50. The press event isn't passed on, so `onPress` is
   * called without arguments.
   */
  render() {
    const { name, source, onPress } = this.props;
    return (
      <Pressable role="link" onPress={() => onPress()} style={this.style.row}>
        <Icon of={source} size={28} />
        <Text style={this.style.name} allowFontScaling={false}>
          {name}
        </Text>
      </Pressable>
    );
  }
}

/**
 * Shared by the popup and its rows, each of which creates its own instance and uses just its part.
 */
class DirectionsStyle extends ContentViewStyle {
  popup: ViewStyle = { flex: 1, paddingTop: 8 };
  row: ViewStyle = { height: 50, flexDirection: "row", alignItems: "center", gap: 14, paddingHorizontal: 24 };
  name: TextStyle = kitText("BOLD", 15);
  close: ViewStyle = { alignSelf: "center", marginBottom: 12 };
}

/** Lets the user choose the app that shows the way to a place. */
export const PopupDirectionsView = withPopupContext(PopupDirections);

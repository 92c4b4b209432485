/*
 * Frames the tracking choices as a full page with a header, a way back and a scroll area. Since
 * `isPopup` is false and no `onClose` is passed, the inner view leaves by navigation after a save.
 * The header's back button just navigates: unlike the popup's close button it does not ask the
 * inner view to save, so ticks not yet saved are lost with it.
 */
import { ContentView } from "framework";
import { ScrollView, View, type ViewStyle } from "react-native";
import { EmptyViewModel } from "../../Common/Helpers/EmptyViewModel";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { TrackingCookieView } from "./TrackingCookieView";

/** The tracking consent as a page, of the settings and of the onboarding. */
export class TrackingCookieSettingsView extends ContentView<
  object,
  object,
  EmptyViewModel,
  TrackingCookieSettingsViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new EmptyViewModel(this), new TrackingCookieSettingsViewStyle(this));
  }

  render() {
    return (
      <View style={this.style.page}>
        <PageHeaderView
          back
          translation="onboarding.trackingCookie.title"
          onPress={() => this.binding.navigateToPrevious()}
        />
        <HeaderBorder />
        <ScrollView contentContainerStyle={this.style.body}>
          <TrackingCookieView isPopup={false} />
        </ScrollView>
      </View>
    );
  }
}

class TrackingCookieSettingsViewStyle extends SettingsPageStyle {
  body: ViewStyle = { paddingTop: 20 };
}

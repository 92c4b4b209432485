/*
 * Puts the tracking choices into a popup with a title and a close button. The choices, their
 * loading and their saving belong to `TrackingCookieView`, which the popup reaches through the ref
 * `body`. There are two ways out: a save inside the body closes the popup after it succeeded,
 * while the close button starts a save and closes without waiting for the answer.
 */
import { ContentView, ContentViewStyle } from "framework";
import { createRef } from "react";
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { kitText } from "../../Common/Registries/kitText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrackingCookieView } from "./TrackingCookieView";

class TrackingCookiePopup extends ContentView<
  PopupMembers,
  object,
  PopupTrackingCookieViewModel,
  PopupTrackingCookieViewStyle
> {
  constructor(props: PopupMembers) {
    super(props);
    this.bind(new PopupTrackingCookieViewModel(this), new PopupTrackingCookieViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={style.sheet}>
        <CloseButtonView
          heigth={20}
          width={20}
          reverse={SettingConstants.ADVANCED_PROFILE_POPUP_REMEMBER_ISREVERSE}
          onPress={() => binding.close()}
          style={style.close}
        />
        <View id={POPUP_TITLE} role="heading">
          <TranslationView style={style.title}>popup.trackingCookie.title</TranslationView>
        </View>
        <ScrollView>
          <TrackingCookieView ref={binding.body} isPopup onClose={this.props.closePopup} />
        </ScrollView>
      </View>
    );
  }
}

class PopupTrackingCookieViewModel extends PlainViewModel<PopupMembers> {
  /**
   * Handed to the body in `render`, and null until React has mounted it, hence the `?.` in
   * `close`.
   */
  readonly body = createRef<TrackingCookieView>();

  /** Closing is an answer too: the choices go out as they stand. */
  close() {
    // Has to precede `closePopup`: the choices live in the body's state, and unmounting empties
    // the ref. When the answer comes later, the body's `end` sees that it is no longer mounted and
    // does not close a second time.
    this.body.current?.binding.saveWithoutOptions();
    this.props().closePopup();
  }
}

class PopupTrackingCookieViewStyle extends ContentViewStyle {
  sheet: ViewStyle = { flex: 1, paddingTop: 25 };
  close: ViewStyle = { alignSelf: "flex-end", marginRight: 25 };
  title: TextStyle = { ...kitText("BOLD", 24), marginHorizontal: 20, marginBottom: 15 };
}

/** The tracking consent over the welcome pages, for the popup's frame. */
export const PopupTrackingCookieView = withPopupContext(TrackingCookiePopup);

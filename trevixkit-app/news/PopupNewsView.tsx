/*
 * Shows one news item in full as the content of a popup: picture, title, description with its
 * link, and a close button whose place the settings choose. `PopupNewsViewModel` supplies the
 * address with the card code filled in and opens it on a press. When it has loaded a profile after
 * mounting, the view renders again and works the address out anew. Closing is left to `closePopup`
 * from the props.
 */
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { ScrollView, Text, View } from "react-native";
import { CloseButtonView } from "../Common/Buttons/CloseButtonView";
import { LinkTextHelper } from "../Common/Helpers/LinkTextHelper";
import { ImageHelper } from "../Common/Pictures/ImageHelper";
import { POPUP_TITLE, withPopupContext } from "../Common/Popups/PopupContext";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { withoutNotes } from "./newsText";
import { type PopupNewsProps, PopupNewsViewModel } from "./PopupNewsViewModel";
import { PopupNewsViewStyle } from "./PopupNewsViewStyle";

class PopupNews extends ContentView<PopupNewsProps, object, PopupNewsViewModel, PopupNewsViewStyle> {
  constructor(props: PopupNewsProps) {
    super(props);
    this.bind(new PopupNewsViewModel(this), new PopupNewsViewStyle(this));
  }

  render() {
    const { style } = this;
    const { news, closePopup } = this.props;
    // With both settings off the button lies on the picture and scrolls away with it.
    // `followsText` puts it at the end of the card, and `floats` puts it outside the `ScrollView`,
    // where it stays in view. The card then needs `roomForClose`, or the end of the text could lie
    // under the button.
    const { QUIT_BUTTON_IN_NEW_AT_BOTTOM: floats, QUIT_BUTTON_IN_NEW_UNDER_TEXT: followsText } =
      SettingConstants;
    return (
      <>
        <StatusBarOver isDark />
        <ScrollView bounces={false}>
          <View style={style.picture}>
            {ImageHelper.switchImage(news.image)}
            {!floats && !followsText && (
              <CloseButtonView reverse style={style.closeOnTop} onPress={closePopup} />
            )}
          </View>
          <View style={[style.card, floats && style.roomForClose]}>
            <Text id={POPUP_TITLE} role="heading" style={style.title} allowFontScaling={false}>
              {news.title}
            </Text>
            {this.description()}
            {followsText && <CloseButtonView reverse style={style.closeUnderText} onPress={closePopup} />}
          </View>
        </ScrollView>
        {floats && <CloseButtonView reverse style={style.closeAtBottom} onPress={closePopup} />}
      </>
    );
  }

  private description() {
    const { binding, style } = this;
    const { description, url } = this.props.news;
    // What the platform writes for an address that nobody has entered.
    if (url?.includes("NoTranslation")) {
      return (
        <Text selectable style={style.description} allowFontScaling={false}>
          {description}
        </Text>
      );
    }
    // Notes are taken out before the address comes in, so brackets within the address are left
    // alone.
    const text = withoutNotes(description ?? "");
    // A text that does not place the address itself gets it on a new line: `See the otters.` is
    // followed by a line break and `{url}`.
    return LinkTextHelper.transform(
      text.includes("{url}") ? text : `${text}\n{url}`,
      ["{url}"],
      [binding.getAddress()],
      binding.openAddress,
      style.link,
      style.description,
    );
  }
}

/** A news item in full. */
export const PopupNewsView = withPopupContext(PopupNews);

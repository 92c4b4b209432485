/*
 * Lays out a title and a message above a close button. It brings no frame of its own, so a caller
 * places it inside one, as the popup for closed stores does. Nothing is translated or looked up
 * here.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ScrollView, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

/** The texts are shown as they are: translated, or as the platform wrote them. */
interface PopupInfoProps extends PopupMembers {
  /**
   * Either text may be missing; its element is still drawn, only empty.
   */
  title?: string;
  message?: string;
}

class PopupInfo extends ContentView<
  PopupInfoProps,
  object,
  PlainViewModel<PopupInfoProps>,
  PopupInfoViewStyle
> {
  constructor(props: PopupInfoProps) {
    super(props);
    this.bind(new PlainViewModel(this), new PopupInfoViewStyle(this));
  }

  render() {
    const { style } = this;
    const { title, message, closePopup } = this.props;
    return (
      <View style={style.container}>
        <ScrollView style={style.texts} contentContainerStyle={style.spread}>
          <Text id={POPUP_TITLE} role="heading" style={style.title} allowFontScaling={false}>
            {title}
          </Text>
          <Text style={style.message} allowFontScaling={false}>
            {message}
          </Text>
        </ScrollView>
        <CloseButtonView onPress={closePopup} />
      </View>
    );
  }
}

class PopupInfoViewStyle extends ContentViewStyle {
  /**
   * Centres its children across, which suits the close button; the texts have to opt out of it.
   */
  container: ViewStyle = {
    flex: 1,
    alignItems: "center",
    marginTop: 12,
    marginHorizontal: 20,
    paddingBottom: 16,
    backgroundColor: ColorConstants.COLOR_POPUP_BACKGROUND,
  };
  /**
   * Undoes the centring for the scroller, so the texts get the full width and not merely that of
   * their content.
   */
  texts: ViewStyle = { alignSelf: "stretch" };
  /**
   * Spreads title and message over the free height when they are short. Longer texts use up that
   * space and scroll, with the close button staying below.
   */
  spread: ViewStyle = { flexGrow: 1, justifyContent: "space-evenly" };
  title: TextStyle = { ...kitText("BOLD", 20), textAlign: "center" };
  message: TextStyle = { ...kitText("REGULAR", 18), lineHeight: 24, textAlign: "center" };
}

/** A title and a message, for the popup's frame. */
export const PopupInfoView = withPopupContext(PopupInfo);

import { ContentView, ContentViewStyle } from "framework";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../Buttons/CloseButtonView";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { POPUP_TITLE, type PopupMembers } from "../Popups/PopupContext";
import { kitText } from "../Registries/kitText";

/** Of the popups that say that a form has arrived. */
export class FinishedPopup<Props extends PopupMembers = PopupMembers> extends ContentView<
  Props,
  object,
  PlainViewModel<Props>,
  PopupAdvancedProfileFinishedViewStyle
> {
  constructor(props: Props) {
    super(props);
    this.bind(new PlainViewModel(this), new PopupAdvancedProfileFinishedViewStyle(this));
  }

  /** The title is already translated, the text is a key. Without a title the text names the popup. */
  protected message(title: string | undefined, text: string) {
    const { style } = this;
    return (
      <View style={style.container}>
        <Text id={title ? POPUP_TITLE : undefined} allowFontScaling={false} style={style.topBlockText}>
          {title}
        </Text>
        <View id={title ? undefined : POPUP_TITLE}>
          <TranslationView style={style.infoText}>{text}</TranslationView>
        </View>
        <CloseButtonView onPress={this.props.closePopup} />
      </View>
    );
  }
}

class PopupAdvancedProfileFinishedViewStyle extends ContentViewStyle {
  /** On the frame's own ground, whose corners are round. */
  container: ViewStyle = {
    flex: 1,
    alignItems: "center",
    justifyContent: "space-evenly",
    paddingVertical: 10,
    paddingHorizontal: 20,
  };
  topBlockText: TextStyle = { ...kitText("MEDIUM", 20), textAlign: "center" };
  infoText: TextStyle = { ...kitText("REGULAR", 16), textAlign: "center" };
}

/*
 * Shows a title on a card over a dimmed page, with a button that closes it. That button and
 * Android's back button both end in the view model's `closePopUp`, so there is one way out to
 * maintain.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { AppStyleManager } from "../Common/AppStyleManager";
import { CloseButton } from "../Common/Components/RoundButton";
import type { MemberCard } from "../Services/MemberCardService";

interface MemberPopUpProps {
  userCard?: MemberCard;
}

/** What the middle tab opens. It lies straight on the popup layer, without the frame of other popups. */
export class MemberPopUp extends ContentView<
  MemberPopUpProps,
  object,
  MemberPopUpViewModel,
  MemberPopUpStyle
> {
  constructor(props: MemberPopUpProps) {
    super(props);
    this.bind(new MemberPopUpViewModel(this), new MemberPopUpStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <View role="dialog" aria-modal style={style.card}>
          <TranslationView style={style.title}>member.popUp.Title</TranslationView>
          <View style={style.close}>
            <CloseButton onPress={() => binding.closePopUp()} />
          </View>
        </View>
      </View>
    );
  }
}

class MemberPopUpViewModel extends ContentViewModel<MemberPopUpProps> {
  constructor(view: MemberPopUp) {
    super(view);
    this.initialState({});
  }

  OnBackAndroidPressed() {
    this.closePopUp();
    // True marks the press as handled, as React Native's back handler has it, so that it does not
    // also leave the page behind.
    return true;
  }
}

class MemberPopUpStyle extends ContentViewStyle {
  /**
   * Set before the styles below, which read its colours and font as they are created.
   */
  private readonly park = AppStyleManager.current;
  page: ViewStyle = {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 20,
    backgroundColor: "rgba(0, 0, 0, 0.3)",
  };
  /**
   * The page keeps 20 free on both sides. On a window 360 wide the card is 320, and its borders
   * and padding leave 228 for the title.
   */
  card: ViewStyle = {
    width: "100%",
    paddingVertical: 40,
    paddingHorizontal: 45,
    borderWidth: 1,
    borderColor: this.park.PRIMARY_COLOR,
    borderRadius: 25,
    backgroundColor: this.park.COLOR_31,
  };
  title: TextStyle = { color: "white", fontFamily: this.park.APP_FONT, fontSize: 22, textAlign: "center" };
  /**
   * The negative offsets push the button past the card's top right corner.
   */
  close: ViewStyle = { position: "absolute", top: -15, right: -9 };
}

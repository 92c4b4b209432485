/*
 * Shows a small form with one e-mail field, an OK button and a close button. The view binds a view
 * model, which holds the typed address and checks it, and a style. OK leads to `submit`, which
 * closes the popup and hands the address to `onPress`; the close button only closes.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ExtendedTextTypes } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { FormField } from "../../Common/Forms/FormField";
import { type FormErrors, FormViewModel } from "../../Common/Forms/FormViewModel";
import { PopupContent, PopupTitle } from "../../Common/Popups/PopupContent";
import { type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

interface NoEmailProps extends PopupMembers {
  onPress: (email: string) => void;
}

interface NoEmailState extends FormErrors {
  email: string;
}

class FacebookNoEmailView extends ContentView<
  NoEmailProps,
  NoEmailState,
  FacebookNoEmailViewModel,
  FacebookNoEmailStyle
> {
  constructor(props: NoEmailProps) {
    super(props);
    // Both classes stand further down in the module. They are ready here because a view is built
    // only after the whole module has loaded.
    this.bind(new FacebookNoEmailViewModel(this), new FacebookNoEmailStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <PopupContent>
        <PopupTitle text="register.facebook.noemail" style={style.title} />
        <FormField form={binding} kind={ExtendedTextTypes.EMAIL} />
        <GenericButtonView
          title="ok"
          rounded={RoundedConstants.ROUNDED_INPUT}
          onPress={() => binding.submit()}
        />
        <CloseButtonView style={style.close} onPress={this.props.closePopup} />
      </PopupContent>
    );
  }
}

/** Asks for the address that a Facebook account does not tell. */
export const FacebookNoEmailPopup = withPopupContext(FacebookNoEmailView);

class FacebookNoEmailViewModel extends FormViewModel<NoEmailProps, NoEmailState> {
  constructor(view: FacebookNoEmailView) {
    super(view);
    this.initialState({ email: "" });
  }

  submit() {
    // A refused address leaves the popup open, and `onPress` hears nothing.
    if (!this.verifyAll(["email"])) return;
    // Closing comes first because the closing handler of the sign-in stops the spinners, while
    // `onPress` starts the Facebook one again. The other way round, the spinner would be off
    // during the check of the address.
    this.props().closePopup();
    this.props().onPress(this.state().email);
  }

  /**
   * Gives the whole state, so the members of `FormErrors` come along with `email`.
   */
  protected values() {
    return this.state();
  }
}

class FacebookNoEmailStyle extends ContentViewStyle {
  title: TextStyle = { fontSize: 16 };
  close: ViewStyle = { alignSelf: "center" };
}

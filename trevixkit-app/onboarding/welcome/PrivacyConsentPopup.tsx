/*
 * Draws a popup with one consent sentence beside a checkbox and a yes button, and leaves the
 * decisions to its view model. Ticks, the button press and taps on the sentence's links go to
 * `binding` and come back as `showError` and `isLoading` in the state. The sentence comes from the
 * consent manager, which is looked up anew on each render.
 */
import { Application, ContentView } from "framework";
import { GDPRType } from "platform-client";
import { View } from "react-native";
import { CheckBoxListView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { InputErrorLine } from "../../Common/Forms/InputErrorLine";
import { GDPRManagerV1 } from "../../Common/Gdpr/GDPRManagerV1";
import { PopupContent, PopupTitle } from "../../Common/Popups/PopupContent";
import { withPopupContext } from "../../Common/Popups/PopupContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { KitManagers } from "../../Common/Registries/KitManagers";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";
import {
  PrivacyConsentPopupViewModel,
  type PrivacyConsentProps,
  type PrivacyConsentState,
} from "./PrivacyConsentPopupViewModel";

class PrivacyConsentView extends ContentView<
  PrivacyConsentProps,
  PrivacyConsentState,
  PrivacyConsentPopupViewModel
> {
  constructor(props: PrivacyConsentProps) {
    super(props);
    // `render` reads `state.showError`, which the view model's constructor sets up, so the binding
    // has to happen here, before the first render.
    this.bind(new PrivacyConsentPopupViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { binding } = this;
    return (
      <PopupContent>
        <PopupTitle text="login.popup.termsandcondition.title" />
        <View>
          <CheckBoxListView
            data={[this.sentence()]}
            color={ColorConstants.COLOR_APP}
            OnClickedValue={(ticked) => binding.handleCheckboxTicked(ticked)}
          />
          {this.state.showError && (
            <InputErrorLine isError errorText={binding.translate("login.popup.termsandcondition.error")} />
          )}
        </View>
        <GenericButtonView
          title={binding.translate("generic.yes")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          isLoading={this.state.isLoading}
          onPress={() => binding.handleButtonYesPressed()}
        />
      </PopupContent>
    );
  }

  private sentence() {
    const consents = Application.current.resolve(KitManagers.GDPR_MANAGER);
    // With any manager but this one there is no sentence, and `data` becomes `[null]`: still one
    // entry, not an empty list. The check also narrows the type for the call below.
    if (!(consents instanceof GDPRManagerV1)) return null;
    return consents.getValueClickable(GDPRType.CORE, (type) => this.binding.handleTextClick(type));
  }
}

/** Under the first consent scheme a provider's user agrees to the terms here, before the account is made. */
export const PrivacyConsentPopup = withPopupContext(PrivacyConsentView);

/*
 * Keeps the ticks on the consent objects of the manager and just the error flags in the view's own
 * state. A tick is written to the object first; then the flags are worked out anew from all
 * objects, and setting them draws the form again.
 */
import { Application, ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { ManagersConstants } from "platform-client";
import { GdprOptinsView } from "../../../trevixkit-app/Common/Forms/GdprOptinsView";
import type { SampleConsents } from "./SampleConsents";

/** The consents as the register page keeps them: a mandatory one that is cleared says so. */
export class ConsentsForm extends ContentView<object, { errors: boolean[] }> {
  /**
   * Resolved while the view is constructed, so the manager must be registered by then; FormsPage
   * does that in its constructor.
   */
  private readonly consents = Application.current.resolve(ManagersConstants.GDPR_MANAGER) as SampleConsents;

  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    // Empty at first, so no error shows before the visitor has ticked or validated something.
    this.state = { errors: [] };
  }

  render() {
    return (
      <GdprOptinsView
        buttonTitle={this.binding.translate("register.v2.form.validate")}
        shouldShowErrorCheck={this.state.errors}
        onPressCheck={(optin, isChecked) => {
          optin.isChecked = isChecked;
          this.showErrors();
        }}
        onPressCheckAll={(isChecked) => {
          for (const optin of this.consents.getOptins()) optin.isChecked = isChecked;
          this.showErrors();
        }}
        clickOnText={(link, optin) => console.log(this.consents.getLegalType(optin, link))}
        onValidate={() => this.showErrors()}
      />
    );
  }

  /**
   * The flags stand in the order of getOptins. A mandatory consent left open followed by an
   * optional one left open gives [true, false].
   */
  private showErrors() {
    this.setState({
      errors: this.consents.getOptins().map(({ isMandatory, isChecked }) => isMandatory && !isChecked),
    });
  }
}

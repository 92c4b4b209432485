/*
 * Collects one typed name and hands it to the validation page along with the parameters this page
 * was opened with. The shell registers it under two page names, so it must not assume which of
 * them led here.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { FormTextInput } from "../../trevixkit-app/Common/Forms/FormTextInput";
import { Choice, Page } from "../gallery/Page";

interface PaymentArrivalState {
  name: string;
}

/** Asks under which name, table or card the order is checked in. */
export class PaymentArrivalPage extends ContentView<object, PaymentArrivalState> {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    // Starts as an empty string rather than undefined, so the field has a text value from the
    // first render.
    this.binding.initialState({ name: "" });
  }

  render() {
    const { binding } = this;
    const { name } = this.state;
    return (
      <Page title="kit.arrival">
        <FormTextInput
          title="kit.arrival.name"
          value={name}
          onChangeText={(typed) => binding.setField({ name: typed })}
        />
        <Choice
          text="kit.arrival.confirm"
          onPress={() => binding.navigate("validation", true, { ...binding.parameters<object>(), name })}
        />
        <Choice text="back" onPress={() => binding.navigateToPrevious()} />
      </Page>
    );
  }
}

/*
 * Lists the member's consents as rows with a box, a text and, where needed, an error. The view
 * model owns the rules: it says which rows are locked, builds their texts and handles each change.
 * The view keeps no ticks of its own and draws them from the consent records.
 */
import { ContentView } from "framework";
import { Fragment } from "react";
import { ScrollView, View } from "react-native";
import { OptinRow } from "../../Common/Gdpr/OptinRow";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { type OptinState, OptinViewModel } from "./OptinViewModel";
import { OptinViewStyle } from "./OptinViewStyle";

/** The member's consents. Each change is saved at once. */
export class OptinView extends ContentView<object, OptinState, OptinViewModel, OptinViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new OptinViewModel(this), new OptinViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Read once per render, so that the rows, their separators and the places used for the errors
    // all refer to the same list.
    const optins = binding.getOptins();
    // A box shows the record's value. Unticking first opens a popup, so the row stays ticked until
    // the member confirms there.
    return (
      <View style={style.page}>
        <PageHeaderView back translation="optin.title" onPress={() => binding.navigateToPrevious()} />
        <ScrollView contentContainerStyle={style.content}>
          <View style={optins.length > 0 && style.block}>
            {optins.map((optin, index) => (
              <Fragment key={optin.id}>
                {index > 0 && <View style={style.separator} />}
                <OptinRow
                  isChecked={optin.isChecked}
                  isDisabled={binding.isOptinDisabled(optin)}
                  error={this.state.shouldShowErrorCheck[index] ? binding.translate("gdpr.mandatory") : ""}
                  onChange={(isChecked) => binding.handlePressCheck(optin, isChecked)}
                >
                  {binding.getJSXOptin(optin)}
                </OptinRow>
              </Fragment>
            ))}
          </View>
        </ScrollView>
      </View>
    );
  }
}

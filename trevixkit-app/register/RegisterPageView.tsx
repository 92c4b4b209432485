/*
 * Builds the parts that the register pages have in common: form entries, the referral box, the
 * consents and the bottom bar. The parts keep no values of their own. They draw what the view
 * model and the page's state hold, and hand taps and typed text back to the view model, whose
 * state change brings the next drawing. The concrete pages decide where a part goes and supply the
 * view model and style through bind.
 */
import { ContentView } from "framework";
import { ExtendedTextTypes, SwitchTypes } from "platform-client";
import type { ReactNode } from "react";
import { View } from "react-native";
import { CheckBoxListView } from "velmora-ui";
import { FormField } from "../Common/Forms/FormField";
import type { FormTextInputProps } from "../Common/Forms/FormTextInput";
import { GdprOptinsView } from "../Common/Forms/GdprOptinsView";
import { SwitchField } from "../Common/Forms/SwitchField";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { BottomBar } from "../login/SignInPage";
import type { RegisterEntry, RegisterState, RegisterViewModel } from "./RegisterViewModel";
import type { RegisterViewStyle } from "./RegisterViewStyle";

/** The pieces of which both register pages are made. */
export abstract class RegisterPageView<ViewModel extends RegisterViewModel> extends ContentView<
  object,
  RegisterState,
  ViewModel,
  RegisterViewStyle
> {
  /**
   * The card code is the one entry drawn as a switch with a field; `field` has no effect on it.
   * The switch reports a label, and "yes" alone sets shouldCheckCode, without which the code
   * passes its check. The entry serves as the key, so it must not occur twice in one list.
   */
  protected entry(entry: RegisterEntry, field: Partial<FormTextInputProps>): ReactNode {
    const { binding } = this;
    if (entry !== SwitchTypes.CODE) return <FormField key={entry} form={binding} kind={entry} {...field} />;
    return (
      <View key={entry} style={this.style.block}>
        <SwitchField
          switchType={entry}
          handleOnChangeLabel={(label) => binding.handleChangeLabel(ExtendedTextTypes.CODE, label === "yes")}
          handleChangeText={(text, name) => binding.handleChangeText(text, name)}
          valueText={binding.handleValue("code")}
          isError={binding.handleShowError("code")}
          errorText={binding.handleMessageError("code")}
        />
      </View>
    );
  }

  /**
   * The list has a single box with id 0, so the state decides the tick: true gives [0], false
   * gives []. The code field is drawn under the box while it is ticked.
   */
  protected referral() {
    const { binding, style } = this;
    const { isFriendLoyaltyCheck } = this.state;
    return (
      <View style={style.block}>
        <CheckBoxListView
          isText
          data={[binding.translate("check.memberGetMember")]}
          textStyle={style.boxText}
          checkedIds={isFriendLoyaltyCheck ? [0] : []}
          color={ColorConstants.CHECKBOX_COLOR}
          OnClickedValue={() => binding.handleMemberClick()}
        />
        {isFriendLoyaltyCheck && <FormField form={binding} kind={ExtendedTextTypes.FRIENDLOYALTYCODE} />}
      </View>
    );
  }

  /**
   * The marks in shouldShowErrorCheck go by position in the optins of the state, not by id. The
   * `true` on validation tells RegisterViewModel that the consents have been seen; without it the
   * click would open them again. RegisterViewModelV2 takes no argument there.
   */
  protected optins() {
    const { binding } = this;
    return (
      <View style={this.style.consents}>
        <GdprOptinsView
          isLoading={this.state.isLoading}
          shouldShowErrorCheck={this.state.shouldShowErrorCheck}
          clickOnText={(link, optin) => binding.handlePressCheckText(link, optin)}
          onPressCheck={(optin, isChecked) => binding.handlePressCheck(optin, isChecked)}
          onPressCheckAll={(isChecked) => binding.handleOnPressCheckAll(isChecked)}
          buttonTitle={binding.translate("register.v2.form.validate")}
          onValidate={() => binding.handleClick(true)}
        />
      </View>
    );
  }

  /**
   * Text and link are translation keys. The one-page form asks for the unstacked bar, the stepwise
   * one for the stacked.
   */
  protected bar(isStacked: boolean) {
    return (
      <BottomBar
        text="register.bottombar.description"
        link="register.bottombar.description.clickable"
        onPress={() => this.binding.navigate("login", false)}
        isStacked={isStacked}
      />
    );
  }
}

/*
 * Draws the page on which a member changes the password, and leaves the work to its view model.
 * The fields come from a configured list of kinds and get the view model as their form. Save in
 * the header starts the check and the request, and `isLoading` in the state brings up a veil until
 * the request is over.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { Fragment } from "react";
import { View, type ViewStyle } from "react-native";
import { TextButton } from "../../Common/Buttons/TextButton";
import { FormField } from "../../Common/Forms/FormField";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { BusyVeil } from "../../Common/Widgets/BusyVeil";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { HeaderSaveItemView } from "../../Common/Widgets/HeaderSaveItemView";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { type ChangePasswordState, ChangePasswordViewModel } from "./ChangePasswordViewModel";

export class ChangePasswordView extends ContentView<
  object,
  ChangePasswordState,
  ChangePasswordViewModel,
  ChangePasswordViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ChangePasswordViewModel(this), new ChangePasswordViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // The position decides where the forgotten-password link goes, not the kind: in a list of
    // three, the link follows place 0, while places 1 and 2 get none. Whoever reorders the list
    // moves the link to another field. The veil is a sibling after the form, so the fields stay
    // mounted, with what was typed, while the request runs.
    return (
      <View style={style.page}>
        <PageHeaderView
          back
          translation="changepassword.header.title"
          onPress={() => binding.navigateToPrevious()}
          rightItem={
            <HeaderSaveItemView
              title={binding.translate("generic.save")}
              onPress={() => binding.handleClick()}
            />
          }
        />
        <HeaderBorder />
        <KeyboardScrollView bottomOffset={40} contentContainerStyle={style.form}>
          {SettingConstants.DISPLAY_PASSWORD_ORDER.map((kind, place) => (
            <Fragment key={kind}>
              <FormField form={binding} kind={kind} />
              {place === 0 && (
                <TextButton
                  isLink
                  align="flex-end"
                  text="generic.password.forget"
                  onPress={() => binding.handleForgotPassword()}
                />
              )}
            </Fragment>
          ))}
        </KeyboardScrollView>
        {this.state.isLoading && <BusyVeil />}
      </View>
    );
  }
}

class ChangePasswordViewStyle extends SettingsPageStyle {
  form: ViewStyle = { padding: 20 };
}

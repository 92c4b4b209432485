import { ContentView, ContentViewModel } from "framework";
import type { ForgottenEmailRequest } from "platform-client";
import { View } from "react-native";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { ForgotEmailFormView } from "./ForgotEmailFormView";
import { OldUserRegisterView } from "./OldUserRegisterView";
import type { OldUser } from "./OldUserRegisterViewModel";

interface ForgotEmailState extends OldUser {
  showOldUserRegister: boolean;
}

/** Looks a member up by name. One of the former card system then registers anew. */
export class ForgotEmailView extends ContentView<
  object,
  ForgotEmailState,
  ForgotEmailViewModel,
  SettingsPageStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ForgotEmailViewModel(this), new SettingsPageStyle(this));
  }

  render() {
    const { binding } = this;
    const { showOldUserRegister, ...oldUser } = this.state;
    return (
      <View style={this.style.page}>
        <PageHeaderView
          back
          translation="onboarding.forgotemail.title"
          onPress={() => binding.navigateToPrevious()}
        />
        <HeaderBorder />
        {showOldUserRegister ? (
          <OldUserRegisterView {...oldUser} />
        ) : (
          <ForgotEmailFormView handleIsOldUser={binding.handleIsOldUser} />
        )}
      </View>
    );
  }
}

class ForgotEmailViewModel extends ContentViewModel<object, ForgotEmailState> {
  constructor(view: ForgotEmailView) {
    super(view);
    this.initialState({ firstname: "", lastname: "", oldEmail: "", showOldUserRegister: false });
  }

  handleIsOldUser = (oldEmail: string, names: ForgottenEmailRequest) =>
    this.setField({ ...names, oldEmail, showOldUserRegister: true });
}

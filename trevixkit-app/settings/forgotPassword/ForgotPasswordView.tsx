import { ContentView } from "framework";
import { View } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { ForgotPasswordFormView } from "./ForgotPasswordFormView";

export class ForgotPasswordView extends ContentView<object, object, PlainViewModel, SettingsPageStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new PlainViewModel(this), new SettingsPageStyle(this));
  }

  render() {
    return (
      <View style={this.style.page}>
        <PageHeaderView
          back
          translation="onboarding.forgotpassword.title"
          onPress={() => this.binding.navigateToPrevious()}
        />
        <HeaderBorder />
        <ForgotPasswordFormView />
      </View>
    );
  }
}

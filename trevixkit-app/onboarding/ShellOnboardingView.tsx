import { ContentShellView } from "framework";
import { View } from "react-native";
import { type StyleMembers, withStyleContext } from "../Common/Contexts/StyleContext";
import { SettingsPageStyle } from "../Common/Widgets/SettingsPageStyle";
import { type OnboardingShellState, ShellOnboardingViewModel } from "./ShellOnboardingViewModel";

class OnboardingShell extends ContentShellView<
  StyleMembers,
  OnboardingShellState,
  ShellOnboardingViewModel,
  SettingsPageStyle
> {
  constructor(props: StyleMembers) {
    super(props);
    this.bind(new ShellOnboardingViewModel(this), new SettingsPageStyle(this));
  }

  render() {
    return <View style={this.style.page}>{this.getSwitch()}</View>;
  }
}

/** From the first start to an account, for hosts that bring no welcome of their own. */
export const ShellOnboardingView = withStyleContext(OnboardingShell);

/*
 * Shows the membership form as a step after registration, without a header or a way back but with
 * a link to skip it. Skipping and a sent form both end in openHome. Loading, filling and sending
 * are inherited from MembershipPageViewModel.
 */
import { ContentView } from "framework";
import { View, type ViewStyle } from "react-native";
import { SkipLink } from "../../Common/PlatformForms/SkipLink";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { openHome } from "../../login/endSignIn";
import { MembershipContent } from "./MembershipContent";
import { type MembershipPageState, MembershipPageViewModel } from "./MembershipPageViewModel";

/** The membership's form, for a member who has just registered. */
export class MembershipSignUpView extends ContentView<
  object,
  MembershipPageState,
  MembershipSignUpViewModel,
  MembershipSignUpViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new MembershipSignUpViewModel(this), new MembershipSignUpViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={[style.page, style.lowered]}>
        <HeaderBorder />
        <MembershipContent model={binding} />
        <SkipLink onPress={() => binding.handleSkip()} />
      </View>
    );
  }
}

class MembershipSignUpViewModel extends MembershipPageViewModel {
  handleSkip() {
    openHome(this);
  }

  protected endsSoon() {
    // Nothing counts as about to end here, so answers that the platform already holds are filled
    // in, not left out.
    return false;
  }

  protected handleJoined() {
    // A member who skips while the form is on its way is already at home, which must not be opened
    // twice.
    if (this.isMounted) openHome(this);
  }
}

class MembershipSignUpViewStyle extends SettingsPageStyle {
  lowered: ViewStyle = { paddingTop: 50 };
}

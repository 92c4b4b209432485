import { Application, ContentView, ContentViewModel, ContentViewStyle, Managers } from "framework";
import { ErrorManagementHelper, GuestHelper, LoginOperation, ManagersConstants } from "platform-client";
import { View } from "react-native";
import { ModulesConstants } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { SwitchBar } from "../../trevixkit-app/Common/Forms/SwitchBar";
import { demoAccounts } from "../data/accounts";
import { Choice, Labelled, Page } from "../gallery/Page";
import { choices, choose, chosen } from "./choices";

interface HostPageState {
  /** Name and points of the member; absent for a guest. */
  member?: string;
}

/** The first page: the settings of the next start, the member, and ways to pages that no tab leads to. */
export class HostPage extends ContentView<object, HostPageState, HostPageViewModel> {
  constructor(props: object) {
    super(props);
    this.bind(new HostPageViewModel(this), new ContentViewStyle(this));
  }

  render() {
    const { binding } = this;
    const { member } = this.state;
    return (
      <Page title="kit.title">
        {Object.entries(choices).map(([name, options]) => (
          <View key={name} style={{ gap: 6 }}>
            <TranslationView>{`kit.${name}`}</TranslationView>
            <SwitchBar
              allLabels={Object.keys(options).map((label) => ({
                label,
                title: binding.translate(`kit.option.${label}`),
              }))}
              selectedLabel={chosen[name]}
              changeLabel={(option) => binding.choose(name, option)}
            />
          </View>
        ))}
        <Choice text="kit.restart" onPress={() => location.reload()} />
        <Labelled text="kit.member" value={member ?? binding.translate("kit.guest")} />
        {member ? (
          <Choice text="kit.signout" onPress={() => binding.signOut()} />
        ) : (
          <Choice text="kit.signin" onPress={() => binding.signIn()} />
        )}
        <Choice text="kit.consents" onPress={() => binding.navigate("consents")} />
        <Choice text="kit.popups" onPress={() => binding.navigate("popups")} />
        <Choice
          text="entermanually.title"
          onPress={() => binding.navigateToModulePage(ModulesConstants.MODULE_HOME, "manually")}
        />
      </Page>
    );
  }
}

class HostPageViewModel extends ContentViewModel<object, HostPageState> {
  constructor(view: HostPage) {
    super(view);
    this.initialState({});
  }

  componentDidMount() {
    this.showMember();
  }

  choose(name: string, option: string) {
    choose(name, option);
    this.setField({});
  }

  signIn() {
    const [{ email, password }] = demoAccounts;
    const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
    const onError = ErrorManagementHelper.getTrevixError;
    new LoginOperation().login(email, password, "", language, () => this.afterSignIn(), onError);
  }

  async signOut() {
    Application.current.resolve(ManagersConstants.PROFILE_MANAGER).cleanProfile();
    await Application.current.resolve(ManagersConstants.CONNECT_MANAGER).afterLogout();
    GuestHelper.setGuest(true);
    this.setField({ member: undefined });
  }

  private async afterSignIn() {
    await Application.current.resolve(ManagersConstants.CONNECT_MANAGER).afterConnect();
    this.showMember();
  }

  private async showMember() {
    const token = await Application.current.resolve(Managers.AUTH_MANAGER).getTokenFromDisk();
    GuestHelper.setGuest(!token);
    if (!token) return;
    const user = await Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
    if (user && this.isMounted) {
      this.setField({ member: `${user.firstName} ${user.lastName}, ${user.loyaltyCard?.points}` });
    }
  }
}

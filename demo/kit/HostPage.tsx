/*
 * Renders the host's start page and runs the demo member's session behind it. The view reads two
 * state fields and hands presses to its view model, which answers through setField. Sign-in and
 * mounting both end in showMember, which takes the token on disk as the measure of who is signed
 * in. The chosen options are not in the view state: they live in the choices module and take
 * effect when the restart button reloads the page.
 */
import { Application, ContentView, ContentViewModel, ContentViewStyle, Managers } from "framework";
import {
  ErrorManagementHelper,
  GuestHelper,
  LoginOperation,
  ManagersConstants,
  UserOperation,
} from "platform-client";
import { View } from "react-native";
import { ModulesConstants } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { demoAccounts } from "../data/accounts";
import { Choice, Labelled, Page } from "../gallery/Page";
import { ChoiceGroup } from "./ChoiceGroup";
import { choiceGroups, choose } from "./choices";

interface HostPageState {
  /** Name and points of the member; absent for a guest. */
  member?: string;
  /** The one group whose choices show. */
  openGroup?: string;
}

/** The first page: the member, ways to pages that no tab leads to, and the settings of the next start. */
export class HostPage extends ContentView<object, HostPageState, HostPageViewModel> {
  constructor(props: object) {
    super(props);
    this.bind(new HostPageViewModel(this), new ContentViewStyle(this));
  }

  render() {
    const { binding } = this;
    // An absent member means a guest, but also a profile that is still loading, so the sign-in
    // button shows until showMember has finished.
    const { member, openGroup } = this.state;
    return (
      <Page title="kit.title">
        <Labelled text="kit.member" value={member ?? binding.translate("kit.guest")} />
        {member ? (
          <Choice text="kit.signout" onPress={() => binding.signOut()} />
        ) : (
          <Choice text="kit.signin" onPress={() => binding.signIn()} />
        )}
        <Subtitle text="kit.ways" />
        <Choice
          text="kit.onboarding"
          onPress={() => binding.navigateToModule(ModulesConstants.MODULE_ONBOARDING)}
        />
        <Choice text="kit.consents" onPress={() => binding.navigate("consents")} />
        <Choice text="kit.popups" onPress={() => binding.navigate("popups")} />
        <Choice
          text="entermanually.title"
          onPress={() => binding.navigateToModulePage(ModulesConstants.MODULE_HOME, "manually")}
        />
        <Subtitle text="kit.choices" />
        {Object.entries(choiceGroups).map(([name, choices]) => (
          <ChoiceGroup
            key={name}
            name={name}
            choices={choices}
            isOpen={name === openGroup}
            onToggle={() => binding.toggleGroup(name)}
            onChoose={binding.choose}
            translate={(key) => binding.translate(key)}
          />
        ))}
        <Choice text="kit.restart" onPress={() => location.reload()} />
      </Page>
    );
  }
}

const Subtitle = ({ text }: { text: string }) => (
  <View role="heading" style={{ marginTop: 12 }}>
    <TranslationView style={{ fontSize: 18, fontWeight: "bold" }}>{text}</TranslationView>
  </View>
);

class HostPageViewModel extends ContentViewModel<object, HostPageState> {
  constructor(view: HostPage) {
    super(view);
    this.initialState({});
  }

  componentDidMount() {
    this.showMember();
  }

  toggleGroup(name: string) {
    // One name is held for the whole page, so opening a group closes the one before. With "home"
    // open, "card" gives "card", and "home" again gives undefined, which closes it.
    this.setField({ openGroup: name === this.state().openGroup ? undefined : name });
  }

  /**
   * An arrow field, because render passes it on as a bare function and it still needs its own
   * this.
   */
  choose = (name: string, option: string) => {
    choose(name, option);
    // The new option was written outside the state, so an empty change is what asks for a fresh
    // render.
    this.setField({});
  };

  signIn() {
    // Takes the first demo account; the list must hold at least one, or the destructuring throws.
    const [{ email, password }] = demoAccounts;
    // Read before the login starts, so that afterSignIn can put back the language the visitor was
    // using.
    const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
    const onError = ErrorManagementHelper.getTrevixError;
    new LoginOperation().login(email, password, "", language, () => this.afterSignIn(language), onError);
  }

  async signOut() {
    Application.current.resolve(ManagersConstants.PROFILE_MANAGER).cleanProfile();
    await Application.current.resolve(ManagersConstants.CONNECT_MANAGER).afterLogout();
    // The guest flag and the displayed name change only after afterLogout has finished, so the
    // page keeps the member until then.
    GuestHelper.setGuest(true);
    this.setField({ member: undefined });
  }

  private async afterSignIn(language: string) {
    // Else the app would go on in that of the account.
    await new UserOperation().changeLanguage(language);
    // Runs once the language change is through, and the name is fetched last, when the connection
    // work is done.
    await Application.current.resolve(ManagersConstants.CONNECT_MANAGER).afterConnect();
    this.showMember();
  }

  private async showMember() {
    const token = await Application.current.resolve(Managers.AUTH_MANAGER).getTokenFromDisk();
    // Sets the flag both ways, so a start without a token makes a guest and a fresh login ends
    // that.
    GuestHelper.setGuest(!token);
    if (!token) return;
    const user = await Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
    // The page may have been left during the two awaits, and a removed view must not get new
    // state.
    if (user && this.isMounted) {
      this.setField({ member: `${user.firstName} ${user.lastName}, ${user.loyaltyCard?.points}` });
    }
  }
}

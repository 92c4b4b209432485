/*
 * Runs a sign-in against the platform and prints what comes back. The shell starts the platform
 * and registers one page; that page draws the state, while its view model talks to the managers
 * and writes the answers into that state. A sign-in goes through the login operation, then the
 * connect manager, and then reads the profile and the lists. Signing out empties the shown data
 * again. The managers are looked up on the current application at each use.
 */
import {
  Application,
  ContentShellView,
  ContentShellViewModel,
  ContentShellViewStyle,
  ContentView,
  ContentViewModel,
  ContentViewStyle,
  Managers,
} from "framework";
import {
  ErrorManagementHelper,
  GuestHelper,
  LoginOperation,
  ManagersConstants,
  type TranslationManagerTrevix,
  TranslationNonContentOperation,
} from "platform-client";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { Modules } from "./modules";
import { Choice, Labelled, Page } from "./Page";
import { startPlatform } from "./platform";

/** Signs in to the platform and shows what its managers hold. */
export class PlatformShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new PlatformShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class PlatformShellViewModel extends ContentShellViewModel {
  constructor(view: PlatformShell) {
    super(view);
    // Comes before the page is registered, since that page resolves platform managers as soon as
    // it mounts.
    startPlatform();
    this.registerEntryPoint("main");
    this.register(<PlatformView />, "main");
    this.initialisation();
  }

  getModuleId() {
    return Modules.PLATFORM;
  }
}

interface PlatformState {
  email: string;
  password: string;
  /**
   * First and last name joined by a space; empty until a profile has been read, and again after
   * signing out.
   */
  member: string;
  /**
   * The length of a list under its name. A name is missing until its list has reported, so an
   * empty list shows as 0 and a pending one does not show.
   */
  lists: Record<string, number>;
}

class PlatformView extends ContentView<object, PlatformState, PlatformViewModel> {
  constructor(props: object) {
    super(props);
    this.bind(new PlatformViewModel(this), new ContentViewStyle(this));
  }

  /**
   * The rows follow the order in which the lists reported, because Object.entries keeps the order
   * in which the names were added.
   */
  render() {
    const { binding } = this;
    const { email, password, member, lists } = this.state;
    return (
      <Page title="gallery.platform">
        <TextInput
          style={styles.input}
          aria-label={binding.translate("gallery.email")}
          value={email}
          autoCapitalize="none"
          onChangeText={(text) => this.setState({ email: text })}
        />
        <TextInput
          style={styles.input}
          aria-label={binding.translate("gallery.password")}
          value={password}
          secureTextEntry
          onChangeText={(text) => this.setState({ password: text })}
        />
        <Choice text="gallery.signin" onPress={() => binding.signIn()} />
        <Choice text="gallery.signout" onPress={() => binding.signOut()} />
        <Labelled text="gallery.member" value={member} />
        <View role="list">
          {Object.entries(lists).map(([name, length]) => (
            <Text key={name} role="listitem">{`${name}: ${length}`}</Text>
          ))}
        </View>
      </Page>
    );
  }
}

class PlatformViewModel extends ContentViewModel<object, PlatformState> {
  private readonly loginOperation = new LoginOperation();

  constructor(view: PlatformView) {
    super(view);
    // Render needs all four from the start: the inputs are controlled by strings, and
    // Object.entries throws on undefined.
    this.initialState({ email: "", password: "", member: "", lists: {} });
  }

  /**
   * Fetches the service's texts and hands them to the translator. The member is read here too, so
   * that a profile already present shows without a new sign-in.
   */
  componentDidMount() {
    const translator = Application.current.resolve(Managers.TRANSLATION_MANAGER) as TranslationManagerTrevix;
    new TranslationNonContentOperation().Gets({}, undefined, (texts) =>
      translator.setServiceTranslations(texts),
    );
    this.showMember();
  }

  /**
   * Takes the address and the password from the state at the moment of the press, along with the
   * current language. Success continues in afterSignIn; a failure goes to the platform's own error
   * helper, and the state stays as it was.
   */
  signIn() {
    const { email, password } = this.state();
    const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
    const onError = ErrorManagementHelper.getTrevixError;
    this.loginOperation.login(email, password, "", language, () => this.afterSignIn(), onError);
  }

  /**
   * The profile is cleaned first and the logout awaited. If afterLogout rejects, the guest flag is
   * not set and the page keeps its data.
   */
  async signOut() {
    Application.current.resolve(ManagersConstants.PROFILE_MANAGER).cleanProfile();
    await Application.current.resolve(ManagersConstants.CONNECT_MANAGER).afterLogout();
    GuestHelper.setGuest(true);
    this.setField({ member: "", lists: {} });
  }

  /**
   * The connect manager has to finish before anything is read. After that the profile and the
   * lists load side by side, as showMember is not awaited.
   */
  private async afterSignIn() {
    await Application.current.resolve(ManagersConstants.CONNECT_MANAGER).afterConnect();
    this.showMember();
    this.showLists();
  }

  private async showMember() {
    const user = await Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
    // Without a user the field keeps what it had, which is the empty text on a first visit.
    if (user) this.setField({ member: `${user.firstName} ${user.lastName}` });
  }

  /** Each list says itself when the reads of the sign-in have ended. */
  private showLists() {
    const loyalty = Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);
    const ordering = Application.current.resolve(ManagersConstants.MANAGERS_MO);
    const app = Application.current.resolve(ManagersConstants.APP_MANAGER);
    // One object shared by the five callbacks of this call, so each report passes on the counts
    // gathered before it. With an object of its own, a callback would replace the others' counts.
    const lists: Record<string, number> = {};
    // Makes the callback for one list: count("coupons") called with three coupons sets
    // lists.coupons to 3, and the page prints "coupons: 3".
    const count = (name: string) => (list: unknown[]) => {
      lists[name] = list.length;
      this.setField({ lists });
    };
    loyalty.whenLoaded("rewards", () => loyalty.getRewards(count("rewards")));
    loyalty.whenLoaded("coupons", () => loyalty.getCoupons(count("coupons")));
    loyalty.whenLoaded("news", () => loyalty.getNews(count("news")));
    ordering.whenLoaded("stores", () => ordering.getStores(count("stores")));
    app.whenLoaded("faq", () => app.getFAQ(count("faq")));
  }
}

const styles = StyleSheet.create({
  input: { padding: 12, borderRadius: 4, backgroundColor: "white", fontSize: 16 },
});

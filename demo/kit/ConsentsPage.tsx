/*
 * Shows the consents of a registration and lets a person tick, read and save them. The view passes
 * each event to its view model, which works on the manager registered for consents. The ticks live
 * on the consent objects, while the state holds only the errors and the loading flag. If the
 * manager is not a GDPRManagerV2, the list stays empty and the actions that need it return early.
 */
import { Application, ContentView, ContentViewModel, ContentViewStyle, Managers } from "framework";
import { GuestHelper, type Optin } from "platform-client";
import { ScrollView } from "react-native";
import { ModulesConstants } from "trevixkit-app";
import { GdprOptinsView } from "../../trevixkit-app/Common/Forms/GdprOptinsView";
import { GDPRManagerV2 } from "../../trevixkit-app/Common/Gdpr/GDPRManagerV2";
import { KitManagers } from "../../trevixkit-app/Common/Registries/KitManagers";
import { PageHeaderView } from "../../trevixkit-app/Common/Widgets/PageHeaderView";

interface ConsentsState {
  /**
   * One flag per consent, in the order of optins, and empty until the first tick.
   */
  errors: boolean[];
  isLoading: boolean;
}

/** The consents as the registration asks for them. Under the first scheme the page has none. */
export class ConsentsPage extends ContentView<object, ConsentsState, ConsentsViewModel> {
  constructor(props: object) {
    super(props);
    this.bind(new ConsentsViewModel(this), new ContentViewStyle(this));
  }

  render() {
    const { binding } = this;
    return (
      <>
        <PageHeaderView back translation="kit.consents" onPress={() => binding.navigateToPrevious()} />
        <ScrollView contentContainerStyle={{ flexGrow: 1, paddingTop: 20 }}>
          <GdprOptinsView
            buttonTitle={binding.translate("register.v2.form.validate")}
            isLoading={this.state.isLoading}
            shouldShowErrorCheck={this.state.errors}
            onPressCheck={(optin, isChecked) => binding.check([optin], isChecked)}
            onPressCheckAll={(isChecked) => binding.check(binding.optins(), isChecked)}
            clickOnText={(link, optin) => binding.openLegalText(link, optin)}
            onValidate={() => binding.save()}
          />
        </ScrollView>
      </>
    );
  }
}

class ConsentsViewModel extends ContentViewModel<object, ConsentsState> {
  /**
   * Resolved when the view model is created, so the manager must be registered before that.
   */
  private readonly manager = Application.current.resolve(KitManagers.GDPR_MANAGER);

  constructor(view: ConsentsPage) {
    super(view);
    this.initialState({ errors: [], isLoading: false });
  }

  async componentDidMount() {
    if (!(this.manager instanceof GDPRManagerV2)) return;
    await this.manager.getFreshOptins(GuestHelper.getGuest());
    // The fresh consents sit in the manager and not in the state, so an empty update is used to
    // draw them. The page may have been left during the wait, hence the check.
    if (this.isMounted) this.setField({});
  }

  optins() {
    return this.manager instanceof GDPRManagerV2 ? this.manager.getOptins() : [];
  }

  check(optins: Optin[], isChecked: boolean) {
    // The consents are changed in place, so save later finds the ticks in the same list.
    for (const optin of optins) optin.isChecked = isChecked;
    // The flags are worked out for the whole list, even after one tick. With a mandatory and an
    // optional consent both unticked, the first gives true and the second does not.
    this.setField({ errors: this.optins().map((optin) => optin.isMandatory && !optin.isChecked) });
  }

  openLegalText(link: number, optin: Optin) {
    if (!(this.manager instanceof GDPRManagerV2)) return;
    // The consent and the link's number together decide which legal text opens, and the language
    // completes the address.
    const type = this.manager.getLegalType(optin, link);
    const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
    const url = `${location.origin}/pages/legal/${type}/${language}`;
    this.navigateToModulePage(ModulesConstants.MODULE_WEB, "web", true, { url, title: "kit.legal" });
  }

  /** Guests have no account yet that could keep them. */
  async save() {
    if (!(this.manager instanceof GDPRManagerV2)) return;
    this.setField({ isLoading: true });
    // The second argument is true when there is no guest.
    await this.manager.saveOptins(this.optins(), !GuestHelper.getGuest());
    if (this.isMounted) this.setField({ isLoading: false });
  }
}

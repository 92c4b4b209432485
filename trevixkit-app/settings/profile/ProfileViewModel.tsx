/*
 * Loads the member into an editable copy, guards a change of e-mail address and saves. Mounting
 * fills `typed` from the current user and then ends the loading. In `handleClick` a new address
 * first opens a popup, whose confirmation leads back to `handleClick`; then the fields are checked
 * and the request is sent. After a save the page goes back, or the member is signed out if a new
 * address was confirmed.
 */
import { showAlert } from "device/alert";
import { Application } from "framework";
import {
  ErrorManagementHelper,
  ManagersConstants,
  SocialNetworkHelper,
  type User,
  UserOperation,
  UtilHelper,
} from "platform-client";
import { followLoyaltyConsent, hasLoyaltyConsent } from "../../benefits/loyaltyConsent";
import type { FormErrors } from "../../Common/Forms/FormViewModel";
import { currentUser } from "../../Common/Helpers/currentUser";
import { hearOut } from "../../Common/Helpers/hearOut";
import { isShortPhone } from "../../Common/Helpers/isShortPhone";
import { MessagePopup } from "../../Common/Popups/MessagePopup";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { AccountFormViewModel } from "../AccountFormViewModel";
import { signOut } from "../signOut";
import { ProfileTopType } from "./ProfileAlertViewModel";
import type { ProfileView } from "./ProfileView";

export interface ProfileState extends FormErrors {
  /** As the page found the member. What is typed never reaches this record, which is the whole app's. */
  user?: User;
  isLoading: boolean;
  isLoyalty: boolean;
  oldEmail: string;
  /** Once given, it holds for as long as the page is open. */
  newEmailConfirmed: boolean;
}

const LOCKED = ["password", "code", "newpassword", "confirmpassword", "confirmnewpassword"];

/** The text of each field; `save` does not compile while it lacks one. */
const fieldsOf = (user?: User) => ({
  firstname: user?.firstName ?? "",
  lastname: user?.lastName ?? "",
  email: user?.email ?? "",
  password: "",
});

export class ProfileViewModel extends AccountFormViewModel<ProfileState> {
  private readonly profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  /**
   * Held outside the state and filled in place, so `values` keeps returning the same object.
   */
  private readonly typed = fieldsOf();
  private stopFollowing?: () => void;

  constructor(view: ProfileView) {
    super(view);
    this.initialState({
      isLoading: true,
      isLoyalty: hasLoyaltyConsent(),
      oldEmail: "",
      newEmailConfirmed: false,
    });
  }

  async componentDidMount() {
    // Begins before the first await, so a change of consent while the user loads is not missed.
    this.stopFollowing = followLoyaltyConsent((isLoyalty) => this.setField({ isLoyalty }));
    const user = await currentUser();
    if (!this.isMounted) return;
    // Has to come before `setField`, which ends the loading and so mounts the fields, and which
    // reads `oldEmail` from here. With no user the texts are empty and `canBeChanged` locks every
    // field.
    Object.assign(this.typed, fieldsOf(user));
    this.setField({ user, isLoading: false, oldEmail: this.typed.email });
  }

  componentWillUnmount() {
    this.stopFollowing?.();
  }

  handleValue(name: string) {
    // The code has no entry in `typed`: it is shown from the loaded user and is not taken from the
    // form on saving.
    return name === "code" ? this.state().user?.loyaltyCard?.code : super.handleValue(name);
  }

  /** True means locked. The address of a social sign-in is the provider's. */
  canBeChanged(name: string) {
    if (!this.state().user || LOCKED.includes(name)) return true;
    return name === "email" && SocialNetworkHelper.isLoggedWithSocialNewtork();
  }

  handleClick() {
    const { user, oldEmail, newEmailConfirmed } = this.state();
    if (!user) return;
    const { DISPLAY_PROFILE_ORDER_PARTONE, DISPLAY_PROFILE_ORDER_PARTTWO } = SettingConstants;
    // Example: the address was A and B is typed. The first press opens the popup, and no field is
    // checked yet. Once confirmed, the same method runs again, passes this test and goes on to the
    // checks and to `save`. An unchanged address skips the popup.
    if (this.typed.email !== oldEmail && !newEmailConfirmed) this.askAboutEmail();
    else if (this.verifyKinds([...DISPLAY_PROFILE_ORDER_PARTONE, ...DISPLAY_PROFILE_ORDER_PARTTWO]))
      this.save(user);
  }

  confirmPopup() {
    // The second run waits for the callback because `handleClick` reads the flag from the state;
    // called at once, it could still see false and open the popup again.
    if (this.isMounted) this.setField({ newEmailConfirmed: true }, () => this.handleClick());
  }

  /** An account of a social network has no password to confirm. */
  onClick() {
    this.navigate(SocialNetworkHelper.isLoggedWithSocialNewtork() ? "deleteaccount" : "confirmpassword");
  }

  handleProfileTopContainer() {
    const { user } = this.state();
    // The advanced profile has precedence: a member who lacks both is invited to that first, and
    // to two-factor sign-in once `isAdvanced` is set and the setting allows it.
    if (!user?.isAdvanced) return ProfileTopType.ADVANCE_PROFILE;
    const lacksTwoFactor = SettingConstants.DOUBLE_AUTHENTIFICATION_ACTIVATED && !user.isTwoFactorEnabled;
    return lacksTwoFactor ? ProfileTopType.DOUBLE_AUTH : undefined;
  }

  protected values() {
    return this.typed;
  }

  private askAboutEmail() {
    this.showPopUp(
      <PopupGenericView height={isShortPhone() ? "45%" : "30%"}>
        <MessagePopup
          title="popup.profile.validation.title"
          description="popup.profile.validation.description"
          buttonText="popup.profile.validation.buttontext"
          onClick={() => this.confirmPopup()}
        />
      </PopupGenericView>,
    );
  }

  /** The platform takes the record whole: its other members must be the newest that the app knows. */
  private save(found: User) {
    const { firstname: firstName, lastname: lastName, email, password: _locked, ...unsaved } = this.typed;
    // Does nothing at run time. The line above takes out four names; a fifth key in `fieldsOf`
    // would stay in `unsaved` as a string, which does not fit `never`, and the compiler stops.
    unsaved satisfies Record<string, never>;
    // The clone keeps the typed values out of the manager's own record, so a refused save leaves
    // the app unchanged. The user found at mount serves when the manager has none.
    const user = { ...UtilHelper.clone(this.profiles._user ?? found), firstName, lastName, email };
    return hearOut(
      this,
      "save",
      (onError, onSuccess) => new UserOperation().Put(user, onError, onSuccess),
      (failure) => ErrorManagementHelper.getTrevixError(failure),
      () => this.handleSaved(),
    );
  }

  private handleSaved() {
    // With a confirmed address `signOut` clears the token and opens the home module, so no fresh
    // profile is fetched. The alert follows in both cases.
    if (this.state().newEmailConfirmed) {
      signOut(this);
    } else {
      this.profiles.getFreshProfile();
      if (this.isMounted) this.navigateToPrevious();
    }
    showAlert(this.translate("profile.success.update"));
  }
}

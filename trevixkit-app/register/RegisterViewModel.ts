/*
 * Holds the typed form, the consents and the page number, and takes a registration from the button
 * to the signed-in visitor. A click verifies the form, then the consents; submit may lead through
 * another page first, and register sends the request and signs in with what was sent. Whether
 * optinManager exists decides between the two consent schemes. Parameters from an earlier visit
 * are taken once at construction and refill the form. RegisterViewModelV2 overrides the protected
 * steps to run the same course over several pages.
 */
import { Application, type ContentView, type HttpFailure } from "framework";
import {
  ErrorManagementHelper,
  ExtendedTextTypes,
  type FieldName,
  type LegalType,
  type Optin,
  ProfileHelper,
  SocialNetworkType,
  SwitchTypes,
} from "platform-client";
import { createRef } from "react";
import { Keyboard, type ScrollView } from "react-native";
import { type FormErrors, FormViewModel } from "../Common/Forms/FormViewModel";
import { legalPageOf } from "../Common/Gdpr/legalPage";
import { secondScheme } from "../Common/Gdpr/secondScheme";
import { KitManagers } from "../Common/Registries/KitManagers";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import type { Pager } from "../Common/Widgets/Pager";
import { endSignIn } from "../login/endSignIn";
import { isUnconfirmed, signInWithPassword } from "../login/passwordSignIn";
import { generalPage } from "../settings/legal/generalPage";
import {
  askAboutKnownAddress,
  type RegisterForm,
  registerRequest,
  sendRegistration,
} from "./emailRegistration";
import { KNOWN_ADDRESS } from "./registerOnce";

export interface RegisterState extends FormErrors {
  register: RegisterForm;
  /** The box of the first consent scheme. */
  isCheck: boolean;
  isFriendLoyaltyCheck: boolean;
  isLoading: boolean;
  /** A mark for the box of the first scheme, or one for each consent of the second. */
  shouldShowErrorCheck: boolean[];
  /** The visitor has a loyalty card. */
  shouldCheckCode: boolean;
  /**
   * Index into DISPLAY_REGISTER_ORDER. One past the end is allowed and focuses nothing.
   */
  currentInputIndexFocused: number;
  /** The consent manager's own records. */
  optins: Optin[];
  /**
   * Panel of the pager, counted from 0. Change it through turnTo, which moves the pager as well.
   */
  page: number;
}

/** What comes back from a legal text or from the card transfer. */
export interface RegisterParameters {
  /**
   * The whole state, as handleTextClick gave it to the legal page.
   */
  state?: Partial<RegisterState>;
  /**
   * The form alone, as submit gave it to the page before registration.
   */
  result?: RegisterForm;
  /**
   * The form alone, as handlePressCheckText gave it to the legal page. It wins over the other two.
   */
  register?: RegisterForm;
  /** "register" opens the consents. */
  page?: string;
}

export type RegisterEntry = ExtendedTextTypes | SwitchTypes;

/**
 * Spread beneath the values brought back, so that a field missing there is an empty string and not
 * undefined.
 */
export const emptyForm: RegisterForm = {
  firstname: "",
  lastname: "",
  email: "",
  password: "",
  confirmpassword: "",
  code: "",
  friendLoyaltyCode: "",
};

/**
 * The key of an entry in the form. The switch is no text type, so its name is given here and not
 * asked of ProfileHelper.
 */
export const nameOf = (entry: RegisterEntry) =>
  entry === SwitchTypes.CODE ? "code" : ProfileHelper.getName(entry);

export class RegisterViewModel extends FormViewModel<object, RegisterState> {
  readonly pager = createRef<Pager>();
  readonly scroller = createRef<ScrollView>();
  readonly consents = Application.current.resolve(KitManagers.GDPR_MANAGER);
  /**
   * Also the sign of the scheme in force: present means the second, with its list of consents;
   * absent means the first, with its one box.
   */
  readonly optinManager = secondScheme();
  /**
   * Has to be a field with an initial value: the constructor body calls firstValues, which reads
   * it.
   */
  protected readonly opening = this.takeParameters<RegisterParameters>() ?? {};

  // biome-ignore lint/suspicious/noExplicitAny: either page, with its own view model
  constructor(view: ContentView<object, RegisterState, any>) {
    super(view);
    this.initialState({
      register: this.firstValues(),
      isCheck: false,
      isFriendLoyaltyCheck: false,
      isLoading: false,
      shouldShowErrorCheck: [],
      shouldCheckCode: false,
      currentInputIndexFocused: 0,
      optins: [],
      page: 0,
    });
  }

  /**
   * Waits for the consents before turning, so the panel opens with its marks in place. Without a
   * second scheme loadOptins answers false and the form stays.
   */
  async componentDidMount() {
    if ((await this.loadOptins()) && this.opening.page === "register") this.turnTo(1, false);
  }

  changeCurrentFocusedInput(currentInputIndexFocused: number) {
    this.setField({ currentInputIndexFocused });
  }

  /**
   * The code is emptied on ticking and on unticking, so the field opens blank whenever the box is
   * ticked again.
   */
  handleMemberClick() {
    this.handleChangeText("", "friendLoyaltyCode");
    this.setField({ isFriendLoyaltyCheck: !this.state().isFriendLoyaltyCheck });
  }

  /**
   * An error shown for the code is taken away in either position of the switch, as the answer may
   * have made the code irrelevant.
   */
  handleChangeLabel(kind: ExtendedTextTypes, shouldCheckCode: boolean) {
    if (kind !== ExtendedTextTypes.CODE) return;
    this.hideError("code");
    this.setField({ shouldCheckCode });
  }

  /**
   * An empty list unticks the box and shows the mark at once; [0] ticks it and clears the mark.
   */
  handleCheck(ticked: number[]) {
    const isCheck = ticked.length > 0;
    this.setField({ isCheck, shouldShowErrorCheck: [!isCheck] });
  }

  /**
   * Writes into the consent manager's own record, so the empty setField is there just to draw
   * again. An id that is not in the list is ignored. Unticking a mandatory consent at place 2 sets
   * mark 2, ticking it clears the mark; an optional one leaves the marks alone.
   */
  handlePressCheck({ id }: Optin, isChecked: boolean) {
    const { optins, shouldShowErrorCheck } = this.state();
    const place = optins.findIndex((optin) => optin.id === id);
    if (place < 0) return;
    optins[place].isChecked = isChecked;
    if (optins[place].isMandatory) shouldShowErrorCheck[place] = !isChecked;
    this.setField({});
  }

  /**
   * Changes the records in place too, hence the empty setField afterwards.
   */
  handleOnPressCheckAll(isChecked: boolean) {
    for (const optin of this.state().optins) optin.isChecked = isChecked;
    this.setField({});
  }

  handleOnPressBack() {
    this.turnTo(0, false);
  }

  /** The legal page hands its parameters back, and with them what was typed. */
  handleTextClick(type?: LegalType | "") {
    const page = generalPage(type);
    if (page)
      this.navigateToModulePage(ModulesConstants.MODULE_SETTINGS, page, true, { state: this.state() });
  }

  /**
   * Opens the legal text behind a link, if the manager knows a type for it. The form and the page
   * name travel along, so that on return firstValues refills the fields and the consents open
   * again. What keptOverLegalText adds is spread first and cannot replace them.
   */
  handlePressCheckText(link: number, optin: Optin) {
    const type = this.optinManager?.getLegalType(optin, link);
    if (!type) return;
    const parameters = {
      ...this.keptOverLegalText(),
      type,
      register: this.state().register,
      page: "register",
    };
    this.navigateToModulePage(ModulesConstants.MODULE_SETTINGS, legalPageOf(type), true, parameters);
  }

  /**
   * The form is verified before anything else, so its errors appear even when the box of the first
   * scheme is what stops the visitor. Under the second scheme a filled form opens the consents on
   * the first click; the click there comes with `true` and submits, or loads the consents again if
   * they are lacking.
   */
  handleClick(fromOptins = false) {
    const isFilled = this.verifyForm();
    if (!this.optinManager && !this.state().isCheck) this.setField({ shouldShowErrorCheck: [true] });
    else if (!isFilled) return;
    else if (this.optinManager && !fromOptins) this.askConsents();
    else if (this.lacksOptins()) this.reloadOptins();
    else this.submit();
  }

  /**
   * First called with false. If the address turns out to be known, the visitor is asked and a yes
   * calls it again with true, building a new request from the form as it is then. A friend's code
   * goes along if its box is ticked and the text is not empty; otherwise it is undefined.
   */
  register(isMailConfirmed: boolean) {
    const { register: form, isFriendLoyaltyCheck, optins } = this.state();
    const friendLoyaltyCode = (isFriendLoyaltyCheck && form.friendLoyaltyCode) || undefined;
    const request = registerRequest(form, isMailConfirmed, { friendLoyaltyCode, optins });
    this.setField({ isLoading: true });
    sendRegistration(this, request, this.fail, (answer) => {
      // Stands before the mounted check, so the consents are kept on the phone even if the visitor
      // has left the page meanwhile.
      this.keepOptins();
      if (!this.isMounted) return;
      if (answer !== KNOWN_ADDRESS) return this.signIn(request);
      // Signing in goes on under the same loading sign, but the question waits for the visitor, so
      // the sign has to go first.
      this.setField({ isLoading: false });
      askAboutKnownAddress(() => this.register(true));
    });
  }

  handleSuccessLogin(type: SocialNetworkType) {
    return endSignIn(this, type, { leave: () => this.navigateToModule(ModulesConstants.MODULE_HOME) });
  }

  /**
   * Called from the constructor. The first source present is taken whole, not merged with the
   * others: with both `register` and `result` given, `result` is ignored.
   */
  protected firstValues(): RegisterForm {
    const { state, result, register } = this.opening;
    return { ...emptyForm, ...(register ?? result ?? state?.register) };
  }

  protected values() {
    return this.state().register;
  }

  /** The two codes count only while their fields show. */
  protected check(name: FieldName, value?: string) {
    if (name === "code" && !this.state().shouldCheckCode) return "correct";
    if (name === "friendLoyaltyCode" && !this.state().isFriendLoyaltyCheck) return "correct";
    return super.check(name, value);
  }

  /**
   * Goes through the configured entries, so a field left out of that setting is not checked here.
   */
  protected verifyForm() {
    return this.verifyAll(SettingConstants.DISPLAY_REGISTER_ORDER.map(nameOf));
  }

  /** Answers whether the page has a place for consents, and is still there. */
  protected async loadOptins() {
    const manager = this.optinManager;
    if (!manager) return false;
    // The page may be gone after this wait. False then tells the callers to leave the state alone.
    await manager.getFreshOptins(true);
    if (!this.isMounted) return false;
    const optins = manager.getOptins();
    // Marks and consents are set together and have the same length, because the marks are looked
    // up by position.
    this.setField({ optins, shouldShowErrorCheck: optins.map(() => false) });
    return true;
  }

  /** Their load has failed or is under way: the account would be made without the mandatory ones. */
  protected lacksOptins() {
    return this.optinManager?.isLoadingOptins === true;
  }

  /**
   * Tries once more behind the loading sign. If the consents are still lacking, fail ends the
   * loading and reports an error without a failure object; the visitor has to click again.
   */
  protected async reloadOptins() {
    this.setField({ isLoading: true });
    if (!(await this.loadOptins())) return;
    if (this.lacksOptins()) this.fail();
    else this.setField({ isLoading: false });
  }

  /**
   * The refs are empty until the page is drawn, hence the optional calls. The scroll view is
   * shared by the panels, so a turn from far down a long one would otherwise open the next one
   * midway.
   */
  protected turnTo(page: number, animated: boolean) {
    Keyboard.dismiss();
    this.pager.current?.goTo(page, animated);
    this.scroller.current?.scrollTo({ y: 0, animated: false });
    this.setField({ page });
  }

  /**
   * Further parameters to carry through the legal page; a subclass with more to keep overrides it.
   */
  protected keptOverLegalText(): object {
    return {};
  }

  /**
   * If the setting names a page to visit first, that page gets the form as `result` and nothing is
   * sent from here. Otherwise the registration goes out with the address unconfirmed.
   */
  protected submit() {
    const [pageBefore] = SettingConstants.DISPLAY_PAGES_BEFORE_REGISTER;
    if (pageBefore) this.navigate(pageBefore, true, { result: this.state().register, type: "register" });
    else this.register(false);
  }

  /** On this phone only: the registration has carried them to the platform. */
  protected keepOptins() {
    for (const optin of this.state().optins) this.optinManager?.saveOptin(optin, false);
  }

  /** With what was sent: the visitor may have typed on since. */
  protected signIn({ email, password }: Pick<RegisterForm, "email" | "password">) {
    signInWithPassword(
      this,
      { email, password },
      () => this.handleSuccessLogin(SocialNetworkType.NORMAL),
      (failure) => this.handleFailedLogin(failure),
    );
  }

  /**
   * The account exists by now, so an unconfirmed address leads to its validation page with the
   * credentials, provided the setting asks for validation. Other failures are reported on this
   * page.
   */
  protected handleFailedLogin(failure: HttpFailure) {
    const { email, password } = this.state().register;
    if (SettingConstants.EMAIL_VALIDATION && isUnconfirmed(failure)) {
      this.navigate("emailvalidation", true, { email, password });
    } else this.fail(failure);
  }

  /**
   * An arrow function, because it is passed on as a bare callback and still needs `this`.
   */
  protected fail = (failure?: HttpFailure) => {
    this.setField({ isLoading: false });
    ErrorManagementHelper.getTrevixError(failure);
  };

  private askConsents() {
    this.turnTo(1, false);
    if (this.lacksOptins()) this.reloadOptins();
  }
}

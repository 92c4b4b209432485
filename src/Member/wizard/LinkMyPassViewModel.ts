/*
 * Runs the wizard that ties a stored pass to the person who will use it. On opening it reads the
 * pass and asks the gates for the member's profile; until that is over, the first step cannot be
 * left. Changes from the controls go through `fill` into one form object, and `navigateToNextStep`
 * checks that form before `enter` moves on. A member whom the gates know takes a short cut from
 * the first step, while everybody else goes on to the recap and is registered there. Both ways end
 * in `showSuccess`.
 */
import { showAlert } from "device/alert";
import { pickSmallPhoto } from "device/imagePicker";
import { Application, ContentViewModel, Managers } from "framework";
import { ignore, ManagersConstants } from "platform-client";
import { countryLabels } from "../../Common/Address/countries";
import { DateFormatHelper } from "../../Common/DateFormatHelper";
import { StorageKeys } from "../../Common/StorageKeys";
import { type GantnerProfile, MemberCardService } from "../../Services/MemberCardService";
import { linkToMe, usesOwnPass } from "../linkedToMe";
import type { PassRow } from "../passes/passRows";
import type { LinkedPerson } from "../passes/SuccessfulLinkingViewModel";
import { hasPhoto } from "../passTexts";
import { isOfAge } from "./ageBounds";
import { type Beneficiary, checkPostCode } from "./beneficiary";
import type { LinkMyPassView } from "./LinkMyPassView";
import { Registration } from "./Registration";

/**
 * The order matters to `back` and to the progress strip, which both go by the index. The way
 * forward is spelled out separately in `navigateToNextStep`, so a new step has to be added in both
 * places.
 */
export const steps = ["TYPE", "NAME", "SEXE", "DDN", "LOCALITY", "PICTURE", "RECAP"] as const;
export type Step = (typeof steps)[number];

export interface LinkMyPassState {
  step: Step;
  user: Beneficiary;
  countries: string[];
  /** Only how the button looks: it always takes a press. */
  nextButtonActive: boolean;
  /** While the gates are asked what they know of the member, and again during the registration. */
  isLoading: boolean;
  /**
   * Set on leaving the first step: true when the member goes on for themselves, false for somebody
   * else.
   */
  isCompleteMyProfile: boolean;
  /** The gates have the member's photo. */
  hasAlreadyAnAccount: boolean;
  /**
   * Makes the form start with somebody else as the beneficiary.
   */
  hasAlreadyLinkAPass: boolean;
  isChildPass: boolean;
  /**
   * Undefined until the gates have answered, and still so if the request fails.
   */
  myProfile?: GantnerProfile | null;
  isPictureLoading: boolean;
}

/** What a card shows. A photo as the camera takes it is too long on its way. */
const LARGEST = { width: 1200, height: 1200 };

/** The steps that want something typed or chosen, and whether the form has it. */
const isFilled: Partial<Record<Step, (user: Beneficiary) => boolean>> = {
  NAME: ({ firstName, lastName }) => firstName !== "" && lastName !== "",
  // A country is chosen from the start, so in a fresh form it is the postcode that is missing.
  LOCALITY: ({ country, postalCode }) => country !== "" && postalCode !== "",
  PICTURE: ({ pictureUrl }) => pictureUrl !== "",
};

export class LinkMyPassViewModel extends ContentViewModel<object, LinkMyPassState> {
  private readonly registration = new Registration();
  /** Read from the storage when the page opens. */
  private pass?: PassRow;
  /**
   * Locks both ways of linking against a second press. It is released only when a registration
   * fails; after a success it stays set.
   */
  private isLinking = false;

  constructor(view: LinkMyPassView) {
    super(view);
    const countries = countryLabels();
    // Local midnight on 1 January of this year. For a pass such as "(3-11 ans)" this is too young,
    // so the date step refuses it until another day is chosen.
    const birthDate = new Date(new Date().getFullYear(), 0, 1);
    this.initialState({
      step: "TYPE",
      user: {
        firstName: "",
        lastName: "",
        headOfFamily: true,
        sex: "M",
        birthDate,
        birthDateAsString: DateFormatHelper.dateToString(birthDate),
        country: countries[0],
        postalCode: "",
        pictureUrl: "",
      },
      countries,
      nextButtonActive: true,
      isLoading: true,
      isCompleteMyProfile: false,
      hasAlreadyAnAccount: false,
      hasAlreadyLinkAPass: false,
      isChildPass: false,
      isPictureLoading: false,
    });
  }

  async componentDidMount() {
    const pass = await Application.current
      .resolve(Managers.STORAGE_MANAGER)
      .fetch<PassRow>(StorageKeys.PASS_TO_LINK);
    const hasAlreadyLinkAPass = await usesOwnPass();
    // The page may have been left during the two reads above.
    if (!this.isMounted) return;
    if (!pass) return this.navigate("memberPass", false);
    this.pass = pass;
    // Before the request, which may be slow or fail: a child's pass must never go to the parent.
    const isChildPass = pass.PassName.toLowerCase().includes("enfant");
    // The member is proposed only if the pass is not a child's and they have no pass of their own
    // yet.
    const user = { ...this.state().user, headOfFamily: !isChildPass && !hasAlreadyLinkAPass };
    this.setField({ isChildPass, hasAlreadyLinkAPass, user });
    // A failure is ignored: `hasAlreadyAnAccount` stays false and the member goes through the
    // whole form.
    await new MemberCardService().getGantnerProfile(
      (myProfile) => this.setField({ myProfile, hasAlreadyAnAccount: hasPhoto(myProfile) }),
      ignore,
    );
    // Ends the wait whether or not a profile came, unless a linking is under way, which keeps its
    // loading sign.
    if (this.isMounted) this.setField({ isLoading: this.isLinking });
  }

  /**
   * Gives the Android key the same path as the back pill; `true` tells that the press has been
   * dealt with.
   */
  OnBackAndroidPressed() {
    this.back();
    return true;
  }

  back() {
    // On the first step the index is -1, which yields `undefined` and leaves the wizard.
    const before = steps[steps.indexOf(this.state().step) - 1];
    if (before) this.navigateToStep(before);
    else this.navigateToPrevious();
  }

  /**
   * Checks nothing and leaves the form as it is, so what was typed is still there on the way back.
   */
  navigateToStep(step: Step) {
    this.setField({ step });
  }

  async navigateToNextStep() {
    const { step, user } = this.state();
    // Steps without an entry in `isFilled` count as complete. The birth date has its own check
    // below, because it depends on the pass.
    const isComplete = isFilled[step]?.(user) ?? true;
    switch (step) {
      case "TYPE":
        return this.leaveTypeStep();
      case "NAME":
        return isComplete ? this.enter("SEXE") : this.refuse("passPage.linkPass.form.error.name");
      case "SEXE":
        return this.enter("DDN");
      case "DDN":
        return this.checkDate() ? this.enter("LOCALITY") : this.refuse("passPage.linkPass.form.error.date");
      case "LOCALITY":
        return isComplete ? this.leaveLocalityStep() : this.refuse("passPage.linkPass.form.error.country");
      case "PICTURE":
        return isComplete ? this.enter("RECAP") : this.refuse("passPage.linkPass.form.error.picture");
    }
  }

  checkDate() {
    // Without a pass the name is empty, names no ages and lets any date through.
    return isOfAge(this.state().user.birthDate, this.pass?.PassName ?? "", new Date());
  }

  handleFirstnameChanged(firstName: string) {
    this.fill({ firstName });
  }

  handleLastnameChanged(lastName: string) {
    this.fill({ lastName });
  }

  handleSexChanged(sex: Beneficiary["sex"]) {
    this.fill({ sex });
  }

  handlHeadOfFamilyChanged(headOfFamily: boolean) {
    this.fill({ headOfFamily });
  }

  handleDateChanged(birthDate: Date) {
    // The date and its text change together, so that the form never shows another day than it
    // sends.
    this.fill({ birthDate, birthDateAsString: DateFormatHelper.dateToString(birthDate) });
  }

  handlePostalCodeChanged(postalCode: string) {
    this.fill({ postalCode });
  }

  handleCountryChanged(country: string) {
    this.fill({ country });
  }

  async takePicture() {
    if (this.state().isPictureLoading) return;
    this.setField({ isPictureLoading: true });
    // `refuse` returns `undefined`, so after the alert a failure goes on like a picker that was
    // closed: the earlier photo stays and the loading sign is taken away.
    const photo = await pickSmallPhoto(LARGEST).catch(() => this.refuse("generic.erroroccured"));
    if (photo?.uri) this.fill({ pictureUrl: photo.uri, pictureData: photo.base64 });
    this.setField({ isPictureLoading: false });
  }

  /**
   * Called with the finished form. After a failure the lock opens for another try, and
   * `registration` is kept for the life of the page, so an unchanged form reuses the person
   * already made.
   */
  async linkPass() {
    if (this.isLinking || !this.pass) return;
    const { user } = this.state();
    this.isLinking = true;
    this.setField({ isLoading: true });
    if (await this.registration.linkPass(user, this.pass.Id)) return this.showSuccess(user);
    this.isLinking = false;
    this.setField({ isLoading: false });
  }

  /** The gates know the member already, and take every pass without a holder for theirs. */
  async linkOnlyPass() {
    if (this.isLinking || !this.pass) return;
    this.isLinking = true;
    await linkToMe(this.pass.Id);
    this.showSuccess(this.state().myProfile ?? {});
  }

  /**
   * Parts the ways: a member known at the gates is linked at once, an unknown one gets the form
   * with the account's names filled in, and for somebody else the form is entered as it stands.
   */
  private leaveTypeStep() {
    const { user, hasAlreadyAnAccount, isLoading } = this.state();
    // While loading, `hasAlreadyAnAccount` may still be false for a member the gates do know, who
    // would then be registered anew.
    if (!this.pass || isLoading) return;
    if (user.headOfFamily && hasAlreadyAnAccount) return this.linkOnlyPass();
    this.setField({ isCompleteMyProfile: user.headOfFamily });
    if (!user.headOfFamily) return this.enter("NAME");
    const profile = Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getProfile();
    this.enter("NAME", { ...user, firstName: profile?.firstName ?? "", lastName: profile?.lastName ?? "" });
  }

  private async leaveLocalityStep() {
    const { user } = this.state();
    // Comparing the form by identity is enough afterwards, because `fill` puts a new object in
    // place for each change.
    const isKnown = await checkPostCode(user.country, user.postalCode);
    // The first look-up waits for its list, and the visitor may have typed on or gone back.
    if (!this.isMounted || this.state().step !== "LOCALITY" || this.state().user !== user) return;
    if (isKnown) this.enter("PICTURE");
    else showAlert(this.translate("attention"), this.translate("invalidPostalCode"));
  }

  /**
   * Steps with something to fill in set the look of the button anew; the others keep the look it
   * had. Entering NAME with empty names makes it faint.
   */
  private enter(step: Step, user = this.state().user) {
    this.setField({ step, user, nextButtonActive: isFilled[step]?.(user) ?? this.state().nextButtonActive });
  }

  private fill(fields: Partial<Beneficiary>) {
    const { step, nextButtonActive } = this.state();
    const user = { ...this.state().user, ...fields };
    // In place too: the phone may fill in both names before the page is drawn again.
    this.state().user = user;
    // Once active, the button stays so while the visitor types, even if a field is emptied again;
    // the press itself is then refused.
    this.setField({ user, nextButtonActive: nextButtonActive || Boolean(isFilled[step]?.(user)) });
  }

  /**
   * Returning `undefined` lets it serve both as the outcome of a step and as the missing photo in
   * `takePicture`.
   */
  private refuse(key: string): undefined {
    showAlert("", this.translate(key));
  }

  /**
   * Takes the form or the gates' profile and passes on just these four fields. If the page has
   * been left, the pass is linked all the same and only the move is dropped.
   */
  private showSuccess({ birthDate, firstName, lastName, pictureUrl }: LinkedPerson) {
    if (this.isMounted)
      this.navigate("successfullLinking", true, { birthDate, firstName, lastName, pictureUrl });
  }
}

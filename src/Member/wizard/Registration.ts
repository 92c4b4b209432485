import { showAlert } from "device/alert";
import { Application, Managers, translate } from "framework";
import { ignore, ManagersConstants } from "platform-client";
import { StorageKeys } from "../../Common/StorageKeys";
import { MemberCardService, type SubscriptionLink } from "../../Services/MemberCardService";
import { linkToMe, type PassId } from "../linkedToMe";
import { type Beneficiary, gantnerPerson } from "./beneficiary";

/** Makes a beneficiary known at the gates and gives them a pass. */
export class Registration {
  private readonly service = new MemberCardService();
  /** Somebody whose link has failed: the next try must not make a second person of them. */
  private registered?: { form: string; personId: SubscriptionLink["personId"] };

  /** True when the pass has its beneficiary. */
  async linkPass(form: Beneficiary, passId: PassId) {
    const personId = await this.personOf(form);
    if (personId === undefined) return false;
    if (form.headOfFamily) {
      await linkToMe(passId);
      return true;
    }
    let isLinked = false;
    await this.service.linkSubscription(
      { personId, subscriptionId: passId },
      () => {
        isLinked = true;
      },
      ignore,
    );
    return isLinked;
  }

  private async personOf(form: Beneficiary) {
    const content = JSON.stringify(form);
    if (this.registered?.form === content) return this.registered.personId;
    const personId = await this.register(form);
    if (personId !== undefined) this.registered = { form: content, personId };
    return personId;
  }

  private async register(form: Beneficiary) {
    const profile = await Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
    // Without it the member would become a person without an account. The failure has been shown.
    if (form.headOfFamily && !profile) return undefined;
    await Application.current
      .resolve(Managers.STORAGE_MANAGER)
      .store(StorageKeys.IS_COMPLETE_MY_PROFILE, null);
    const person = await gantnerPerson(form, form.headOfFamily ? profile : undefined, new Date());
    let personId: SubscriptionLink["personId"] | undefined;
    await this.service.registerGantnerProfile(
      person,
      (id) => {
        personId = id ?? undefined;
      },
      ignore,
    );
    if (personId === undefined) showAlert(translate("errorCreatingPerson"));
    return personId;
  }
}

import { type ExtendedTextTypes, ProfileHelper } from "platform-client";
import { type FormErrors, FormViewModel } from "../Common/Forms/FormViewModel";

/** Of the forms that change an account. They take every text as it is typed. */
export abstract class AccountFormViewModel<State extends FormErrors> extends FormViewModel<object, State> {
  /** A field that the host lists and the form has no check for lets nothing be saved. */
  protected verifyKinds(kinds: ExtendedTextTypes[]) {
    return super.verifyKinds(kinds) && kinds.every((kind) => ProfileHelper.getName(kind) in this.values());
  }

  protected tidy(text: string) {
    return text;
  }
}

import { type ExtendedTextTypes, ProfileHelper } from "platform-client";
import { type FormErrors, FormViewModel } from "../Common/Forms/FormViewModel";

/** Of the forms that change an account. They take every text as it is typed. */
export abstract class AccountFormViewModel<State extends FormErrors> extends FormViewModel<object, State> {
  /** A field that the host lists and the form does not keep lets nothing be saved. */
  protected verifyKinds(kinds: ExtendedTextTypes[]) {
    const isKept = (kind: ExtendedTextTypes) => ProfileHelper.getName(kind) in this.values();
    return super.verifyKinds(kinds) && kinds.every(isKept);
  }

  protected tidy(text: string) {
    return text;
  }
}

import { type ExtendedTextTypes, ProfileHelper } from "platform-client";
import { type FormErrors, FormViewModel } from "../Common/Forms/FormViewModel";

/** Of the forms that change an account. They take every text as it is typed. */
export abstract class AccountFormViewModel<State extends FormErrors> extends FormViewModel<object, State> {
  /** A field that the host lists and the form does not keep lets nothing be saved. */
  protected verifyKinds(kinds: ExtendedTextTypes[]) {
    const unkept = kinds.filter((kind) => !(ProfileHelper.getName(kind) in this.values()));
    if (unkept.length > 0) console.warn("This form has no value for", unkept);
    return super.verifyKinds(kinds) && unkept.length === 0;
  }

  protected tidy(text: string) {
    return text;
  }
}

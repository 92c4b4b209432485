import { ContentViewModel } from "framework";
import {
  type ExtendedTextTypes,
  type FieldError,
  type FieldName,
  type FieldOutcome,
  fieldNamed,
  ProfileHelper,
} from "platform-client";
import { checkField, type FieldValues, fieldMessage } from "./fieldMessages";

/** The messages are keys. */
export type FormErrors = Partial<
  Record<`shouldShowError${FieldError}`, boolean> & Record<`errorMessage${FieldError}`, string>
>;

/** Of a form of text fields: typing hides a field's error, leaving the field checks it. */
export abstract class FormViewModel<Props, State extends FormErrors> extends ContentViewModel<Props, State> {
  /** The live record of what is typed. A field that it lacks keeps nothing and passes. */
  protected abstract values(): FieldValues;

  handleValue(name: string) {
    return this.keeps(name) ? this.values()[name] : undefined;
  }

  handleChangeText(text: string, name: string) {
    if (!this.keeps(name)) return;
    this.values()[name] = this.tidy(text, name);
    this.hideError(name);
  }

  /** Answers whether the value will do. Without `show` the visitor sees nothing of it. */
  handleVerification(value: string | undefined, name: string, show = true) {
    if (!this.keeps(name)) {
      // Its row stands in `formFields`, its value in no record: what is typed is lost.
      if (show) console.warn("This form has no value for", name);
      return true;
    }
    const outcome = this.check(name, value);
    const isCorrect = outcome === "correct";
    if (show) {
      const message = fieldMessage(name, outcome);
      const errors: FormErrors = this.state();
      errors[`shouldShowError${fieldNamed(name).error}`] = !isCorrect;
      if (message) errors[`errorMessage${fieldNamed(name).error}`] = message;
      this.setField({});
    }
    return isCorrect;
  }

  handleShowError(name: string) {
    return this.keeps(name) && this.state()[`shouldShowError${fieldNamed(name).error}`] === true;
  }

  handleMessageError(name: string) {
    const key = this.keeps(name) && this.state()[`errorMessage${fieldNamed(name).error}`];
    return key ? this.translate(key) : "";
  }

  /** Every field is checked, so that all errors show at once. */
  protected verifyAll(names: string[], show = true) {
    return names.map((name) => this.handleVerification(this.handleValue(name), name, show)).every(Boolean);
  }

  protected verifyKinds(kinds: ExtendedTextTypes[]) {
    return this.verifyAll(kinds.map(ProfileHelper.getName));
  }

  protected check(name: FieldName, value?: string): FieldOutcome {
    return checkField(name, value, this.values());
  }

  /** Keyboards put a blank behind an address that they complete. */
  protected tidy(text: string, name: FieldName) {
    return name === "email" || name === "confirmemail" ? text.trim() : text;
  }

  protected hideError(name: FieldName) {
    const errors: FormErrors = this.state();
    errors[`shouldShowError${fieldNamed(name).error}`] = false;
    this.setField({});
  }

  private keeps(name: string): name is FieldName {
    return fieldNamed(name) !== undefined && name in this.values();
  }
}

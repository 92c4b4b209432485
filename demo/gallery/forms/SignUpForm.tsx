/*
 * Shows a sign-up form of three fields and a button, with the platform's ProfileHelper supplying
 * types, titles, keyboards and checks. Typed text goes into the state, and a check reads it from
 * there when editing of a field ends or the button is pressed. Its outcome is stored per field and
 * turns into the error text at the next render.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { ExtendedTextTypes, ProfileHelper } from "platform-client";
import { GenericButtonView } from "../../../trevixkit-app/Common/Buttons/GenericButtonView";
import { FormTextInput } from "../../../trevixkit-app/Common/Forms/FormTextInput";

const { FIRSTNAME, EMAIL, PASSWORD } = ExtendedTextTypes;
/**
 * This order is both the order on screen and the order in which the return key moves on.
 */
const FIELDS = [FIRSTNAME, EMAIL, PASSWORD] as const;

type Field = (typeof FIELDS)[number];
type Outcome = ReturnType<typeof ProfileHelper.verifyEmail>;

interface SignUpState {
  texts: Record<Field, string>;
  /**
   * A field has no entry here until its first check.
   */
  outcomes: Partial<Record<Field, Outcome>>;
  /**
   * Index into FIELDS of the field that holds the focus, undefined before the first press.
   */
  focused?: number;
}

/** A form as the register page makes it: the return key leads to the next field, errors show on leaving one. */
export class SignUpForm extends ContentView<object, SignUpState> {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    this.state = { texts: { [FIRSTNAME]: "", [EMAIL]: "", [PASSWORD]: "" }, outcomes: {} };
  }

  render() {
    return (
      <>
        {FIELDS.map((field, index) => this.field(field, index))}
        <GenericButtonView
          title={this.binding.translate("register.v2.form.validate")}
          onPress={() => {
            // Three state updates follow each other here, which is why verify merges into the
            // latest outcomes.
            for (const field of FIELDS) this.verify(field);
          }}
        />
      </>
    );
  }

  private field(field: Field, index: number) {
    const { texts, outcomes, focused } = this.state;
    // An unchecked field counts as correct, so an empty form opens without errors.
    const outcome = outcomes[field] ?? "correct";
    // Return on the last field sets focused to 3, which matches no index, so no field takes the
    // focus.
    const isLast = index === FIELDS.length - 1;
    return (
      <FormTextInput
        key={field}
        type={ProfileHelper.getType(field)}
        title={ProfileHelper.getTranslations(field)}
        keyboardType={ProfileHelper.inputType(field)}
        value={texts[field]}
        onChangeText={(text) => this.setState({ texts: { ...this.state.texts, [field]: text } })}
        onEndEditing={() => this.verify(field)}
        onPress={() => this.setState({ focused: index })}
        onSubmitEditing={() => this.setState({ focused: index + 1 })}
        isFocused={focused === index}
        returnKeyType={isLast ? "done" : "next"}
        blurOnSubmit={isLast}
        showTextHelper
        isError={outcome !== "correct"}
        errorText={this.binding.translate(`error.${ProfileHelper.getName(field)}.message.${outcome}`)}
      />
    );
  }

  private verify(field: Field) {
    const text = this.state.texts[field];
    // The checks are wrapped in functions so that only the one for this field runs.
    const outcome = {
      [FIRSTNAME]: () => ProfileHelper.verifyText(text, () => {}),
      [EMAIL]: () => ProfileHelper.verifyEmail(text),
      [PASSWORD]: () => ProfileHelper.verifyPassword(text),
    }[field]();
    this.setState(({ outcomes }) => ({ outcomes: { ...outcomes, [field]: outcome } }));
  }
}

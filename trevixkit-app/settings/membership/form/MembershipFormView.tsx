/*
 * Draws the first page of a membership's form, with its title above and a confirm button below.
 * Each input reports its text to the view model, which writes accepted answers into the membership
 * record from the props and then calls `setField`. Rendering reads the fields back from that same
 * record, so the view holds no copy of the answers. Confirming only calls `onPressFinish`; the
 * page that owns the record does the rest.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView, ContentViewStyle } from "framework";
import type { MembershipMetadata } from "platform-client";
import { Text, View, type ViewStyle } from "react-native";
import { GenericButtonView } from "../../../Common/Buttons/GenericButtonView";
import { isShown, partsOf } from "../../../Common/PlatformForms/formRules";
import { kitText } from "../../../Common/Registries/kitText";
import { MembershipFieldHelper } from "./MembershipFieldHelper";
import { type MembershipFormProps, MembershipFormViewModel } from "./MembershipFormViewModel";

/** The fields by which a member joins or renews a membership. */
export class MembershipFormView extends ContentView<
  MembershipFormProps,
  object,
  MembershipFormViewModel,
  MembershipFormViewStyle
> {
  constructor(props: MembershipFormProps) {
    super(props);
    this.bind(new MembershipFormViewModel(this), new MembershipFormViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { membership, isButtonLoading, onPressFinish } = this.props;
    const fields = binding.membershipMetadatas();
    // Judged on the page's whole list, while the filter below draws only the fields that `isShown`
    // passes. Its negation is also the `isError` of each field, so that flag speaks for the form
    // and not for the single field.
    const isButtonActive = binding.check();
    return (
      <KeyboardScrollView bottomOffset={80} contentContainerStyle={style.form}>
        <Text role="heading" aria-level={2} style={style.heading}>
          {membership.membership?.title}
        </Text>
        {fields.filter((field) => isShown(fields, field)).map((field) => this.field(field, !isButtonActive))}
        <GenericButtonView
          rounded
          title={binding.translate("generic.confirm")}
          isDisabled={!isButtonActive}
          isLoading={isButtonLoading}
          onPress={onPressFinish}
        />
      </KeyboardScrollView>
    );
  }

  /**
   * `isError` matters to date fields alone, and `kept` to boxes alone; `getFieldByType` passes
   * both on for fields without choices.
   */
  private field(field: MembershipMetadata, isError: boolean) {
    const { binding, style } = this;
    // A box carries its title beside it.
    const hasTitle = Boolean(field.title) && partsOf(field).type !== "boolean";
    // The callback closes over this field, so the view model knows which answer a text belongs to.
    // The id as key keeps an input tied to its field when fields above it appear or vanish.
    return (
      <View key={field.id} style={style.field}>
        {hasTitle && <Text style={style.title}>{field.title}</Text>}
        {MembershipFieldHelper.getFieldByType(
          field,
          (text) => binding.handleChangeValue(field, text),
          isError,
          this.props.kept,
        )}
      </View>
    );
  }
}

class MembershipFormViewStyle extends ContentViewStyle {
  form: ViewStyle = { gap: 25, padding: 20, paddingBottom: 40 };
  heading = kitText("BOLD", 25);
  field: ViewStyle = { gap: 8 };
  title = kitText("BOLD", 16);
}

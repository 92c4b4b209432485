import type { MembershipDefinition, MembershipMetadata } from "platform-client";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { answerWith, isComplete } from "../../../Common/PlatformForms/formRules";
import { MembershipFieldHelper } from "./MembershipFieldHelper";

export interface MembershipParameters {
  state?: object;
}

export interface MembershipFormProps {
  /** The page's own record: the form writes the answers into it. */
  membership: MembershipDefinition;
  onPressFinish: () => void;
  isButtonLoading: boolean;
  /** What the page needs to show the form as it was, once a legal text has been read. */
  kept: MembershipParameters;
}

export class MembershipFormViewModel extends PlainViewModel<MembershipFormProps> {
  /** Only the first page is shown. */
  membershipMetadatas() {
    return this.props().membership.pages?.[0] ?? [];
  }

  handleChangeValue(field: MembershipMetadata, text: string) {
    const { checkField, validateField } = MembershipFieldHelper;
    if (checkField(field, text))
      answerWith(this.membershipMetadatas(), field, text, validateField(field, text));
    this.setField({});
  }

  check() {
    return isComplete(this.membershipMetadatas());
  }
}

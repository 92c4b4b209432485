/*
 * Builds the input for one field of a membership's form and judges the text typed into it. A field
 * with choices gets a choice input; otherwise its type picks a text, date, picture or tick-box
 * control. Answers travel as text whatever the control, so a ticked box is "true" and a picture is
 * its base64 string. Two checks serve the form's view model: a loose one that decides whether a
 * text is written at all, and a strict one whose result goes along with the written answer.
 */
import { LegalType, type MembershipMetadata } from "platform-client";
import { Text } from "react-native";
import { CheckBoxListView } from "velmora-ui";
import { openLegalText } from "../../../Common/Gdpr/legalPage";
import { bracedLinks, LinkTextHelper } from "../../../Common/Helpers/LinkTextHelper";
import { choiceInput, dateInput, type OnChange, textInput } from "../../../Common/PlatformForms/fieldInputs";
import {
  dayOf,
  isAccepted,
  isCorrect,
  partsOf,
  textOf,
  typedDay,
} from "../../../Common/PlatformForms/formRules";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";
import { ProfilePictureField } from "./ProfilePictureField";

/** What the fields of a membership's form take, and with what they ask for it. */
export class MembershipFieldHelper {
  /**
   * The gate in front of `validateField`: a text that fails here is never written to the field.
   * Pictures and boxes pass without `isAccepted`, since their text comes from a control and not
   * from typing.
   */
  static checkField(field: MembershipMetadata, text: string) {
    const { type } = partsOf(field);
    return type === "image" || type === "boolean" || isAccepted(field, text);
  }

  /** Its dates are those on which something ends: they lie after today. */
  static validateField(field: MembershipMetadata, text: string, today = new Date()) {
    const { type } = partsOf(field);
    // Text without a readable day counts as 0. The comparison is strict, so today's own date fails
    // and tomorrow's passes.
    if (type === "datetime") return (typedDay(text) ?? 0) > dayOf(today);
    // An unticked box sends "false", which `checkField` lets through but which is not valid here.
    if (type === "boolean") return text === "true";
    return type === "image" || isCorrect(field, text);
  }

  static getMatches = bracedLinks;

  static getFieldByType(field: MembershipMetadata, onChange: OnChange, isError: boolean, kept?: object) {
    // Choices win over the type: a "string" field with two choices is drawn by `choiceInput`,
    // which gets neither `isError` nor `kept`.
    return partsOf(field).choices.length > 0
      ? MembershipFieldHelper.getComplexType(field, onChange)
      : MembershipFieldHelper.getSimpleType(field, onChange, isError, kept);
  }

  static getComplexType = choiceInput;

  /** `kept` comes back from the text that a consent links to. */
  static getSimpleType(field: MembershipMetadata, onChange: OnChange, isError: boolean, kept?: object) {
    switch (partsOf(field).type) {
      case "string":
      case "listofstring":
        return textInput(field, onChange, SettingConstants.MEMBERSHIP_SHOW_INPUT_LABELS);
      case "int":
        return textInput(field, onChange);
      case "datetime":
        return dateInput(field, onChange, {
          hint: "membership.datetime.format.message.min",
          error: isError ? "membership.atetime.format.message.error" : undefined,
        });
      case "image":
        return <ProfilePictureField url={textOf(field)} text={field.title} onHandleUpload={onChange} />;
      case "boolean":
        // The box is a list of one row, so its only id is 0. A non-empty list of ticked rows
        // becomes "true", an empty one "false".
        return (
          <CheckBoxListView
            data={[boxLabel(field, kept)]}
            checkedIds={textOf(field) === "true" ? [0] : []}
            color={ColorConstants.COLOR_APP}
            OnClickedValue={(ticked) => onChange(String(ticked.length > 0))}
          />
        );
      default:
        // An unknown type draws no control, though the form still shows the field's title.
        return null;
    }
  }
}

/** The consent's sentence links to the privacy policy. */
function boxLabel({ name, title }: MembershipMetadata, kept?: object) {
  const style = kitText("REGULAR", 14);
  // The name is compared in lower case, so "OptIn" matches too. Other boxes, and those without a
  // name, show their title as plain text.
  if (name?.toLowerCase() !== "optin") return <Text style={style}>{title}</Text>;
  const links = MembershipFieldHelper.getMatches(title ?? "");
  // Cuts the first and last character from what is shown: `{terms}` becomes `terms`. `links` keeps
  // the uncut matches, which `transform` gets beside the labels.
  const labels = links.map((link) => link.slice(1, -1));
  const open = () => openLegalText(LegalType.CC_PRIVACYPOLICY, kept);
  return LinkTextHelper.transform(title ?? "", links, labels, open, { fontFamily: style.fontFamily }, style);
}

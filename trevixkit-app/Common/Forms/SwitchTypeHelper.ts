import { translate } from "framework";
import { ExtendedTextTypes, SwitchTypes } from "platform-client";
import type { SwitchLabel } from "./SwitchBar";

/** The yes/no questions of the registration form: so far, whether the visitor has a loyalty card. */
export class SwitchTypeHelper {
  static getLabels(type: SwitchTypes): SwitchLabel[] {
    if (type !== SwitchTypes.CODE) return [];
    return ["no", "yes"].map((label) => ({
      label,
      title: translate(`generic.${label}`) || label,
      image: "",
    }));
  }

  static getTitle(type: SwitchTypes) {
    return type === SwitchTypes.CODE ? "generic.switch.code.title" : "";
  }

  static getDescription(type: SwitchTypes) {
    return type === SwitchTypes.CODE ? "generic.switch.code.description" : "";
  }

  static getDefaultLabel(type: SwitchTypes) {
    return type === SwitchTypes.CODE ? "no" : "";
  }

  /** The kind of the text field that this answer asks for. */
  static shouldShowMore(label: string, type: SwitchTypes) {
    return label === "yes" ? SwitchTypeHelper.getExtendedTextType(type) : undefined;
  }

  static getExtendedTextType(type: SwitchTypes) {
    return type === SwitchTypes.CODE ? ExtendedTextTypes.CODE : undefined;
  }
}

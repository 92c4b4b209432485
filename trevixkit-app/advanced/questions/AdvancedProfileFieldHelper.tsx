/*
 * Decides for a question which typing is let through, which answer counts as valid, and which
 * input shows it. The two checks serve the page's view model on each change, while getFieldByType
 * serves its drawing and splits questions with choices from those without. All of it is static and
 * keeps no answers: those live in the question records.
 */
import type { Store, UserMetadata } from "platform-client";
import { choiceInput, dateInput, textInput } from "../../Common/PlatformForms/fieldInputs";
import {
  dayOf,
  holds,
  isAccepted,
  isCorrect,
  isNumber,
  looksLikeDate,
  partsOf,
  typedDay,
} from "../../Common/PlatformForms/formRules";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { FavoriteStorePickerView } from "./FavoriteStorePickerView";

/** The store picker hands over a store in place of a text. */
type OnAnswer = (text: string, store?: Store) => void;

/** What the questions of the advanced profile take as an answer, and with what they ask for it. */
export class AdvancedProfileFieldHelper {
  static storeKey = "FavoriteStores";
  static childrenKey = "Children";

  /**
   * Refers to the class by name, not by "this", because the page's view model takes this method
   * and validateField off the class before calling them.
   */
  static checkField(question: UserMetadata, text: string) {
    return question.name === AdvancedProfileFieldHelper.childrenKey
      ? isNumber(text)
      : isAccepted(question, text);
  }

  static validateField(question: UserMetadata, text: string, today = new Date()) {
    if (partsOf(question).type !== "datetime") return isCorrect(question, text);
    if (question.name?.toLowerCase() !== "birthdate") return looksLikeDate(text);
    const { ADVANCED_PROFILE_BIRTHDATE_MAX: oldest, ADVANCED_PROFILE_BIRTHDATE_MIN: youngest } =
      SettingConstants;
    // Text that gives no day fails, and both limits count as valid. The larger setting gives the
    // earliest day, the smaller one the latest.
    const born = typedDay(text);
    return born !== undefined && born >= dayOf(today, -oldest) && born <= dayOf(today, -youngest);
  }

  static getFieldByType(
    question: UserMetadata,
    onAnswer: OnAnswer,
    stores: Store[],
    isError: boolean,
    isEditable: boolean,
  ) {
    return partsOf(question).choices.length > 0
      ? AdvancedProfileFieldHelper.getComplexType(question, onAnswer)
      : AdvancedProfileFieldHelper.getSimpleType(question, onAnswer, stores, isError, isEditable);
  }

  static getComplexType = choiceInput;

  static getSimpleType(
    question: UserMetadata,
    onAnswer: OnAnswer,
    stores: Store[],
    isError: boolean,
    isEditable: boolean,
  ) {
    const { type } = partsOf(question);
    if (type === "datetime") {
      const error = isError ? "datetime.format.message.error" : undefined;
      return dateInput(question, onAnswer, { hint: "datetime.format.message.min", error, isEditable });
    }
    // This has to come before the last return, which would give the store question a plain text
    // field. The picker answers with an empty text and a store.
    if (type === "listofstring" && question.name === AdvancedProfileFieldHelper.storeKey) {
      return (
        <FavoriteStorePickerView
          stores={stores}
          isChosen={({ id }) => holds(question, id)}
          callback={onAnswer}
        />
      );
    }
    // A type outside these gives no input, so the page shows at most the question's title.
    return type === "string" || type === "int" || type === "listofstring"
      ? textInput(question, onAnswer)
      : null;
  }
}

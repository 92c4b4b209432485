import type { Store, UserMetadata } from "platform-client";
import { Animated, Easing } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { answerWith, isComplete, listOf, toggle } from "../../Common/PlatformForms/formRules";
import { AdvancedProfileFieldHelper } from "./AdvancedProfileFieldHelper";

export interface QuestionPageProps {
  /** The questionnaire's own records: the page writes the answers into them. */
  usermetadatas: UserMetadata[];
  /** From 0. */
  index: number;
  isLast: boolean;
  isLoadingPut: boolean;
  stores: Store[];
  /** The member has sent the questionnaire before. */
  isAdvanced: boolean;
  onPressBack: () => void;
  onPressNext: (questions: UserMetadata[]) => void;
  onPressFinish: (questions: UserMetadata[]) => void;
}

export const isStoreQuestion = (question?: UserMetadata) =>
  question?.name === AdvancedProfileFieldHelper.storeKey;

export class AdvancedProfileQuestionPageViewModel extends PlainViewModel<QuestionPageProps> {
  /** Of the bar: from 0, below the page, to 1, in its place. */
  readonly entry = new Animated.Value(0);

  componentDidMount() {
    Animated.timing(this.entry, {
      toValue: 1,
      easing: Easing.elastic(1),
      useNativeDriver: onNativeDriver,
    }).start();
  }

  handleChangeValue(question: UserMetadata, text: string, store?: Store) {
    const { checkField, validateField } = AdvancedProfileFieldHelper;
    if (store) toggle(question, String(store.id));
    else if (checkField(question, text)) {
      answerWith(this.props().usermetadatas, question, text, validateField(question, text));
    }
    this.setField({});
  }

  /** A page that opens with the stores wants one of them, and nothing else. */
  check() {
    const { usermetadatas } = this.props();
    const [first] = usermetadatas;
    return isStoreQuestion(first) ? listOf(first).length > 0 : isComplete(usermetadatas);
  }

  handleNavigation() {
    const { isLast, onPressFinish, onPressNext, usermetadatas } = this.props();
    if (this.check()) (isLast ? onPressFinish : onPressNext)(usermetadatas);
  }

  handleNavigationBack() {
    this.props().onPressBack();
  }
}

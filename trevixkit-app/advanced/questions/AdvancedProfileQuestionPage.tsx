/*
 * Draws the questions of one page that are to be shown, and below them either a row of buttons or
 * an animated bar, as the settings choose. Each input reports to the view model, which writes into
 * the shared question records and then redraws, so the questions shown and the state of the
 * controls are worked out anew on every render. The controls go back through the view model too,
 * which checks the page before it calls the parent's next or finish callback.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import type { UserMetadata } from "platform-client";
import { ActivityIndicator, Animated, Pressable, Text, View } from "react-native";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { isShown } from "../../Common/PlatformForms/formRules";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { AdvancedProfileFieldHelper } from "./AdvancedProfileFieldHelper";
import { AdvancedProfileQuestionPageStyle } from "./AdvancedProfileQuestionPageStyle";
import {
  AdvancedProfileQuestionPageViewModel,
  isStoreQuestion,
  type QuestionPageProps,
} from "./AdvancedProfileQuestionPageViewModel";

/** One page of the questionnaire, with the controls that lead to its neighbours. */
export class AdvancedProfileQuestionPage extends ContentView<
  QuestionPageProps,
  object,
  AdvancedProfileQuestionPageViewModel,
  AdvancedProfileQuestionPageStyle
> {
  constructor(props: QuestionPageProps) {
    super(props);
    this.bind(new AdvancedProfileQuestionPageViewModel(this), new AdvancedProfileQuestionPageStyle(this));
  }

  render() {
    const { style } = this;
    const { usermetadatas } = this.props;
    // Asked once per render and used twice: it enables the next button, and its opposite goes to
    // the questions as isError.
    const isButtonActive = this.binding.check();
    // isShown gets the whole page along with the question, since an answer may decide whether
    // another question appears. The store test below looks at the unfiltered list.
    const questions = usermetadatas
      .filter((question) => isShown(usermetadatas, question))
      .map((question) => this.question(question, !isButtonActive));
    return (
      <View style={style.page}>
        {/* The store picker scrolls by itself. */}
        {usermetadatas.some(isStoreQuestion) ? (
          <View style={[style.page, style.questions]}>{questions}</View>
        ) : (
          <KeyboardScrollView bottomOffset={80} contentContainerStyle={style.questions}>
            {questions}
          </KeyboardScrollView>
        )}
        {SettingConstants.ADVANCED_PROFILE_NAVIGATION === "BAR"
          ? this.renderBottomBar()
          : this.renderBottom(isButtonActive)}
      </View>
    );
  }

  /**
   * isError speaks for the page as a whole, and only date inputs use it. They also are the only
   * ones to heed the last argument: a date is locked when the member is advanced and the setting
   * forbids editing, and open in the other three cases. The store question takes the page style as
   * well, because its list scrolls inside it.
   */
  private question(question: UserMetadata, isError: boolean) {
    const { binding, style } = this;
    const { stores, isAdvanced } = this.props;
    return (
      <View key={question.id} style={[style.question, isStoreQuestion(question) && style.page]}>
        {question.title ? <Text style={style.title}>{question.title}</Text> : null}
        {AdvancedProfileFieldHelper.getFieldByType(
          question,
          (text, store) => binding.handleChangeValue(question, text, store),
          stores,
          isError,
          !isAdvanced || SettingConstants.ADVANCED_PROFILE_CAN_EDIT_DATE,
        )}
      </View>
    );
  }

  /**
   * Both slots are drawn even on the first page, where the left one is empty. Without it the next
   * button would move to the left end of the row.
   */
  private renderBottom(isButtonActive: boolean) {
    const { binding, style } = this;
    const rounded = RoundedConstants.ROUNDED_INPUT;
    return (
      <View style={style.buttons}>
        <View style={style.slot}>
          {this.props.index > 0 && (
            <GenericButtonView
              reverse
              rounded={rounded}
              title={binding.translate("advanced.profile.previous")}
              onPress={() => binding.handleNavigationBack()}
              style={style.button}
            />
          )}
        </View>
        <View style={style.slot}>
          <GenericButtonView
            rounded
            title={this.nextTitle()}
            isLoading={this.props.isLoadingPut}
            isDisabled={!isButtonActive}
            onPress={() => binding.handleNavigation()}
            style={style.button}
          />
        </View>
      </View>
    );
  }

  /**
   * On the first page an empty view stands in for the back control, so that "space-between" still
   * pushes the other one to the right.
   */
  private renderBottomBar() {
    const { binding, style } = this;
    // Entry 0 puts the bar 100 points below its place, 0.5 puts it 50 below, and 1 in its place.
    // The elastic easing may run past 1, and the interpolation follows it: 1.1 gives -10, slightly
    // above.
    const translateY = binding.entry.interpolate({ inputRange: [0, 1], outputRange: [100, 0] });
    return (
      <Animated.View style={[style.bar, { transform: [{ translateY }] }]}>
        {this.props.index > 0 ? (
          this.barEnd(binding.translate("advanced.profile.previous"), () => binding.handleNavigationBack())
        ) : (
          <View />
        )}
        {this.barEnd(this.nextTitle(), () => binding.handleNavigation(), this.props.isLoadingPut)}
      </Animated.View>
    );
  }

  /**
   * The label stays on the control while the spinner replaces the text, so a screen reader can
   * still name it. It has no disabled state: handleNavigation does nothing while the page is
   * incomplete.
   */
  private barEnd(title: string | undefined, onPress: () => void, isBusy = false) {
    const { style } = this;
    return (
      <Pressable role="button" aria-label={title} aria-busy={isBusy} onPress={onPress} style={style.barEnd}>
        {isBusy ? (
          <ActivityIndicator color={style.barText.color} />
        ) : (
          <Text allowFontScaling={false} style={style.barText}>
            {title}
          </Text>
        )}
      </Pressable>
    );
  }

  /**
   * Follows the same isLast by which handleNavigation picks finish or next, so that title and
   * action agree.
   */
  private nextTitle() {
    return this.binding.translate(this.props.isLast ? "advanced.profile.send" : "advanced.profile.next");
  }
}

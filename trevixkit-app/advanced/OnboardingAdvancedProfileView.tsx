/*
 * Shows the questionnaire as a step after registration, with a title in place of the header and a
 * link to skip it. The layout and the pages of questions are those of the ordinary page; the view
 * model decides where the member goes next.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { SkipLink } from "../Common/PlatformForms/SkipLink";
import { WaitingView } from "../Common/Widgets/WaitingView";
import { AdvancedProfileViewStyle } from "./AdvancedProfileViewStyle";
import { OnboardingAdvancedProfileViewModel } from "./OnboardingAdvancedProfileViewModel";
import { Questionnaire } from "./Questionnaire";
import type { QuestionnaireState } from "./QuestionnaireViewModel";

/** The questionnaire, for a member who has just registered. */
export class OnboardingAdvancedProfileView extends ContentView<
  object,
  QuestionnaireState,
  OnboardingAdvancedProfileViewModel,
  AdvancedProfileViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new OnboardingAdvancedProfileViewModel(this), new AdvancedProfileViewStyle(this));
  }

  render() {
    // The skip link lies outside the loading switch, so the member can move on while the questions
    // load, and also when loading has failed and the questionnaire shows an error.
    const { binding, style } = this;
    return (
      <View style={style.page}>
        {this.state.isLoading ? (
          <WaitingView />
        ) : (
          <>
            <View role="heading">
              <TranslationView style={style.title}>onboarding.advancedprofile.title</TranslationView>
            </View>
            <Questionnaire model={binding} />
          </>
        )}
        <SkipLink onPress={() => binding.handleSkip()} />
      </View>
    );
  }
}

/*
 * Shows the questionnaire as a page of its own under a header that leads back. The view model
 * bound here is also handed to the questionnaire as its model, so both work on one state; the page
 * itself reads from it just whether loading goes on.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { ImageHelper } from "../Common/Pictures/ImageHelper";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { RenderConstants } from "../Common/Registries/RenderConstants";
import { HeaderBorder } from "../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../Common/Widgets/PageHeaderView";
import { WaitingView } from "../Common/Widgets/WaitingView";
import { AdvancedProfileViewModel } from "./AdvancedProfileViewModel";
import { AdvancedProfileViewStyle } from "./AdvancedProfileViewStyle";
import { Questionnaire } from "./Questionnaire";
import type { QuestionnaireState } from "./QuestionnaireViewModel";

/** The questionnaire, for a member who fills it in or changes its answers. */
export class AdvancedProfileView extends ContentView<
  object,
  QuestionnaireState,
  AdvancedProfileViewModel,
  AdvancedProfileViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new AdvancedProfileViewModel(this), new AdvancedProfileViewStyle(this));
  }

  render() {
    // The header stands outside the loading switch, so the member can go back while waiting. The
    // questionnaire is mounted once loading has ended, and would be unmounted, pager included, if
    // loading were set again.
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <PageHeaderView
          back
          translation="advanced.profile.header"
          onPress={() => binding.navigateToPrevious()}
        />
        {this.state.isLoading ? (
          <WaitingView />
        ) : (
          <>
            <HeaderBorder />
            {RenderConstants.SHOW_PIC_ADVANCED_PROFILE && (
              <View style={style.picture}>
                {ImageHelper.switchImage(ImageConstants.PIC_ADVANCED_PROFILE, "contain")}
              </View>
            )}
            <Questionnaire model={binding} />
          </>
        )}
      </View>
    );
  }
}

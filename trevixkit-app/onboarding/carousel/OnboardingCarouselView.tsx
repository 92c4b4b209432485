import { ContentView } from "framework";
import { View } from "react-native";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { TextButton } from "../../Common/Buttons/TextButton";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { IosEdges } from "../../Common/Widgets/IosEdges";
import { Pager } from "../../Common/Widgets/Pager";
import { type CarouselState, OnboardingCarouselViewModel } from "./OnboardingCarouselViewModel";
import { OnboardingCarouselViewStyle } from "./OnboardingCarouselViewStyle";
import { OnboardingSlideView } from "./OnboardingSlideView";
import { StepDots } from "./StepDots";

/** The host's introduction, page by page. */
export class OnboardingCarouselView extends ContentView<
  object,
  CarouselState,
  OnboardingCarouselViewModel,
  OnboardingCarouselViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new OnboardingCarouselViewModel(this), new OnboardingCarouselViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { pages, offset } = binding;
    if (pages.length === 0) return null;
    const isLast = this.state.page === this.state.lastPage;
    return (
      <IosEdges>
        <View style={style.top}>
          {!isLast && (
            <TextButton
              text="onboarding.button.skip"
              align="flex-end"
              styleText={style.skip}
              onPress={() => binding.handleSkip()}
            />
          )}
        </View>
        <Pager
          ref={binding.pager}
          offset={offset}
          onSwipe={(page) => binding.handleSwitchedPage(page)}
          style={style.full}
        >
          {pages.map((page, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same page may fill several places
            <OnboardingSlideView key={place} {...page} />
          ))}
        </Pager>
        <View style={style.bar}>
          <StepDots pages={pages.length} offset={offset} />
          <View>
            {isLast ? (
              <GenericButtonView
                title={`${binding.translate("onboarding.button.start")} >`}
                rounded={RoundedConstants.ROUNDED_INPUT}
                onPress={() => binding.handleSkip()}
              />
            ) : (
              <TextButton text="onboarding.button.next" onPress={() => binding.handleOnPress()} />
            )}
          </View>
        </View>
      </IosEdges>
    );
  }
}

import { ContentView } from "framework";
import { Animated, View } from "react-native";
import { TextButton } from "../../Common/Buttons/TextButton";
import { IosEdges } from "../../Common/Widgets/IosEdges";
import { Pager } from "../../Common/Widgets/Pager";
import { type CarouselState, OnboardingCarouselViewModelV2 } from "./OnboardingCarouselViewModel";
import { OnboardingCarouselViewStyle } from "./OnboardingCarouselViewStyle";
import { OnboardingSlideViewV2 } from "./OnboardingSlideViewV2";
import { StepDots } from "./StepDots";

/** The host's introduction over the whole window, each page in its own colours. */
export class OnboardingCarouselViewV2 extends ContentView<
  object,
  CarouselState,
  OnboardingCarouselViewModelV2,
  OnboardingCarouselViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new OnboardingCarouselViewModelV2(this), new OnboardingCarouselViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { pages, offset } = binding;
    if (pages.length === 0) return null;
    const { page, lastPage } = this.state;
    const skip = () => binding.handleSkip();
    return (
      <View style={style.full}>
        <Animated.View style={[style.behind, { backgroundColor: binding.backgroundColor() }]}>
          <Pager
            ref={binding.pager}
            offset={offset}
            onSwipe={(reached) => binding.handleSwitchedPage(reached)}
            style={style.full}
          >
            {pages.map((slide, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same page may fill several places
              <OnboardingSlideViewV2 key={place} {...slide} titleColor={slide.textColor} />
            ))}
          </Pager>
        </Animated.View>
        <IosEdges>
          <View style={style.over} pointerEvents="box-none">
            <View style={style.top}>{page < lastPage && this.button("onboarding.button.skip", skip)}</View>
            <View style={style.bar}>
              <View style={style.side}>
                {page > 0 &&
                  this.button("onboarding.button.back", () => binding.handleOnPress(page - 1), "flex-start")}
              </View>
              <StepDots pages={pages.length} offset={offset} isHollow />
              <View style={style.side}>
                {page < lastPage
                  ? this.button("onboarding.button.next", () => binding.handleOnPress(page + 1))
                  : this.button("onboarding.button.start", skip)}
              </View>
            </View>
          </View>
        </IosEdges>
      </View>
    );
  }

  private button(text: string, onPress: () => void, align: "flex-start" | "flex-end" = "flex-end") {
    const color = this.binding.pages[this.state.page]?.textColor;
    return (
      <TextButton
        text={text}
        key={text}
        align={align}
        styleText={color ? { color } : undefined}
        onPress={onPress}
      />
    );
  }
}

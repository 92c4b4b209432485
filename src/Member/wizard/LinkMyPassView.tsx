/*
 * Draws the current step of the wizard inside one frame: title, optional text, the step's own
 * controls, the next button, a progress strip and the back pill. `step` in the state selects the
 * entry of `stepViews`; the controls get the view model to report changes to, and each change of
 * state draws the page again. The scroll view is keyed by step, so every step starts with a fresh
 * one, scrolled to the top.
 */
import { KeyboardScrollView } from "device/keyboard";
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { elephantPicture } from "../../assets";
import { BackPill } from "../../Common/Components/BackPill";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { ParkGradient } from "../../Common/Components/ParkGradient";
import { TextButton } from "../../Common/Components/TextButton";
import { type LinkMyPassState, LinkMyPassViewModel, steps } from "./LinkMyPassViewModel";
import { LinkMyPassViewStyle } from "./LinkMyPassViewStyle";
import { stepViews } from "./stepViews";

/** Asks step by step who will use a pass. */
export class LinkMyPassView extends ContentView<
  object,
  LinkMyPassState,
  LinkMyPassViewModel,
  LinkMyPassViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new LinkMyPassViewModel(this), new LinkMyPassViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { step, nextButtonActive } = this.state;
    // Every step needs an entry here, though its `text` may be missing.
    const { title, text, Controls } = stepViews[step];
    // The recap has neither next button nor strip, so its own controls must finish the linking.
    const isLast = step === "RECAP";
    return (
      <View style={style.page}>
        <Picture source={elephantPicture} style={style.animal} contentFit="contain" />
        <KeyboardScrollView key={step} bottomOffset={90} contentContainerStyle={style.content}>
          <BarredTitle>{binding.translate(title)}</BarredTitle>
          {text && <TranslationView style={style.text}>{text}</TranslationView>}
          <Controls wizard={binding} state={this.state} style={style} />
        </KeyboardScrollView>
        {!isLast && (
          <TextButton
            text="passPage.linkPass.form.next"
            onPress={() => binding.navigateToNextStep()}
            style={[style.next, !nextButtonActive && style.faint]}
          />
        )}
        {!isLast && this.progress()}
        <BackPill onPress={() => binding.back()} />
      </View>
    );
  }

  private progress() {
    const { style } = this;
    // The first step counts as 0: NAME, at index 1 of 7 steps, gives 1/6 or about 17%, and PICTURE
    // 5/6 or about 83%. The full width would belong to the recap, where the strip is hidden.
    const share = steps.indexOf(this.state.step) / (steps.length - 1);
    return (
      <View style={style.strip}>
        <ParkGradient style={[style.progress, { width: `${share * 100}%` }]} />
      </View>
    );
  }
}

/*
 * Shows a notice that a pass will soon expire, with a button to renew it and a pill to go back. It
 * keeps no state of its own: both presses go straight to the view model, and the layout comes from
 * the style object.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { hippoPicture, warningPicture } from "../../assets";
import { BackPill } from "../../Common/Components/BackPill";
import { TextButton } from "../../Common/Components/TextButton";
import { PassSoonExpiredViewModel } from "./PassSoonExpiredViewModel";
import { PassSoonExpiredViewStyle } from "./PassSoonExpiredViewStyle";

/** Leads from a card in its last days to the park's web shop. */
export class PassSoonExpiredView extends ContentView<
  object,
  object,
  PassSoonExpiredViewModel,
  PassSoonExpiredViewStyle
> {
  constructor(props: object) {
    super(props);
    // Has to happen in the constructor, since `render` takes `binding` and `style` from here.
    this.bind(new PassSoonExpiredViewModel(this), new PassSoonExpiredViewStyle(this));
  }

  render() {
    // The presses below are wrapped in arrows so that the methods keep `binding` as their `this`.
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <Picture source={hippoPicture} style={style.animal} contentFit="contain" />
        <View style={style.content}>
          <Picture source={warningPicture} style={style.warning} contentFit="contain" />
          <TranslationView style={style.text}>AttentionPassWillSoonExpire</TranslationView>
          <TextButton text="renewPass" onPress={() => binding.renewPass()} />
        </View>
        <BackPill onPress={() => binding.back()} />
      </View>
    );
  }
}

/*
 * Lists the kinds of tracking as checkboxes and offers the buttons that save the answer. The rows
 * come from the view model's state; a press goes back to it, and the new state draws the list
 * again. The popup offers accepting everything above the list and saving the ticked rows below it,
 * while the page has a single save button above. The technical entry is plain text without a
 * checkbox, so it cannot be refused here.
 */
import { ContentView } from "framework";
import type { TrackingCookieValue } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import {
  type TrackingCookieProps,
  type TrackingCookieState,
  TrackingCookieViewModel,
} from "./TrackingCookieViewModel";
import { TrackingCookieViewStyle } from "./TrackingCookieViewStyle";

/** Asks which kinds of tracking the visitor accepts. */
export class TrackingCookieView extends ContentView<
  TrackingCookieProps,
  TrackingCookieState,
  TrackingCookieViewModel,
  TrackingCookieViewStyle
> {
  constructor(props: TrackingCookieProps) {
    super(props);
    this.bind(new TrackingCookieViewModel(this), new TrackingCookieViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { isPopup } = this.props;
    const save = () => binding.saveOptions();
    return (
      <View style={style.body}>
        <TranslationView style={style.introduction}>onboarding.trackingCookie.description</TranslationView>
        {isPopup
          ? this.button("popup.trackingCookie.firstbutton.title", () => binding.acceptAll())
          : this.button("onboarding.trackingCookie.validation", save)}
        <View style={style.rules}>
          <View>
            <TranslationView style={style.title}>onboarding.trackingCookie.technicalTitle</TranslationView>
            <TranslationView style={style.description}>
              onboarding.trackingCookie.technicalDescription
            </TranslationView>
          </View>
          {this.state.trackingCookies.map((row) => this.row(row))}
        </View>
        {isPopup && this.button("popup.trackingCookie.secondbutton.title", save, true)}
      </View>
    );
  }

  /**
   * The type's id is the React key and also the handle by which `onOptionPressed` finds the row,
   * so it must be unique: of two rows with one id, a press would flip both. `textOf` returns
   * finished text, hence `Text` here and not `TranslationView`, which is given keys elsewhere.
   */
  private row(row: TrackingCookieValue) {
    const { binding, style } = this;
    return (
      <Pressable
        key={row.trackingCookieTypeId}
        role="checkbox"
        aria-checked={row.accepted}
        onPress={() => binding.onOptionPressed(row)}
        style={style.row}
      >
        <View style={style.box}>{row.accepted && <View style={style.mark} />}</View>
        <View style={style.texts}>
          <Text style={style.title}>{binding.textOf(row, "title")}</Text>
          <Text style={style.description}>{binding.textOf(row, "description")}</Text>
        </View>
      </Pressable>
    );
  }

  /**
   * The buttons share one `isLoading`, so in the popup both turn busy together, whichever was
   * pressed.
   */
  private button(key: string, onPress: () => void, reverse = false) {
    return (
      <GenericButtonView
        rounded
        reverse={reverse}
        title={this.binding.translate(key)}
        isLoading={this.state.isLoading}
        onPress={onPress}
      />
    );
  }
}

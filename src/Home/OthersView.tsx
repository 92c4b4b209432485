/*
 * Lists the ways to the pages that the home's settings button leads to, with links to the social
 * networks below them. Two helpers, entry and network, build the rows and the icons, so that
 * render only pairs a text and a drawing with a method of the view model. The view has no state of
 * its own, and its presses end in OthersViewModel.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import type { ComponentType } from "react";
import { Pressable, ScrollView, View } from "react-native";
import type { SvgProps } from "react-native-svg";
import { TranslationView } from "velmora-ui";
import { peekingPicture } from "../assets";
import {
  ChevronIcon,
  FacebookDrawing,
  FoundationDrawing,
  InformationDrawing,
  InstagramDrawing,
  ScheduleDrawing,
  SettingsDrawing,
  TikTokDrawing,
} from "../assets/drawings";
import { AppStyleManager } from "../Common/AppStyleManager";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { CloseButton } from "../Common/Components/RoundButton";
import { OthersViewModel } from "./OthersViewModel";
import { OthersViewStyle } from "./OthersViewStyle";

/** What the home's settings button opens: the way to everything that has no tab. */
export class OthersView extends ContentView<object, object, OthersViewModel, OthersViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new OthersViewModel(this), new OthersViewStyle(this));
  }

  /**
   * The order of the calls is the order on the screen. The animals come first because later
   * children are drawn over earlier ones: the first entry then hides their lower edge, and they
   * seem to look out from behind it.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        {this.header()}
        <ScrollView contentContainerStyle={style.content}>
          <Picture source={peekingPicture} style={style.animals} contentFit="contain" />
          {this.entry("fondation", FoundationDrawing, () => binding.navigateToOther("FONDATION"))}
          {this.entry("opening", ScheduleDrawing, () => binding.navigateToOther("SCHEDULES"))}
          {this.entry("prepareYourVisit", InformationDrawing, () => binding.navigateToPrepare())}
          {this.entry("infos", InformationDrawing, () => binding.navigateToOther("INFOS"))}
          {this.entry("more.title", SettingsDrawing, () => binding.navigateToSettings())}
          <View style={style.networks}>
            {this.network("Facebook", FacebookDrawing, () => binding.openFacebook())}
            {this.network("Instagram", InstagramDrawing, () => binding.openInstagram())}
            {this.network("TikTok", TikTokDrawing, () => binding.openTikTok())}
          </View>
        </ScrollView>
      </View>
    );
  }

  /**
   * The close button lies in a view of its own that is positioned absolutely, so title and line
   * stay centred in the full width.
   */
  private header() {
    const { binding, style } = this;
    return (
      <View style={style.header}>
        <TranslationView style={style.title}>others</TranslationView>
        <ParkGradient style={style.bar} />
        <View style={style.close}>
          <CloseButton onPress={() => binding.navigateToPrevious()} />
        </View>
      </View>
    );
  }

  /**
   * The title is a translation key. The style is a function because Pressable calls it with the
   * pressed state; when that is false the array holds a false, which React Native passes over.
   */
  private entry(title: string, Drawing: ComponentType<SvgProps>, onPress: () => void) {
    const { style } = this;
    const { PRIMARY_COLOR } = AppStyleManager.current;
    return (
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [style.entry, pressed && style.pressed]}
      >
        <View style={style.icon}>
          <Drawing fill={PRIMARY_COLOR} />
        </View>
        <TranslationView style={style.entryText}>{title}</TranslationView>
        <ChevronIcon width={8} height={15} fill={PRIMARY_COLOR} />
      </Pressable>
    );
  }

  /**
   * The icon has no text, so the label tells screen readers the network's name. The hit slop
   * widens the 25 points of the icon to 49, and the gap of 36 between the icons is more than the
   * two slops of 12 that meet in it, so the touch areas don't overlap.
   */
  private network(name: string, Drawing: ComponentType<SvgProps>, onPress: () => void) {
    return (
      <Pressable role="link" aria-label={name} hitSlop={12} onPress={onPress} style={this.style.network}>
        <Drawing fill={AppStyleManager.current.PRIMARY_COLOR} />
      </Pressable>
    );
  }
}

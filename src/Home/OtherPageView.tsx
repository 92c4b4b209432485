/*
 * Shows one of the park's own pages under a header with its picture and title. The view model
 * settles the type at the start and puts the page into the state once it has come, so the frame
 * and the back button are drawn at once, and picture, title and text follow. Presses go back to
 * the view model through the binding.
 */
import { HtmlText } from "device/htmlText";
import { Picture } from "device/picture";
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { BackArrowDrawing } from "../assets/drawings";
import { AppStyleManager } from "../Common/AppStyleManager";
import { GradientButton } from "../Common/Components/GradientButton";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { htmlFont } from "../Common/htmlFont";
import { contentLanguage } from "../Services/contentLanguage";
import type { OtherPage } from "../Services/records";
import { OtherPageViewModel } from "./OtherPageViewModel";
import { OtherPageViewStyle } from "./OtherPageViewStyle";

/**
 * The type picks the page, its title and the join button. The page also stays absent when none of
 * those received has this type.
 */
export interface OtherPageState {
  /** "FONDATION", "SCHEDULES" or "INFOS". */
  type: string;
  /** Absent until it has come. */
  page?: OtherPage;
}

/** What the park writes about itself, its day and its prices. */
export class OtherPageView extends ContentView<
  object,
  OtherPageState,
  OtherPageViewModel,
  OtherPageViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new OtherPageViewModel(this), new OtherPageViewStyle(this));
  }

  /**
   * The language is asked at each render and completes the field's name, "FR" giving ContentFR, so
   * a render in another language reads another field of the same page without a new request. The
   * join button depends on the type alone and doesn't wait for the page.
   */
  render() {
    const { binding, style } = this;
    const { type, page } = this.state;
    return (
      <View style={style.page}>
        {this.header()}
        <ScrollView contentContainerStyle={style.content}>
          {page && <HtmlText html={page[`Content${contentLanguage()}`]} css={style.html} font={htmlFont} />}
        </ScrollView>
        {type === "FONDATION" && (
          <GradientButton
            handleOnPress={() => binding.handlePress("FONDATION")}
            styleButton={style.join}
            styleText={style.joinText}
          >
            <TranslationView>joinFondation</TranslationView>
          </GradientButton>
        )}
      </View>
    );
  }

  /**
   * Later children are drawn over earlier ones: the picture lies at the bottom, the veil darkens
   * it, and button and title stand on top. Moved behind them, the veil would cover them too.
   */
  private header() {
    const { binding, style } = this;
    const { page } = this.state;
    return (
      <View style={style.header}>
        <StatusBarOver isDark />
        {page && <Picture source={page.Url} style={StyleSheet.absoluteFill} />}
        <View style={style.veil} />
        <Pressable role="button" onPress={() => binding.navigateToPrevious()} style={style.back}>
          <View style={style.arrow}>
            <BackArrowDrawing fill={AppStyleManager.current.PRIMARY_COLOR} />
          </View>
          <TranslationView style={style.backText}>back</TranslationView>
        </Pressable>
        <TranslationView style={style.title}>{page && binding.title()}</TranslationView>
        <ParkGradient isOnDark style={style.bar} />
      </View>
    );
  }
}

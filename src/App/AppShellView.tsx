/*
 * Frames the whole app: it finds the module for the current route, puts the tabs below it and lays
 * update screens over or in place of them. The view model supplies the route and the update state.
 * A path goes through two tests here, one for the module to draw and one for whether the page gets
 * coloured bars. A name without a module leads to the onboarding.
 */
import { Picture } from "device/picture";
import { ClearOfBars } from "device/safeArea";
import { StatusBarOver } from "device/statusBar";
import { Boundary, ContentView, PageBoundary, Redirect } from "framework";
import { EnvHelper } from "platform-client";
import type { ComponentType } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  ShellAdvancedProfileView,
  ShellBenefitsView,
  ShellNewsView,
  ShellOrderingView,
  ShellReorderView,
  ShellSettingsView,
  ShellStoreView,
  ShellWebView,
  StyleContextProvider,
  TabbarHelper,
} from "trevixkit-app";
import { launchPicture } from "../assets";
import { Later } from "../Common/Components/Later";
import { HomeShell } from "../Home/HomeShell";
import { OnboardingView } from "../Onboarding/OnboardingView";
import { AppShellViewModel } from "./AppShellViewModel";
import { AppShellViewStyle } from "./AppShellViewStyle";
import { AppTabbarView } from "./AppTabbarView";
import { parkModules } from "./parkModules";
import { UpdateDownloadView } from "./UpdateDownloadView";

export interface AppShellState {
  safeAreaColor: string;
  /** A mandatory update downloads: nothing else is shown. */
  showLoadingCodePush: boolean;
  /**
   * From 0 to 100, not a fraction.
   */
  percentageCodePush: number;
  /** An update is being installed. */
  showSplash: boolean;
}

/** Modules by the path segment after the language. */
const modules = new Map<string, ComponentType>([
  ["news", ShellNewsView],
  ["benefits", ShellBenefitsView],
  ["stores", ShellStoreView],
  ["settings", ShellSettingsView],
  ["onboarding", OnboardingView],
  ["ordering", ShellOrderingView],
  ["advanced", ShellAdvancedProfileView],
  ["web", ShellWebView],
  ["reorder", ShellReorderView],
  ["home", HomeShell],
  ...parkModules,
]);

/**
 * Matches the path from its start, with any language and in either case: /en/news/12 and
 * /en/member/login match, /en/home and /en/member alone do not. A kit module added to the map
 * above needs its name here too, or its page is treated as one of the park's.
 */
const KIT_PAGE =
  /^\/[^/]+\/(news|benefits|stores|settings|ordering|advanced|web|reorder|member\/(mainLogin|login|register|forgotpassword))\b/i;

/** The app under its language code: the modules, and the tabs below them. */
export class AppShellView extends ContentView<object, AppShellState, AppShellViewModel, AppShellViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new AppShellViewModel(this), new AppShellViewStyle(this));
  }

  render() {
    // A mandatory download takes the place of the whole shell, so module and tabs are unmounted
    // meanwhile. The launch picture comes last among the children and so covers whichever of the
    // two is drawn.
    const { safeAreaColor, showLoadingCodePush, percentageCodePush, showSplash } = this.state;
    return (
      <StyleContextProvider
        safeAreaColor={safeAreaColor}
        changeSafeAreaColor={this.binding.changeSafeAreaColor}
      >
        {showLoadingCodePush ? (
          <UpdateDownloadView percentage={percentageCodePush} />
        ) : (
          <View style={this.style.shell}>
            <StatusBarOver isDark={false} />
            {!EnvHelper.isProd() && this.ribbon()}
            <View style={this.style.page}>{this.page()}</View>
            <Later>
              {() => (
                <Boundary>
                  <AppTabbarView />
                </Boundary>
              )}
            </Later>
          </View>
        )}
        {showSplash && <Picture source={launchPicture} style={StyleSheet.absoluteFill} />}
      </StyleContextProvider>
    );
  }

  /** The park's pages reach under the system's bars, and have room for them. The kit's know nothing of them. */
  private page() {
    // Park pages get undefined for both colours. A kit page gets the state's colour above, and
    // white below only if TabbarHelper.isSet() is false.
    const isOfKit = KIT_PAGE.test(this.binding.route());
    return (
      <ClearOfBars
        top={isOfKit ? this.state.safeAreaColor : undefined}
        bottom={isOfKit && !TabbarHelper.isSet() ? "white" : undefined}
      >
        <PageBoundary>{this.module()}</PageBoundary>
      </ClearOfBars>
    );
  }

  private module() {
    // The path begins with a slash, so the first part is empty: /en/news/12 splits into "", "en",
    // "news" and "12", and the third is the name. A path without one gives "".
    const [, , name = ""] = this.binding.route().split("/");
    // The name is lowered before the lookup, so keys must be in lower case, those from parkModules
    // included. These come last in the map and would replace an earlier entry of the same name.
    const Module = modules.get(name.toLowerCase());
    // The redirect ends there, since "onboarding" is itself a key of the map.
    return Module ? <Module /> : <Redirect to={(language) => `/${language}/onboarding`} />;
  }

  /**
   * Lies over the page's corner outside production; with pointerEvents "none", touches go through
   * to what is below.
   */
  private ribbon() {
    return (
      <View style={this.style.ribbon} pointerEvents="none">
        <Text style={this.style.ribbonText}>{EnvHelper.getTranslations()}</Text>
      </View>
    );
  }
}

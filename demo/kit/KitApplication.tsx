/*
 * Starts the kit inside the demo application and draws its frame: status bar, safe area, the
 * module for the current address, and the tab bar. Initialisation fixes the language, registers
 * the modules and applies the stored choices before the kit's own startup runs. Root then builds
 * one route for each entry of the same modules list, so registration and routing share their
 * names.
 */
import { WithInsets } from "device/safeArea";
import { isDarkColor, StatusBarOver } from "device/statusBar";
import { ContentViewRoute, Managers, PageBoundary, Redirect } from "framework";
import { SocialNetworkHelper, StorageConstants } from "platform-client";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  NewsContextProvider,
  OnboardingLanguageHelper,
  OrderingOnboardingHelper,
  Startup,
  StyleContextProvider,
  startProviders,
  TabbarView,
} from "trevixkit-app";
import { Switch } from "wouter";
import { DemoApplication } from "../DemoApplication";
import { platformUrl, tenantId } from "../gallery/platform";
import { applyChoices, chosen } from "./choices";
import { modules } from "./modules";
import { onboardingPages } from "./onboardingPages";
import { texts } from "./texts";

/**
 * A host that shows the kit as it is: its own tabs, home and pages, in every variant, also those that the park
 * replaces.
 */
export default class KitApplication extends DemoApplication {
  texts() {
    return texts;
  }

  initialisation() {
    super.initialisation();
    // Comes before the modules, providers and startup, so that these already find the final
    // language.
    this.chooseLanguage();
    for (const [id, name] of modules) this.registerModule(id, name);
    startProviders("demo");
    SocialNetworkHelper.init();
    OrderingOnboardingHelper.init();
    // Must precede Startup.init, so that startup meets the registries as the visitor set them.
    applyChoices();
    // Not awaited: the application goes on while startup runs, and a failure is only logged. For
    // the onboarding pages, "three" gives 3 and "one" gives 1, while "none" has no entry and
    // passes undefined.
    Startup.init({
      url: platformUrl,
      tenantId,
      nbPageOnboarding: { three: 3, one: 1 }[chosen.onboardingPages],
      pages: onboardingPages,
      isMobileOrderingActive: chosen.ordering === "yes",
      // In a browser the bench delivers.
      connectionstring: "",
      hubname: "demo",
      senderId: "",
    }).catch(console.error);
  }

  /** As in the park: what was chosen in the settings, else the browser's language, else French. */
  private chooseLanguage() {
    const languages = this.resolve(Managers.LANGUAGE_MANAGER);
    // The value is stored as JSON. A missing or empty entry becomes the text "null", which parses
    // to null and lets the browser's language step in.
    const stored = JSON.parse(localStorage.getItem(StorageConstants.CURRENT_LANGUAGE_KEY) || "null");
    const wanted = stored ?? OnboardingLanguageHelper.getLanguage();
    // A language that is not accepted is ignored, and the manager keeps the one it already had.
    if (languages.acceptedLanguages.includes(wanted)) languages.language = wanted;
  }

  renderApplication() {
    return <Root />;
  }
}

/**
 * Switch takes the first route that matches, so the catch-all has to stay last. With it there,
 * /fr/news/3 opens the news module and /fr/unknown is sent to /fr/host. The colour state sits up
 * here because the pages change it through the style context, while the status bar and the inset
 * above them are painted with it.
 */
function Root() {
  const [safeAreaColor, changeSafeAreaColor] = useState("white");
  return (
    <StyleContextProvider safeAreaColor={safeAreaColor} changeSafeAreaColor={changeSafeAreaColor}>
      <NewsContextProvider>
        <View style={styles.full}>
          <StatusBarOver isDark={isDarkColor(safeAreaColor)} />
          <WithInsets>
            {(insets) => <View style={{ height: insets?.top, backgroundColor: safeAreaColor }} />}
          </WithInsets>
          <View style={styles.module}>
            <Switch>
              {modules.map(([id, name, Module]) => (
                <ContentViewRoute key={id} path={`/:language/${name}/*?`}>
                  {() => (
                    <PageBoundary>
                      <Module />
                    </PageBoundary>
                  )}
                </ContentViewRoute>
              ))}
              <ContentViewRoute path="/:language/*?">
                {() => <Redirect to={(language) => `/${language}/host`} />}
              </ContentViewRoute>
            </Switch>
          </View>
          <TabbarView />
        </View>
      </NewsContextProvider>
    </StyleContextProvider>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1, backgroundColor: "white" },
  module: { flex: 1, backgroundColor: "white" },
});

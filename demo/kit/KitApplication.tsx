import { KeyboardRoot } from "device/keyboard";
import { ContentViewRoute, Redirect } from "framework";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider, useSafeAreaInsets } from "react-native-safe-area-context";
import { NewsContextProvider, Startup, StyleContextProvider, TabbarView } from "trevixkit-app";
import { Switch } from "wouter";
import { DemoApplication } from "../DemoApplication";
import { platformUrl, tenantId } from "../gallery/platform";
import { applyChoices, chosen } from "./choices";
import { modules } from "./modules";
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
    for (const [id, name] of modules) this.registerModule(id, name);
    applyChoices();
    Startup.init({
      url: platformUrl,
      tenantId,
      nbPageOnboarding: 2,
      isMobileOrderingActive: chosen.ordering === "yes",
      // In a browser the bench delivers.
      connectionstring: "",
      hubname: "demo",
      senderId: "",
    }).catch(console.error);
  }

  renderApplication() {
    return (
      <SafeAreaProvider>
        <KeyboardRoot>
          <Root />
        </KeyboardRoot>
      </SafeAreaProvider>
    );
  }
}

function Root() {
  const [safeAreaColor, changeSafeAreaColor] = useState("white");
  const { top } = useSafeAreaInsets();
  return (
    <StyleContextProvider safeAreaColor={safeAreaColor} changeSafeAreaColor={changeSafeAreaColor}>
      <NewsContextProvider>
        <View style={[styles.full, { paddingTop: top, backgroundColor: safeAreaColor }]}>
          <View style={styles.module}>
            <Switch>
              {modules.map(([id, name, Module]) => (
                <ContentViewRoute key={id} path={`/:language/${name}/*?`}>
                  {() => <Module />}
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
  full: { flex: 1 },
  module: { flex: 1, backgroundColor: "white" },
});

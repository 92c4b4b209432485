/*
 * Routes the gallery by the URL segment that follows the language: one segment per module, each
 * drawing its own shell. The Switch renders the first route that matches, so the route with the
 * bare language stands last and catches what the others left. The words registered as modules at
 * the start are the same as the path segments.
 */
import { ContentViewRoute, Redirect } from "framework";
import { Switch } from "wouter";
import { DemoApplication } from "../DemoApplication";
import { KitShell } from "./KitShell";
import { Modules } from "./modules";
import { PlatformShell } from "./PlatformShell";
import { popupTexts } from "./popups/texts";
import { texts } from "./texts";
import { WalkShell } from "./WalkShell";
import { WidgetsShell } from "./WidgetsShell";
import { kitWidgetTexts } from "./widgets/texts";

/** Parts of the framework and the kit that no screen of the park shows, to look at and to check. */
export default class GalleryApplication extends DemoApplication {
  texts() {
    // Later spreads win: a key found in several tables takes its text from `texts` first, then
    // from the kit widgets, then from the popups.
    return { ...popupTexts, ...kitWidgetTexts, ...texts };
  }

  initialisation() {
    super.initialisation();
    this.registerModule(Modules.WALK, "walk");
    this.registerModule(Modules.WIDGETS, "widgets");
    this.registerModule(Modules.PLATFORM, "platform");
    this.registerModule(Modules.KIT, "kit");
  }

  /**
   * An address such as /fr/other matches none of the four modules and is sent to /fr/walk, keeping
   * its language.
   */
  renderApplication() {
    return (
      <Switch>
        <ContentViewRoute path="/:language/walk/*?">{() => <WalkShell />}</ContentViewRoute>
        <ContentViewRoute path="/:language/widgets/*?">{() => <WidgetsShell />}</ContentViewRoute>
        <ContentViewRoute path="/:language/platform/*?">{() => <PlatformShell />}</ContentViewRoute>
        <ContentViewRoute path="/:language/kit/*?">{() => <KitShell />}</ContentViewRoute>
        <ContentViewRoute path="/:language/*?">
          {() => <Redirect to={(language) => `/${language}/walk`} />}
        </ContentViewRoute>
      </Switch>
    );
  }
}

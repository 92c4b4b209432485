/*
 * Moves the tab bar's stripe and answers the presses on its tabs. Navigation and animation are
 * kept apart: a press changes the route, the view is drawn again, and the lifecycle hooks then
 * read the route and start the run. In this way the stripe also follows navigation that did not
 * begin at the bar. The field `position` remembers the last goal, so repeated updates on one page
 * start nothing new.
 */
import { logEvent, tabAnalytics } from "device/analytics";
import { Application, ContentViewModel, lazyView, Managers } from "framework";
import { Animated, Easing } from "react-native";
import { HapticFeedbackHelper, ModuleHelper, ModulesConstants } from "trevixkit-app";
import { onNativeDriver } from "velmora-ui";
import { AppConstants } from "../Common/AppConstants";
import { StorageKeys } from "../Common/StorageKeys";
import type { MemberCard } from "../Services/MemberCardService";
import type { AppTabbarView } from "./AppTabbarView";
import { parkCode } from "./parkModules";

const MemberPopUp = lazyView(parkCode, (views) => views.MemberPopUp);

/**
 * The member tab has no entry, since its press goes to `showMemberCard` and not through
 * `navigateToModules`.
 */
const events = new Map([
  [ModulesConstants.MODULE_HOME, "TabbarInspirationsClicked"],
  [AppConstants.Shop, "TabbarWhereToEatClicked"],
  [AppConstants.Map, "TabbarMapClicked"],
  [AppConstants.Animals, "TabbarAnimalsClicked"],
]);

/** Where the indicator stands, by a word of the route. The first that is found counts. */
const positions: [string, number][] = [
  ["map", 3],
  ["home", 0],
  ["member", 2],
  ["shop", 1],
  ["animals", 4],
];

export class AppTabbarViewModel extends ContentViewModel {
  /** From 0, the first tab, to 4, the last one. */
  readonly indicator = new Animated.Value(0);
  /**
   * The goal of the last run, not the place on the screen. It starts at 0 like `indicator`, so a
   * start on the home needs no animation.
   */
  private position = 0;

  constructor(view: AppTabbarView) {
    super(view);
    this.initialState({});
  }

  /**
   * The first route may already lie under another tab, and no update need follow to report it.
   */
  componentDidMount() {
    this.followRoute();
  }

  componentDidUpdate() {
    this.followRoute();
  }

  private followRoute() {
    const route = this.route();
    // A route without one of the words gives `undefined`, and the stripe stays where it was. The
    // test below compares with `undefined` because 0, the home, is a valid position.
    const [, position] = positions.find(([word]) => route.includes(word)) ?? [];
    if (position !== undefined) this.handleAnimation(position);
  }

  /** The indicator follows the route. */
  navigateToModules(tab: number) {
    HapticFeedbackHelper.hapticFeedback("soft");
    // Popups lie over the pages, so an open member card is closed before the page beneath it
    // changes.
    this.closePopUp();
    this.navigateToModule(ModuleHelper.getModules(tab));
    const event = events.get(tab);
    if (!event) return;
    tabAnalytics.logEvent(event);
    logEvent(event);
  }

  /**
   * Reads the stored card anew at each press, so the popup shows what storage holds at that
   * moment. The popup opens after the read has finished.
   */
  async showMemberCard() {
    const userCard = await Application.current
      .resolve(Managers.STORAGE_MANAGER)
      .fetch<MemberCard>(StorageKeys.USER);
    this.showPopUp(<MemberPopUp userCard={userCard} />);
  }

  handleAnimation(position: number) {
    // Every navigation and every popup asks again: a run that has begun goes on.
    if (position === this.position) return;
    // Set before the run starts, so that an update in the middle of it finds the goal unchanged
    // and returns early.
    this.position = position;
    // A new run on the same value stops the one under way and goes on from where the stripe then
    // is, so quick changes of tab cause no jump.
    Animated.timing(this.indicator, {
      toValue: position,
      easing: Easing.inOut(Easing.circle),
      useNativeDriver: onNativeDriver,
    }).start();
  }
}

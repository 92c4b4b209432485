import { Application, type ContentView, ContentViewModel, Managers } from "framework";
import { GuestHelper } from "platform-client";
import { createRef } from "react";
import { Animated, Dimensions } from "react-native";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import type { Pager } from "../../Common/Widgets/Pager";
import { PopupTrackingCookieView } from "../../settings/trackingCookie/PopupTrackingCookieView";
import { TRACKING_GUID } from "../../settings/trackingCookie/TrackingCookieViewModel";
import { OnboardingPages } from "../OnboardingPages";
import { along, getNumberPage } from "./steps";

export interface CarouselState {
  page: number;
  lastPage: number;
}

export class OnboardingCarouselViewModel extends ContentViewModel<object, CarouselState> {
  readonly pager = createRef<Pager>();
  /** Of the pager, in points. */
  readonly offset = new Animated.Value(0);
  readonly pages = OnboardingPages.getPages();

  constructor(view: ContentView<object, CarouselState, OnboardingCarouselViewModel>) {
    super(view);
    this.initialState({ page: 0, lastPage: this.pages.length - 1 });
  }

  componentDidMount() {
    this.manageTrackingPolicy();
    if (this.pages.length === 0) this.handleSkip();
  }

  async manageTrackingPolicy() {
    if (!SettingConstants.ONBOARDING_TRACKING_COOKIE_PAGE_AVAILABLE) return;
    if (await Application.current.resolve(Managers.STORAGE_MANAGER).fetch(TRACKING_GUID)) return;
    this.showPopUp(
      <PopupGenericView height={95} isClosable={false}>
        <PopupTrackingCookieView />
      </PopupGenericView>,
    );
  }

  handleOnPress(page = this.state().page + 1) {
    if (page < 0 || page > this.state().lastPage) return;
    this.pager.current?.goTo(page);
    this.setField({ page });
  }

  handleSwitchedPage(page: number) {
    this.setField({ page });
  }

  handleSkip() {
    this.navigateToModulePage(ModulesConstants.MODULE_ONBOARDING, "main");
  }
}

export class OnboardingCarouselViewModelV2 extends OnboardingCarouselViewModel {
  getAllColor() {
    return this.pages.map(({ backgroundColor = "white" }) => backgroundColor);
  }

  /** Blends from page to page. */
  backgroundColor() {
    const stops = getNumberPage(this.pages.length, Dimensions.get("window").width, true);
    return along(this.offset, stops, this.getAllColor());
  }

  handleSkip() {
    GuestHelper.setGuest(true);
    if (SettingConstants.LOGIN_VERSION === TrevixKitVersionType.VERSION_ONE) super.handleSkip();
    else this.navigateToModule(ModulesConstants.MODULE_HOME);
  }
}

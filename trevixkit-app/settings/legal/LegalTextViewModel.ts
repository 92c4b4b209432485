import { Application, ContentViewModel } from "framework";
import {
  type AppManager,
  type LegalText,
  LegalType,
  ManagersConstants,
  SettingServiceConstants,
} from "platform-client";
import { createRef } from "react";
import { Dimensions, type LayoutRectangle, type ScrollView } from "react-native";
import type { Pager } from "../../Common/Widgets/Pager";
import type { LegalTextProps, LegalTextView } from "./LegalTextView";

export interface LegalTab {
  type: LegalType;
  text: string;
}

export interface LegalTextState {
  /** In the order of their arrival. */
  text: LegalTab[];
  page: number;
  /** Of the tab to open: the general text, unless the parameters name another of this page. */
  type: LegalType;
}

const GETTERS = {
  [LegalType.CORE_TERMSCONDITIONS]: "getLegal",
  [LegalType.CORE_PRIVACYPOLICY]: "getPrivacy",
  [LegalType.CORE_SALES]: "getSales",
  [LegalType.LOYALTY_TERMSCONDITIONS]: "getLegalLoyalty",
  [LegalType.LOYALTY_PRIVACYPOLICY]: "getPrivacyLoyalty",
  [LegalType.LOYALTY_SALES]: "getSalesLoyalty",
  [LegalType.CC_TERMSCONDITIONS]: "getLegalCC",
  [LegalType.CC_PRIVACYPOLICY]: "getPrivacyCC",
  [LegalType.CC_SALES]: "getSalesCC",
  [LegalType.TRACKING_TERMSCONDITIONS]: "getLegalTracking",
} as const satisfies Record<string, keyof AppManager>;

const CATEGORIES = {
  terms: { title: "terms.title", order: "TERMS_ORDER" },
  privacy: { title: "privacy.title", order: "PRIVACY_ORDER" },
  sales: { title: "sales.title", order: "SALES_ORDER" },
} as const;

export class LegalTextViewModel extends ContentViewModel<LegalTextProps, LegalTextState> {
  readonly pager = createRef<Pager>();
  readonly tabBar = createRef<ScrollView>();
  private readonly tabCentres: number[] = [];
  private readonly app = Application.current.resolve(ManagersConstants.APP_MANAGER);
  private readonly opening = this.parameters<{ type?: string }>();
  /** The visitor has gone to a tab: a text that comes late takes it away no more. */
  private hasChosen = false;

  constructor(view: LegalTextView) {
    super(view);
    const types = this.types();
    this.initialState({
      text: [],
      page: 0,
      type: types.find((type) => type === this.opening?.type) ?? types[0],
    });
  }

  componentDidMount() {
    for (const type of this.types()) this.switchLegalType(type);
  }

  componentDidUpdate(_: unknown, { page }: LegalTextState) {
    if (page !== this.state().page) this.bringTabIntoView();
  }

  OnBackAndroidPressed() {
    return this.handleNavigateBack();
  }

  getTranslation() {
    return CATEGORIES[this.props().category].title;
  }

  switchLegalType(type: LegalType) {
    const getter = GETTERS[type];
    if (getter) this.getInfo(type, () => this.app[getter]((record) => this.handleGetInfo(record, type)));
  }

  /** Waits for a refresh that is under way. */
  getInfo(type: LegalType, fetch: () => void) {
    this.app.whenLoaded(type, fetch);
  }

  /** In place: several texts may come before the page is drawn again. */
  handleGetInfo({ content }: LegalText, type: LegalType) {
    if (!this.isMounted || !content || this.placeOf(type) >= 0) return;
    this.state().text.push({ type, text: content });
    this.setField({});
    if (type === this.state().type && !this.hasChosen) this.animateToTheCorrectTab(type);
  }

  animateToTheCorrectTab(type: string) {
    this.showTab(type, false);
  }

  onPress(type: LegalType) {
    this.hasChosen = true;
    this.showTab(type, true);
  }

  handleChangePage(page: number) {
    this.hasChosen = true;
    this.setField({ page });
  }

  placeTab(place: number, { x, width }: LayoutRectangle) {
    this.tabCentres[place] = x + width / 2;
    if (place === this.state().page) this.bringTabIntoView();
  }

  /** The page before gets back what it handed over: a form, for instance, what was typed in it. */
  handleNavigateBack() {
    return this.navigateToPrevious(1, this.opening);
  }

  private types() {
    return SettingServiceConstants[CATEGORIES[this.props().category].order];
  }

  private bringTabIntoView() {
    const centre = this.tabCentres[this.state().page] ?? 0;
    this.tabBar.current?.scrollTo({ x: Math.max(0, centre - Dimensions.get("window").width / 2) });
  }

  private placeOf(type: string) {
    return this.state().text.findIndex((tab) => tab.type === type);
  }

  private showTab(type: string, animated: boolean) {
    const page = this.placeOf(type);
    if (page >= 0) this.setField({ page }, () => this.pager.current?.goTo(page, animated));
  }
}

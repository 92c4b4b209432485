import { Application, type ContentView, ContentViewModel } from "framework";
import {
  type AdvancedProfileAnswers,
  AdvancedProfileOperation,
  ErrorManagementHelper,
  ignore,
  ManagersConstants,
  type Store,
  type User,
  type UserMetadata,
} from "platform-client";
import { createRef } from "react";
import { Animated, Dimensions, Keyboard } from "react-native";
import { currentUser } from "../Common/Helpers/currentUser";
import { hearOut } from "../Common/Helpers/hearOut";
import { answersOf, prefill } from "../Common/PlatformForms/formRules";
import type { Pager } from "../Common/Widgets/Pager";

export interface QuestionnaireState {
  isLoading: boolean;
  /** The platform has not told the questions, or the member's answers. */
  hasFailed?: boolean;
  isLoadingPut: boolean;
  /** The one on the screen, from 1. */
  page: number;
  usermetadatas: UserMetadata[][];
  stores: Store[];
}

/** Loads the questions, leads through their pages and sends the answers. Its two pages differ in what follows. */
export abstract class QuestionnaireViewModel extends ContentViewModel<object, QuestionnaireState> {
  readonly pager = createRef<Pager>();
  /** How far the pages have moved, in points. */
  readonly widthanimation = new Animated.Value(0);
  protected readonly ordering = Application.current.resolve(ManagersConstants.MANAGERS_MO);
  protected readonly profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  protected user?: User;
  private readonly operation = new AdvancedProfileOperation();
  private hasAskedPages = false;

  constructor(view: ContentView<object, QuestionnaireState>) {
    super(view);
    this.initialState({ isLoading: true, isLoadingPut: false, page: 1, usermetadatas: [], stores: [] });
  }

  componentDidMount() {
    this.ordering.getStores(
      (stores) => this.handleSuccessStores(stores),
      () => this.handleSuccessStores(this.state().stores),
    );
  }

  /** Whether the dates may be locked. */
  abstract getIsAdvanced(): boolean;

  /** The send control spins until this ends its spinning, or leaves the page. */
  protected abstract handleSent(): unknown;

  /** The list may come twice. Without one the questions come all the same. */
  handleSuccessStores(stores: Store[]) {
    if (!this.isMounted) return;
    this.setField({ stores });
    if (this.hasAskedPages) return;
    this.hasAskedPages = true;
    this.loadPages();
  }

  handleGetPages(pages: UserMetadata[][]) {
    if (this.user?.isAdvanced)
      for (const page of pages) this.fillAdvancedProfile(page, this.user.advancedProfile);
    this.setField({ usermetadatas: pages, isLoading: false });
  }

  fillAdvancedProfile(page: UserMetadata[], answers?: AdvancedProfileAnswers) {
    prefill(page, answers);
  }

  /** The answers are in the records already. */
  handleNextPage(index: number) {
    this.turnTo(index);
  }

  handlePreviousPage(index: number) {
    this.turnTo(index);
  }

  handleChangePage(index: number) {
    this.setField({ page: index + 1 });
  }

  getInputRange() {
    return this.state().usermetadatas.map((_, index) => index * Dimensions.get("window").width);
  }

  getOutputRange() {
    return this.state().usermetadatas.map(
      (_, index, { length }) => `${(100 * (index + 1)) / length}%` as const,
    );
  }

  handleFinish() {
    if (this.state().isLoadingPut) return;
    Keyboard.dismiss();
    this.setField({ isLoadingPut: true });
    const answers = answersOf(this.state().usermetadatas);
    hearOut(
      this,
      "save answers",
      (onError, onSuccess) => this.operation.Put(answers, onError, onSuccess),
      (failure) => {
        this.endSending();
        ErrorManagementHelper.getTrevixError(failure);
      },
      () => this.handleSent(),
    );
  }

  protected endSending() {
    if (this.isMounted) this.setField({ isLoadingPut: false });
  }

  /** Without the member's stored answers nothing is asked: the empty ones would be sent over them. */
  private async loadPages() {
    const [user, pages] = await Promise.all([currentUser(), this.operation.GetPages(undefined, ignore)]);
    this.user = user;
    if (!this.isMounted) return;
    if (user && pages) this.handleGetPages(pages);
    else this.setField({ isLoading: false, hasFailed: true });
  }

  private turnTo(index: number) {
    Keyboard.dismiss();
    this.handleChangePage(index);
    this.pager.current?.goTo(index);
  }
}

/*
 * Handles both answers to the vote. A yes records it, closes the popup, posts a rating of 1 and
 * opens the store link; a no only scrolls to the feedback page, whose submission posts a rating of
 * 0 with the message. Both the yes and the submission store VOTED_FOR_APP, which makes isVoteDue
 * answer false on later occasions.
 */
import { openLink } from "device/links";
import { Application, type ContentView, ContentViewModel, Managers } from "framework";
import { type Feedback, FeedbackOperation, ignore, OrderSources, ResponsiveHelper } from "platform-client";
import { createRef } from "react";
import { Keyboard } from "react-native";
import type { PopupMembers } from "../../Common/Popups/PopupContext";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { Pager } from "../../Common/Widgets/Pager";
import { VOTED_FOR_APP } from "./voteForApp";

export interface PopupVoteForAppState {
  /** Of the pager, and so of each page. */
  width: number;
  isLoading: boolean;
  message: string;
}

const VOTE_PAGE = 0;
const FEEDBACK_PAGE = 1;

export class PopupVoteForAppViewModel extends ContentViewModel<PopupMembers, PopupVoteForAppState> {
  readonly scrollRef = createRef<Pager>();
  private readonly _operation = new FeedbackOperation();

  constructor(view: ContentView<PopupMembers, PopupVoteForAppState>) {
    super(view);
    this.initialState({ width: 100, isLoading: false, message: "" });
  }

  componentDidMount() {
    this.props().changeBackgroundColor("transparent");
  }

  handleYesPressed = () => this.redirectToReviewPage();

  handleNoPressed = () => this.redirectToFeedbackView();

  redirectToReviewPage() {
    // The card answers when it has bounced: that of a second tap comes after the popup has gone.
    if (!this.isMounted) return;
    const { VOTE_FOR_APP_URL_IOS, VOTE_FOR_APP_URL_ANDROID } = SettingConstants;
    // Neither this write nor the post below is awaited, so the popup closes and the store opens
    // without waiting for storage or network.
    this.saveVoteResult(true);
    this.closePopUp();
    this.send({ rating: 1 });
    openLink(ResponsiveHelper.isIphone() ? VOTE_FOR_APP_URL_IOS : VOTE_FOR_APP_URL_ANDROID).catch(
      console.warn,
    );
  }

  redirectToFeedbackView() {
    // The pager may have gone within the 250 ms; scrollRef.current is then null and nothing
    // scrolls.
    setTimeout(() => this.scrollRef.current?.goTo(FEEDBACK_PAGE), 250);
  }

  redirectToVotePage = () => {
    Keyboard.dismiss();
    this.scrollRef.current?.goTo(VOTE_PAGE);
  };

  submitReview = async () => {
    const { isLoading, message } = this.state();
    // A further tap during a running post ends here instead of posting the message again.
    if (isLoading || !this.isMounted) return;
    // Stored before the post, so the opinion counts as given even if the user leaves before the
    // answer comes.
    this.saveVoteResult(true);
    this.setField({ isLoading: true });
    await this.send({ message, rating: 0 });
    // Whoever has left meanwhile may be looking at another popup.
    if (!this.isMounted) return;
    this.setField({ isLoading: false });
    this.closePopUp();
  };

  async saveVoteResult(hasVoted: boolean) {
    await Application.current.resolve(Managers.STORAGE_MANAGER).store(VOTED_FOR_APP, hasVoted);
  }

  /** The user has done us a favour, and hears of no failure. */
  private send(opinion: Omit<Feedback, "orderSourceId">) {
    return this._operation.Post({}, { ...opinion, orderSourceId: OrderSources.APP }, ignore);
  }
}

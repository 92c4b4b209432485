import * as ScreenBrightness from "device/brightness";
import { type ContentView, ContentViewModel } from "framework";
import {
  GuestHelper,
  ignore,
  readDate,
  type TemporaryLoyaltyCard,
  TemporaryLoyaltyCardOperation,
} from "platform-client";
import { currentUser } from "../../Common/Helpers/currentUser";
import type { PopupMembers } from "../../Common/Popups/PopupContext";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { cardCodeOf } from "./cardCode";

export interface PopupQRCodeProps extends PopupMembers {
  /** The lasting code of the loyalty card; empty without a card, and as long as the member is not known. */
  number: string;
  /** Unless false, the popup leads to the page on which a receipt's code is typed. */
  showManualEnter?: boolean;
  /** Name of the module that has that page. */
  module?: string;
}

export interface PopupQRCodeState {
  /** Came after the popup had opened. */
  lateNumber?: string;
  temporaryLoyaltyCard?: TemporaryLoyaltyCard;
  /** Whole seconds left on that card. */
  secondsStartText: number;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const timeOf = (date?: string) => readDate(date ?? "").getTime();

/** In milliseconds. A card that tells of no time to live is renewed every minute. */
function lifetimeOf({ creationDate, expiryDate }: TemporaryLoyaltyCard) {
  const lifetime = timeOf(expiryDate) - timeOf(creationDate);
  return lifetime > 0 ? lifetime : MINUTE;
}

/** Of both layouts of the loyalty card. */
export class PopupQRCodeViewModel extends ContentViewModel<PopupQRCodeProps, PopupQRCodeState> {
  /** The level to go back to. */
  private _basicBrightness = 0.1;
  private interval?: ReturnType<typeof setInterval>;
  /**
   * When the short-lived card was asked for: it may have lived a while by the time it comes. Its own dates are of the
   * platform's clock, and the phone's may be minutes off.
   */
  private askedAt = 0;
  private readonly _temporaryLoyaltyCardOperation = SettingConstants.TEMPORARY_QRCODE
    ? new TemporaryLoyaltyCardOperation()
    : undefined;

  constructor(view: ContentView<PopupQRCodeProps, PopupQRCodeState>) {
    super(view);
    this.initialState({ secondsStartText: 0 });
  }

  componentDidMount() {
    ScreenBrightness.getBrightness().then((level) => {
      this._basicBrightness = level;
    }, console.warn);
    ScreenBrightness.setBrightness(1).catch(console.warn);
    if (!this.props().number && !GuestHelper.getGuest()) this.waitForNumber();
    if (!this._temporaryLoyaltyCardOperation) return;
    this.interval = setInterval(
      () => this.setField({ secondsStartText: this.state().secondsStartText - 1 }),
      SECOND,
    );
    this.qrCode();
  }

  componentWillUnmount() {
    ScreenBrightness.setBrightness(this._basicBrightness).catch(console.warn);
    clearInterval(this.interval);
  }

  number() {
    return this.props().number || (this.state().lateNumber ?? "");
  }

  /** Fetches a short-lived card. A failure shows no message: the lasting number stands below. */
  qrCode = async () => {
    const askedAt = Date.now();
    const card = await this._temporaryLoyaltyCardOperation?.Get(undefined, ignore);
    if (!card || !this.isMounted) return false;
    this.askedAt = askedAt;
    await this.handleSuccessTemporaryLoyaltyCard(card);
    return true;
  };

  /** Done when the card has been drawn: only then has the ring its times. */
  handleSuccessTemporaryLoyaltyCard(card: TemporaryLoyaltyCard) {
    const secondsStartText = Math.floor(this.getDurationInSec(card));
    return new Promise<void>((drawn) =>
      this.setField({ temporaryLoyaltyCard: card, secondsStartText }, drawn),
    );
  }

  getDurationInSec(card: TemporaryLoyaltyCard) {
    return (lifetimeOf(card) - this.age()) / SECOND;
  }

  /** What the ring around this card is told. */
  countdownOf(card: TemporaryLoyaltyCard) {
    return { startTime: this.age(), maxTime: lifetimeOf(card), onFinish: this.qrCode };
  }

  offersManualEntry() {
    return SettingConstants.SHOW_CLAIM_TICKET && this.props().showManualEnter !== false;
  }

  handleNavigation = () => {
    this.closePopUp();
    this.navigate("manually");
  };

  private age() {
    return Date.now() - this.askedAt;
  }

  private async waitForNumber() {
    const user = await currentUser();
    if (this.isMounted) this.setField({ lateNumber: cardCodeOf(user) });
  }
}

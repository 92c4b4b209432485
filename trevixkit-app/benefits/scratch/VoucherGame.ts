import { Application, type HttpFailure } from "framework";
import {
  type Coupon,
  ErrorManagementHelper,
  hasNoAnswer,
  ManagersConstants,
  VoucherConsumptionOperation,
  VoucherType,
} from "platform-client";
import type { ReactNode } from "react";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { Benefit } from "../details/cards";
import type { OpenedBenefitParameters } from "../details/OpenedBenefit";
import { openOutside } from "../details/openOutside";

/** The card on which the game is played. */
interface Card {
  isMounted: boolean;
  props(): { object: Benefit; cards: Benefit[]; notifyParent: (opened: OpenedBenefitParameters) => void };
  setField(nothing: object): void;
  showPopUp(popUp: ReactNode): void;
  closePopUp(): void;
  /** Leaves for the vouchers of the benefits page. */
  onPressItem(): void;
}

const COUPON_TEXTS = [
  "scratch.game.titleWinCoupon",
  "scratch.game.subtitleWinCoupon",
  "scratch.game.btnTextCoupon",
] as const;
const URL_TEXTS = [
  "scratch.game.titleWinURL",
  "scratch.game.subtitleWinURL",
  "scratch.game.btnTextURL",
] as const;

/** A list may answer twice, or not at all. */
const firstAnswer = <List>(read: (onList: (list: List) => void, onNoAnswer: () => void) => void) =>
  new Promise<List | undefined>((resolve) => read(resolve, () => resolve(undefined)));

/** One game of a voucher, from its cover to its prize. Who wins is settled before the scratching. */
export class VoucherGame {
  /** The platform is being told, or the prize looked for. */
  isBusy = false;
  private readonly lists = Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);

  constructor(private readonly card: Card) {}

  isUsed() {
    return Boolean(this.consumption()?.isUsed);
  }

  openPopupScratch() {
    if (this.isUsed()) {
      this.onScratchEnd();
      return;
    }
    const [next] = this.coveredCards();
    const { image, prizeTypeId } = this.card.props().object;
    const [titleWin, subTitleWin, btnText] = prizeTypeId === VoucherType.URL ? URL_TEXTS : COUPON_TEXTS;
    this.card.showPopUp(
      SettingConstants.getPopupScratch(
        () => {},
        () => this.onScratchEnd(),
        ImageConstants.SCRATCH_COVER,
        image,
        Boolean(next?.voucherConsumptions?.[0]?.hasWon),
        true,
        "scratch.game.title",
        "scratch.game.subtitle",
        titleWin,
        subTitleWin,
        btnText,
      ),
    );
  }

  /** The platform plays a voucher's games in their order, whichever card is opened: covered, all look alike. */
  private coveredCards() {
    const { object: own, cards } = this.card.props();
    return cards.filter((card) => card.id === own.id && !card.voucherConsumptions?.[0]?.isUsed);
  }

  /** The game that was played is this card's now. Those after it stay in their order on the others. */
  private takePlayedGame() {
    const { object: own } = this.card.props();
    const covered = this.coveredCards();
    const games = covered.map(({ voucherConsumptions }) => voucherConsumptions);
    const others = covered.filter((card) => card !== own);
    for (const [place, card] of [own, ...others].entries()) card.voucherConsumptions = games[place];
    const [played] = own.voucherConsumptions ?? [];
    if (played) played.isUsed = true;
  }

  private async onScratchEnd() {
    if (this.isBusy) return;
    this.setBusy(true);
    if (!this.isUsed()) await this.use();
    if (this.isUsed() && this.card.isMounted) await this.handleScratchSucces();
    this.setBusy(false);
  }

  /** The platform plays the voucher's next game at every call: this one must not be sent again. */
  private use() {
    return hearOut(
      this.card,
      "play",
      (onError, onSuccess) =>
        new VoucherConsumptionOperation().Use(this.card.props().object.id, onError, onSuccess),
      (failure) => this.onScratchError(failure),
      () => this.takePlayedGame(),
    );
  }

  private async onScratchError(failure?: HttpFailure) {
    if (this.card.isMounted) this.card.closePopUp();
    ErrorManagementHelper.getTrevixError(failure);
    if (!hasNoAnswer(failure)) return;
    // The game may have been played all the same. The vouchers show what has become of it.
    await firstAnswer(this.lists.getFreshVouchers);
    if (this.card.isMounted) this.card.onPressItem();
  }

  private async handleScratchSucces() {
    const { prizeTypeId } = this.card.props().object;
    const { hasWon, prizeData } = this.consumption() ?? {};
    if (!hasWon) return this.leave();
    if (prizeTypeId === VoucherType.URL) return openOutside(prizeData);
    if (prizeTypeId === VoucherType.COUPON) {
      const known = await firstAnswer(this.lists.getCoupons);
      if (known && this.showPrize(known)) return;
    }
    return this.handleNoCouponsInCache();
  }

  private async handleNoCouponsInCache() {
    const coupons = await firstAnswer(this.lists.getFreshCoupons);
    // A failed request has been reported, and the next press tries again.
    if (!coupons || this.showPrize(coupons)) return;
    if (this.card.props().object.prizeTypeId === VoucherType.COUPON)
      await firstAnswer(this.lists.getFreshVouchers);
    this.leave();
    ErrorManagementHelper.getErrorWithKey("voucher.to.coupon.error");
  }

  /** False when the won coupon is not among these. */
  private showPrize(data: Coupon[]) {
    const won = Number.parseInt(this.consumption()?.prizeData ?? "", 10);
    const index = data.findIndex(({ id }) => Number(id) === won);
    if (index >= 0 && this.card.isMounted)
      this.card.props().notifyParent({ category: "coupons", data, index });
    return index >= 0;
  }

  private leave() {
    if (!this.card.isMounted) return;
    this.card.onPressItem();
    this.card.closePopUp();
  }

  private setBusy(isBusy: boolean) {
    this.isBusy = isBusy;
    if (this.card.isMounted) this.card.setField({});
  }

  private consumption() {
    return this.card.props().object.voucherConsumptions?.[0];
  }
}

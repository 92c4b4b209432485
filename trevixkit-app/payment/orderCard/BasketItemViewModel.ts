/*
 * Answers the card's questions about status, store and date, and carries out its two presses.
 */
import { BasketStatus, DateHelper } from "platform-client";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { openPlacedOrder } from "../placedOrder";
import type { BasketItemProps } from "./OrderCard";

const { PAID, PREPARING, PREPARED, PICKEDUP, TOPAY, PREAPRINGNOTPAID } = BasketStatus;

export class BasketItemViewModel extends PlainViewModel<BasketItemProps> {
  isPreparing = () => this.is(PREPARING, PREAPRINGNOTPAID);
  isFinished = () => this.is(PREPARED, PICKEDUP);
  /**
   * A PREPARING order counts as paid and a PREAPRINGNOTPAID one does not, though isPreparing takes
   * both.
   */
  isPaid = () => this.is(PAID, PREPARING);
  awaitsCheckIn = () => this.is(PAID, TOPAY);

  getStoreTitle() {
    return this.props().store?.title ?? this.translate("generic.store.unknown");
  }

  getDate() {
    const { creationDate } = this.props().basket;
    return creationDate ? DateHelper.changeDate(creationDate, false) : "";
  }

  /**
   * As an arrow function it keeps its this when the button gets it as a bare callback; without the
   * prop a press does nothing.
   */
  orderAgain = () => this.props().orderAgain?.(this.props().basket);

  checkIn = () => openPlacedOrder(this, this.props().basket);

  private is(...statuses: BasketStatus[]) {
    return statuses.includes(this.props().basket.status);
  }
}

import { BasketStatus, DateHelper } from "platform-client";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import type { BasketItemProps } from "./OrderCard";

const { PAID, PREPARING, PREPARED, PICKEDUP, TOPAY, PREAPRINGNOTPAID } = BasketStatus;

export class BasketItemViewModel extends PlainViewModel<BasketItemProps> {
  isPreparing = () => this.is(PREPARING, PREAPRINGNOTPAID);
  isFinished = () => this.is(PREPARED, PICKEDUP);
  isPaid = () => this.is(PAID, PREPARING);
  awaitsCheckIn = () => this.is(PAID, TOPAY);

  getStoreTitle() {
    return this.props().store?.title ?? this.translate("generic.store.unknown");
  }

  getDate() {
    const { creationDate } = this.props().basket;
    return creationDate ? DateHelper.changeDate(creationDate, false) : "";
  }

  orderAgain = () => this.props().orderAgain?.(this.props().basket);

  checkIn = () => {
    const { basket } = this.props();
    const { MODULE_PAYMENT } = ModulesConstants;
    if (this.is(TOPAY)) this.navigateToModulePage(MODULE_PAYMENT, "waitingOrder", true, { page: "home" });
    else this.navigateToModulePage(MODULE_PAYMENT, "result", true, { page: "home", basket });
  };

  private is(...statuses: BasketStatus[]) {
    return statuses.includes(this.props().basket.status);
  }
}

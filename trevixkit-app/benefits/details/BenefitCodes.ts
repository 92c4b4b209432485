import {
  type CouponConsumption,
  CouponConsumptionOperation,
  CouponConsumptionsType,
  ErrorManagementHelper,
  RewardConsumptionOperation,
} from "platform-client";
import { hearEach } from "../../Common/Helpers/hearOut";
import type { BenefitCategory } from "./cards";

export interface BenefitCode {
  /** For the till. */
  uuid?: string;
  /** In place of a code, for a coupon that counts only in an order. */
  translationKey?: string;
}

/** The codes of one visit of the details. Each request activates a benefit, so none is sent twice. */
export class BenefitCodes {
  /** An entry without a value was asked for and has not come. */
  private readonly codes = new Map<string, BenefitCode | undefined>();

  constructor(private readonly onCode: () => void) {}

  get(category: BenefitCategory, id: number) {
    return this.codes.get(`${category} ${id}`);
  }

  ask(category: BenefitCategory, id: number) {
    const name = `${category} ${id}`;
    if (this.codes.has(name)) return;
    this.codes.set(name, undefined);
    const { getTrevixError } = ErrorManagementHelper;
    if (category === "rewards") {
      hearEach<string | null>(
        (onError, onSuccess) => new RewardConsumptionOperation().Get(id, onError, onSuccess),
        getTrevixError,
        (uuid) => this.handleGetUUID(name, uuid),
      );
    } else {
      hearEach<CouponConsumption | null>(
        (onError, onSuccess) => new CouponConsumptionOperation().Get(id, onError, onSuccess),
        getTrevixError,
        (consumption) => this.handleGetCouponConsumption(name, consumption),
      );
    }
  }

  private handleGetUUID(name: string, uuid: string | null) {
    this.keep(name, { uuid: String(uuid ?? "") });
  }

  private handleGetCouponConsumption(name: string, consumption: CouponConsumption | null) {
    if (consumption?.type === CouponConsumptionsType.DEFAULT) this.handleGetUUID(name, consumption.value);
    else this.keep(name, { translationKey: consumption?.value });
  }

  private keep(name: string, code: BenefitCode) {
    this.codes.set(name, code);
    this.onCode();
  }
}

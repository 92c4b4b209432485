import type { BasketStatus, OrderTypes } from "../../../platform-client/enums";
import type { Basket, MemberAddress } from "../../../platform-client/records/ordering";

/** Something chosen from a menu, with the choices made below it. */
export interface ChosenLine {
  id: number;
  /** What it is in the menu: a product, a choice, a coupon or a reward. */
  posId: string;
  quantity: number;
  remark: string | null;
  /** The line it was offered for. */
  linkedTo: string | null;
  productLink: ChosenLine[];
}

/** What the app sends along with a basket and wants back as it was. */
export const sentFields = [
  "remark",
  "desckNumber",
  "deliveryProviderId",
  "deliveryAddressId",
  "orderSourceId",
  "paymentSourceId",
] as const;

export interface Order {
  id: number;
  created: Date;
  storeId: number;
  orderType: OrderTypes;
  lines: ChosenLine[];
  sent: Partial<Pick<Basket, (typeof sentFields)[number]>>;
  /** How it is paid. What follows is told by the time since the check-in. */
  status: BasketStatus.INBASKET | BasketStatus.PAID | BasketStatus.TOPAY;
  checkedIn?: Date;
}

/** One visit to the hosted payment page. */
export interface Payment {
  transactionId: number;
  /** Nobody can guess it: whoever has it may pay. */
  pspTransactionId: string;
  orderId: number;
  /** Where the payment page leads back to. */
  returnTo: string;
  outcome?: "SUCCESSFUL" | "REJECTED";
  timesAsked: number;
}

/** What this part of the back end keeps for one member. */
export interface OrderingState {
  /** Newest first. */
  orders: Order[];
  payments: Payment[];
  addresses: MemberAddress[];
  promoCodes: string[];
}

export const newOrderingState = (): OrderingState => ({
  orders: [],
  payments: [],
  addresses: [],
  promoCodes: [],
});

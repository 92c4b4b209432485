import type {
  BasketStatus,
  ClosingTypes,
  DeliveryStatus,
  OrderSources,
  OrderTypes,
  PaymentSources,
  ProductTypes,
} from "../enums";

/**
 * One opening period of a day; a day may have several. Monday is 1 and Sunday 7, times are HHMM in local
 * time. A closing before the opening lies in the next day; without its times, the day is closed.
 */
export interface StoreOpeningHour {
  day: number;
  opening?: string | null;
  closing?: string | null;
}

export interface Store {
  id: number;
  title: string;
  description?: string;
  street: string;
  streetNumber: string | number;
  zipCode: string;
  city: string;
  country: string;
  /** The position in degrees, which some stores give as texts. */
  lattitude: number | string;
  longitude: number | string;
  phone?: string;
  url?: string;
  /** The store takes mobile orders. */
  isClickAndCollectEnabled: boolean;
  isFavorite?: boolean;
  storeOpeningHours: StoreOpeningHour[];
  driveOpeningHours: StoreOpeningHour[];
  deliveryOpeningHours: StoreOpeningHour[];
  /** Its services, shown as pictures. */
  properties: { image: string; title: string }[];
  orderTypes: { id: OrderTypes }[];
  /** By order type. */
  closingByOrderType: Record<string, ClosingTypes>;
  deliveries: StoreDelivery[];
  /** Set by the page on which a coupon leaves the store out. */
  disable?: boolean;
}

/** A company that brings the store's meals. Orders are placed on its own page. */
export interface StoreDelivery {
  url: string;
  provider: { name: string; image: string };
}

/** Where a member wants orders delivered. A new one has the id 0. */
export interface MemberAddress {
  id: number;
  label: string;
  street: string;
  number: string;
  box: string;
  zipCode: string;
  city: string;
  phone: string;
  latitude: string;
  longitude: string;
  countryId: number;
  countryCode: string;
}

/** A line of a basket. Items hold groups, and groups hold the items chosen in them. */
export interface BaseProduct {
  /** 0 until the platform has saved the line. */
  id: number;
  /** The entity of the menu that the line stands for. */
  posId: string;
  quantity: number;
  /** For one unit. */
  price: number;
  type: ProductTypes;
  title: string;
  description?: string | null;
  image: string;
  thumbnail: string;
  remark?: string | null;
  /** Ties a cross-sell line to the item it was offered for. */
  linkedTo?: string | null;
  isPaid?: boolean;
  isValid?: boolean;
  productLink: BaseProduct[];
}

export interface Basket {
  /** 0 until the platform has saved the basket. */
  id: number;
  /** The platform's texts have up to seven decimals of a second, and no zone. */
  creationDate: string;
  orderType: OrderTypes;
  /** -1 while no store is chosen. */
  storeId: number;
  points?: number;
  products: BaseProduct[];
  /** Both totals are the platform's: what the app writes here before a save is provisional. */
  totalAmount: number;
  totalPayment: number;
  desckNumber?: string;
  status: BasketStatus;
  orderSourceId: OrderSources;
  paymentSourceId: PaymentSources;
  deliveryProviderId?: number | null;
  deliveryAddressId?: number | null;
  remark?: string | null;
  promoCode?: string;
  orderNumber?: string;
  itemsOutOfStock?: unknown;
  deliveryInformation?: unknown;
}

/** What the real-time hub tells of an order on its way. */
export interface DeliveryUpdate {
  status: DeliveryStatus;
}

export interface OrderTypeChange {
  basketId: number;
  orderTypeId: OrderTypes;
}

export interface PaymentRequest {
  basketId: number;
  method: string;
  /** The link by which the hosted page comes back to the app. */
  redirectUrl?: string;
  saveCard?: boolean;
  language?: string;
}

export interface PaymentTransaction {
  /** The hosted payment page. */
  paymentUrl: string;
  /** The payment provider's id of the payment, and the platform's. */
  pspTransactionId: string;
  transactionId: string | number;
}

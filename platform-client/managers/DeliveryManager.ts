import { Manager } from "framework";
import type { MemberAddress } from "../records/ordering";

/** How far and how soon: the bounds of the time window are in seconds. */
interface DeliveryEstimate {
  distanceInKm: number;
  higherRangeInSeconds: number;
  lowerRangeInSeconds: number;
}

/** What is known of the delivery of an order. */
export class DeliveryManager extends Manager {
  private fee = { amount: 0, currency: "EUR" };
  private eta: DeliveryEstimate = { distanceInKm: 0, higherRangeInSeconds: 0, lowerRangeInSeconds: 0 };
  private address: MemberAddress = {
    id: 0,
    label: "",
    street: "",
    number: "",
    box: "",
    zipCode: "",
    city: "",
    phone: "",
    latitude: "",
    longitude: "",
    countryId: 0,
    countryCode: "",
  };

  getDeliveryFee() {
    return this.fee;
  }

  setDeliveryFee(fee: { amount: number; currency: string }) {
    this.fee = fee;
  }

  getEta() {
    return this.eta;
  }

  setEta(eta: DeliveryEstimate) {
    this.eta = eta;
  }

  getAddress() {
    return this.address;
  }

  setAddress(address: MemberAddress) {
    this.address = address;
  }
}

import {
  Application,
  type ErrorCallback,
  type HttpResponse,
  Managers,
  Service,
  type SuccessCallback,
} from "framework";
import type { PlatformReply } from "platform-client";

type Id = string | number;

/** A pass that the member bought. */
export interface MemberSubscription {
  id: Id;
  /** It belongs to the member's own account, not to somebody of the family. */
  isMine: boolean;
  /** Contains "APP" when the pass was sold in the app. */
  code?: string | null;
  endDate?: string | null;
  endDateTime?: string | null;
  doB?: string | null;
  firstName?: string;
  lastName?: string;
  pictureUrl?: string;
  articleName?: string;
}

/** What the gates read: every ticket and pass of the member. */
export interface MemberBarcode {
  /** That of the subscription, for a pass. */
  id: Id;
  articleName?: string | null;
  /** Contains "PERSON" once the gates know the holder's face. */
  pictureUrl?: string;
  barcode: string;
  birthDate?: string | null;
  endDate?: string | null;
  firstName?: string;
  lastName?: string;
}

export interface Relation {
  id: Id;
  firstName: string;
  lastName: string;
  birthDate?: string | null;
  pictureUrl?: string;
}

/** The member as the park's gates know them. */
export interface GantnerProfile {
  firstName?: string;
  lastName?: string;
  pictureUrl?: string;
  birthDate?: string | null;
  headOfFamily?: boolean;
  /** Those to whom the member may give a pass. */
  relations?: Relation[];
}

/** What a member card shows. */
export interface CardHolder {
  Name?: string;
  headOfFamily?: boolean;
  /** Contains "PERSON" when it shows the holder. */
  pictureUrl?: string;
  /** Day, month and year. */
  ValidityDateAsString?: string;
  /** Counted by the home. */
  numberOfNotLinkedPasses?: number;
}

/** The member's own card, as the app keeps it. */
export interface MemberCard extends Partial<MemberSubscription>, CardHolder {}

export interface CardScanLink {
  lastName: string;
  firstName: string;
  code: string;
  /** Otherwise the card is only read. */
  linkCardToMe: boolean;
}

export interface ScannedProfile {
  firstName?: string;
  lastName?: string;
  subscriptionEndDate?: string | null;
  pictureUrl?: string;
  headOfFamily?: boolean;
}

export interface GantnerPerson {
  Name: { First: string; Last: string };
  Credential: { Username: string };
  BirthDate: Date | string;
  Language: "fr";
  /** The code of the account's loyalty card, for the head of the family only. */
  Id: string;
  /** 1 male, 2 female, 3 not stated. */
  Gender: 1 | 2 | 3;
  Address: ProfileAddress;
  Picture: { Base64: string };
}

export interface SubscriptionLink {
  personId: Id;
  subscriptionId: Id;
}

export interface ProfileAddress {
  Country: string;
  ZipCode: string;
  Town: string;
}

/** The member's own passes that nobody has been named for yet. `linked` are those named on this phone. */
export const passesToLink = (subscriptions: MemberSubscription[], linked: Id[]) =>
  subscriptions.filter(({ id, isMine, code }) => isMine && !linked.includes(id) && code?.includes("APP"));

/** The member's passes and tickets, and the people they are for. */
export class MemberCardService extends Service {
  constructor() {
    super(Application.current.resolve(Managers.HTTP_MANAGER));
  }

  linkMyMembershipCard(
    card: CardScanLink,
    onSuccess: SuccessCallback<ScannedProfile>,
    onError: ErrorCallback,
  ) {
    return this.put("app/api/User/ProfileFromScan/", card, onSuccess, onError);
  }

  findSubscriptions(onSuccess: SuccessCallback<MemberSubscription[]>, onError: ErrorCallback) {
    return this.get("app/api/User/FindSubscriptions", onSuccess, onError);
  }

  getMyBarcodes(onSuccess: SuccessCallback<MemberBarcode[]>, onError: ErrorCallback) {
    return this.get("app/api/User/Barcodes", onSuccess, onError);
  }

  /** Nothing for an account that the gates have not heard of. */
  getGantnerProfile(onSuccess: SuccessCallback<GantnerProfile | null>, onError: ErrorCallback) {
    return this.get("app/api/User/GantnerProfile", onSuccess, onError);
  }

  /** Gives the id of the new person. */
  registerGantnerProfile(person: GantnerPerson, onSuccess: SuccessCallback<Id>, onError: ErrorCallback) {
    return this.answer((http) => http.post("app/api/User/RegisterGantner", [], person), onSuccess, onError);
  }

  linkSubscription(link: SubscriptionLink, onSuccess: SuccessCallback<unknown>, onError: ErrorCallback) {
    return this.put("app/api/User/LinkSubscription", link, onSuccess, onError);
  }

  saveAdress(address: ProfileAddress, onSuccess: SuccessCallback<unknown>, onError: ErrorCallback) {
    return this.put("app/api/AdvancedProfile", address, onSuccess, onError);
  }

  private get<T>(path: string, onSuccess: SuccessCallback<T>, onError: ErrorCallback) {
    return this.answer((http) => http.get(path), onSuccess, onError);
  }

  private put<T>(path: string, body: unknown, onSuccess: SuccessCallback<T>, onError: ErrorCallback) {
    return this.answer((http) => http.put(path, [], body), onSuccess, onError);
  }

  /** Completes after the callback has run. The error callback stays the HTTP manager's until another comes. */
  private async answer<T>(
    send: (http: Service["_httpClient"]) => Promise<HttpResponse<PlatformReply<T>> | undefined>,
    onSuccess: SuccessCallback<T>,
    onError: ErrorCallback,
  ) {
    this._httpClient.handleSomethingWentWrong = onError;
    const isSameSession = Application.current.resolve(Managers.AUTH_MANAGER).noteSession();
    const response = await send(this._httpClient);
    // The passes of a member who has signed out meanwhile are nobody's business.
    if (!isSameSession()) return;
    // Text is the page of some network between the phone and the platform.
    if (response?.data && typeof response.data === "object") onSuccess(response.data.data);
  }
}

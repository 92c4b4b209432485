import type { MenuItem } from "platform-client";
import { parkPictures } from "../../Common/parkPictures";
import {
  type MemberBarcode,
  type MemberCard,
  type MemberSubscription,
  passesToLink,
} from "../../Services/MemberCardService";
import type { PassId } from "../linkedToMe";
import { birthTexts, expirationText, holderName } from "../passTexts";

/** A pass as the list shows it, and as it is stored for the wizard. */
export interface PassRow {
  Id: PassId;
  IsLinked: boolean;
  PassPictureUrl: string;
  User?: MemberCard;
  ExpirationDate: string;
  BirthDate: string;
  Age: string;
  Name: string;
  /** The holder's photo. */
  PictureUrl?: string;
  PassName: string;
}

interface Sources {
  barcodes: MemberBarcode[];
  linkedToMe: PassId[];
  /** What the shop sells, if it has been opened since the start. It files a pass under its description. */
  items?: MenuItem[];
  user?: MemberCard;
}

export function passRows(subscriptions: MemberSubscription[], sources: Sources, now: Date): PassRow[] {
  const toLink = passesToLink(subscriptions, sources.linkedToMe);
  return subscriptions.map((subscription) => {
    const articleName = sources.barcodes.find(({ id }) => id === subscription.id)?.articleName;
    const product = articleName
      ? sources.items?.find(({ description }) => description === articleName)
      : undefined;
    const birth = birthTexts(subscription.doB, now);
    return {
      Id: subscription.id,
      IsLinked: !toLink.includes(subscription),
      PassPictureUrl: product?.picture?.image || parkPictures.defaultPass,
      User: sources.user,
      ExpirationDate: expirationText(subscription.endDate),
      BirthDate: birth.date,
      Age: birth.age,
      Name: holderName(subscription),
      PictureUrl: subscription.pictureUrl,
      PassName: articleName ?? subscription.articleName ?? "",
    };
  });
}

import { ParkSettings } from "./AppConfig";

const { pictureHost } = ParkSettings;

/** Pictures of the shop and the member pages that the park can change without a new app. */
export const parkPictures = {
  shopHeader: `${pictureHost}/backdrop/shop.webp`,
  membersHeader: `${pictureHost}/backdrop/members.webp`,
  defaultTicket: `${pictureHost}/scene/ticket.webp`,
  defaultPass: `${pictureHost}/scene/membership.webp`,
};

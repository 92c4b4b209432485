/** An address that begins with "/" lies on the server that the app itself came from. */
const address = (setting = "") =>
  setting.startsWith("/") ? `${globalThis.location?.origin ?? ""}${setting}` : setting;

const hub = process.env.EXPO_PUBLIC_NOTIFICATION_HUB ?? "";

/** The app's configuration. Every value is a setting of the build; the README names them. */
export const AppConfig = {
  baseUrl: address(process.env.EXPO_PUBLIC_PLATFORM_URL),
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? "app",
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? "",
  notificationHubStaging: hub,
  notificationHubProd: hub,
  androidStoreUrl: process.env.EXPO_PUBLIC_ANDROID_STORE_URL ?? "",
  iosStoreUrl: process.env.EXPO_PUBLIC_IOS_STORE_URL ?? "",
  wildmereServicesUrl: address(process.env.EXPO_PUBLIC_PARK_SERVICES_URL),
  tenantId: process.env.EXPO_PUBLIC_TENANT_ID ?? "",
};

/** The app's addresses and names outside its two back ends, settings of the build too. */
export const ParkSettings = {
  /** Serves the map's tiles under "/map/Tiles", best a blank one for a missing one: Android never stops asking. */
  tileHost: address(process.env.EXPO_PUBLIC_TILE_HOST),
  /** Fixed pictures of the home, the places and the animals. */
  pictureHost: address(process.env.EXPO_PUBLIC_PICTURE_HOST),
  /** The park's website, whose pages open inside the app. */
  websiteHost: address(process.env.EXPO_PUBLIC_WEBSITE_HOST),
  /** Where the outside ticket shop is found. */
  ticketShopHost: address(process.env.EXPO_PUBLIC_TICKET_SHOP_HOST),
  googleClientIdIos: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS ?? "",
  /** Android's sign-in wants the web client's id, not that of the client for Android. */
  googleClientIdWeb: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB ?? "",
  pushSenderId: process.env.EXPO_PUBLIC_PUSH_SENDER_ID ?? "",
  facebookPageId: process.env.EXPO_PUBLIC_FACEBOOK_PAGE_ID ?? "",
  facebookName: process.env.EXPO_PUBLIC_FACEBOOK_NAME ?? "wildmere",
  instagramName: process.env.EXPO_PUBLIC_INSTAGRAM_NAME ?? "wildmere",
  tiktokName: process.env.EXPO_PUBLIC_TIKTOK_NAME ?? "wildmere",
};

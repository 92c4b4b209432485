/*
 * Serves the consents and switches of a member and the tracking choices of a visitor, which are
 * kept in two separate places. Consents live on the account and change one at a time. Tracking
 * choices live in a map made with the routes: a POST stores a list under a new guid and returns
 * it, and later reads and changes must bring that guid or are refused.
 */
import { randomUUID } from "node:crypto";
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { cookieTypes, optins } from "../../data/consents";
import { type Account, languages, type Routes, type Texts } from "../world";
import { memberCalls, openCalls, Refusal } from "./calls";
import { needsList } from "./requestForms";

/**
 * The guid is absent when choices are first sent; afterwards the map's key holds it, and reading
 * puts it back.
 */
interface CookieChoice {
  guid?: string;
  trackingCookieTypeId: number;
  accepted: boolean;
}

export const consentRoutes: Routes = (app, world) => {
  /** Made before anybody signs in, so they belong to a guid and not to a member. */
  const cookieChoices = new Map<string, CookieChoice[]>();

  const choicesOf = (guid = "") => {
    const choices = cookieChoices.get(guid);
    if (!choices) throw new Refusal("ConsentUnknown", `No choices under ${guid}`);
    return choices;
  };

  memberCalls(app, world, {
    [`GET ${E.GET_TX_OPTIN}`]: ({ account }) => ({
      optins: optinsOf(account),
      isOldUser: account.access.isOldUser === true,
    }),
    [`PUT ${E.PUT_TX_OPTIN}/:id/:accepted`]: ({ account, params }) => {
      const { access } = account;
      const id = Number(params.id);
      access.optins[id] = params.accepted === "true";
      // An answer, yes or no, settles the change of text for this consent only.
      access.changedOptins = access.changedOptins?.filter((changed) => changed !== id);
      // One answer to one consent is enough to end this for all of them.
      access.isOldUser = false;
    },
    [`GET ${E.GET_TX_NOTIFICATIONS}`]: ({ account }) => account.user.acceptPushNotifications === true,
    [`PUT ${E.PUT_TX_NOTIFICATIONS}/:accepted`]: ({ account, body, params }) => {
      // A body of false is kept and reads "false", as in the path. A missing body arrives as an
      // empty object, reads "[object Object]" and is refused.
      if (String(body) !== params.accepted)
        throw new Refusal("MemberMissing", "The body is the switch's value");
      account.user.acceptPushNotifications = params.accepted === "true";
    },
  });

  openCalls(app, world, {
    [`GET ${E.GET_TX_OPTIN_ANONYMOUS}`]: () => ({ optins: optinsOf() }),
    [`GET ${E.GET_TX_TRACKING_COOKIE_TYPE}`]: () => cookieTypes.map(cookieType),
    [`GET ${E.GET_TX_TRACKING_COOKIE_VALUE}/:guid`]: ({ params }) =>
      choicesOf(params.guid).map((choice) => {
        const type = cookieTypes.find(({ id }) => id === choice.trackingCookieTypeId);
        return { ...choice, guid: params.guid, trackingCookieType: type && cookieType(type) };
      }),
    [`POST ${E.POST_TX_TRACKING_COOKIE_VALUE}`]: ({ body }) => {
      needsList(body, "trackingCookieValues", "trackingCookieTypeId", "accepted");
      const guid = randomUUID();
      cookieChoices.set(guid, body.trackingCookieValues as CookieChoice[]);
      return guid;
    },
    [`PUT ${E.PUT_TX_TRACKING_COOKIE_VALUE}`]: ({ body }) => {
      needsList(body, "trackingCookieValues", "guid", "trackingCookieTypeId", "accepted");
      for (const { guid, ...choice } of body.trackingCookieValues as CookieChoice[]) {
        const stored = choicesOf(guid).find(
          ({ trackingCookieTypeId: id }) => id === choice.trackingCookieTypeId,
        );
        // Changes the stored object in place. A type that was not in the first list is passed
        // over, so a PUT adds no choices.
        if (stored) stored.accepted = choice.accepted;
      }
    },
  });
};

/**
 * Without an account each consent comes out unchecked and unchanged.
 */
const optinsOf = (account?: Account) =>
  optins.map((optin) => ({
    ...optin,
    isChecked: account?.access.optins[optin.id] ?? false,
    hasChanged: account?.access.changedOptins?.includes(optin.id) ?? false,
  }));

/** The one record that carries its texts in all languages at once. */
const cookieType = ({ title, description, ...type }: (typeof cookieTypes)[number]) => ({
  ...type,
  title: inAllLanguages(title),
  description: inAllLanguages(description),
});

const inAllLanguages = (texts: Texts) => ({
  translationValues: languages.map((key) => ({ language: { key }, value: texts[key] })),
});

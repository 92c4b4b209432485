/*
 * Puts the account calls of the demo platform on the server: profile, password, sign-up, forgotten
 * data and confirmation of an address. Calls made as a member go through memberCalls, whose
 * handlers receive the account, while openCalls serves people who are not signed in and leaves a
 * handler to find its account from the body. All of them work on the accounts kept in the shared
 * world, and a Refusal thrown on the way ends a call before later steps change anything. The four
 * provider calls meet in signUpWith, which falls back on signUp, the same path that the plain
 * registration takes.
 */
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { formerMembers } from "../../data/accounts";
import { confirmed } from "../../data/mails";
import { type Account, languageFrom, type Routes, type World } from "../world";
import type { Provider } from "./accessState";
import { accountByEmail, addAccount } from "./accounts";
import { type Fields, memberCalls, openCalls, Refusal } from "./calls";
import { movePoints } from "./loyaltyState";
import { sendCode, sendConfirmation, sendNewPassword } from "./mails";
import { page } from "./page";
import { needs, needsLanguage, needsRegistration } from "./requestForms";
import { forgetTokens, issueToken, spendCode } from "./tokens";

export const userRoutes: Routes = (app, world) => {
  memberCalls(app, world, {
    [`GET ${E.GET_TX_USER}`]: ({ account }) => account.user,
    [`PUT ${E.PUT_TX_USER}`]: ({ account, body }) => changeProfile(world, account, body),
    // The tokens go first, then the account itself. The list is replaced and not changed in place,
    // so an array taken from world.accounts earlier still holds the deleted account.
    [`DELETE ${E.DELETE_TX_USER}`]: ({ account }) => {
      forgetTokens(world, account);
      world.accounts = world.accounts.filter((known) => known !== account);
    },
    // Two marks must both be clear. A plain registration usually has the status "open" but still
    // carries isAddressUnverified, so the answer stays false until the confirmation page has been
    // opened.
    [`GET ${E.GET_TX_USER_CHECKEMAILVERIFIED}`]: ({ account: { access } }) =>
      access.status !== "unconfirmed" && !access.isAddressUnverified,
    [`POST ${E.POST_TX_USER_CHANGEPASSWORD}`]: ({ account, body }) => {
      needs(body, "OldPassword", "Password");
      // The comparison converts nothing, so a number never matches the stored string, and the
      // refusal comes before the new password is written.
      if (body.OldPassword !== account.password)
        throw new Refusal("WrongPassword", "The old password is wrong");
      account.password = String(body.Password);
    },
    // The word at the start of the key makes this a PUT, although the constant is named POST.
    [`PUT ${E.POST_TX_USER_CHANGELANGUAGE}/:language`]: ({ account, language, params }) => {
      needsLanguage(params.language);
      account.user.language = language;
    },
    [`PUT ${E.PUT_TX_USER_2FA}`]: ({ account, body }) => {
      needs(body, "enable", "code");
      // The code is spent before the setting changes, so an error thrown there leaves the setting
      // as it was. Only the boolean true switches it on; the string "true" switches it off.
      spendCode(account, body.code);
      account.user.isTwoFactorEnabled = body.enable === true;
    },
    [`PUT ${E.PUT_TX_USER_SENDDEVICEINFO}`]: ({ account, body }) => {
      needs(body, "platform", "versionPlatform", "versionApp");
      account.access.device = body;
    },
    // Lets an employee look at the app as the member whose code they were given.
    [`POST ${E.POST_MO_EXCHANGETOKEN}/:code`]: ({ params }) => {
      const member = world.accounts.find(({ user }) => user.loyaltyCard.code === params.code);
      if (!member) throw new Refusal("LoyaltyCardUnknown", "No member with this code");
      return issueToken(world, member);
    },
  });

  openCalls(app, world, {
    [`POST ${E.POST_TX_USER_OPENIDEXIST}`]: ({ body }) => {
      needs(body, "providerKey", "loginProvider");
      // signUpWith stores identities under lower-case names, so "Facebook" has to become
      // "facebook" to be found. The cast checks nothing: an unknown provider simply has no
      // identity in any account.
      const provider = String(body.loginProvider).toLowerCase() as Provider;
      // Ids are stored as strings and compared strictly, so a providerKey sent as a number finds
      // nobody.
      return world.accounts.some(({ access }) => access.identities[provider]?.id === body.providerKey);
    },
    [`POST ${E.POST_TX_USER_EMAILEXISTS}`]: ({ body }) => {
      needs(body, "email");
      return accountByEmail(world, body.email) !== undefined;
    },
    [`POST ${E.POST_TX_USER_FORGETPASSWORD}`]: ({ body }) => {
      needs(body, "Email");
      // The answer is the same for an unknown address, so that nobody learns who has an account.
      const account = accountByEmail(world, body.Email);
      if (account) sendNewPassword(world, account);
    },
    [`POST ${E.POST_TX_USER_FORGETEMAIL}`]: ({ body }) => {
      needs(body, "firstname", "lastname");
      // Works for a member's user and for a former member alike, because both carry firstName and
      // lastName.
      const bearsName = (person: { firstName: string; lastName: string }) =>
        same(person.firstName, body.firstname) && same(person.lastName, body.lastname);
      // Present members come before former ones. For them the answer is null and a mail goes out;
      // for a former member it is the old address, and a name found in neither list is refused.
      const account = world.accounts.find(({ user }) => bearsName(user));
      if (account) {
        sendNewPassword(world, account);
        return null;
      }
      const former = formerMembers.find(bearsName);
      if (!former) throw new Refusal("UserUnknown", "Nobody has this name");
      return former.email;
    },
    [`POST ${E.POST_TX_USER_SENDTWOFACTORCODE}`]: ({ body }) => {
      needs(body, "email");
      const account = accountByEmail(world, body.email);
      // An unknown address ends without a refusal, as with the forgotten password.
      if (account) sendCode(world, account);
    },
    [`POST ${E.POST_SEND_VERIFICATION_EMAIL}`]: ({ body }) => {
      needs(body, "email");
      const account = accountByEmail(world, body.email);
      if (account) sendConfirmation(world, account);
    },

    [`POST ${E.POST_TX_REGISTER}`]: ({ body }) => {
      needsRegistration(body);
      if (accountByEmail(world, body.email)) throw new Refusal("LoginError", "The address has an account");
      // This comes after the check for an existing account. A former member's address is answered
      // with a string and creates nothing, until the same registration arrives with
      // isMailConfirmed set.
      const isFormer = formerMembers.some(({ email }) => same(email, body.email));
      if (isFormer && !body.isMailConfirmed) return "mailExistInPalvern";
      // The mark is set here and not in signUp, so that accounts made through a provider don't get
      // it.
      signUp(world, body).access.isAddressUnverified = true;
    },
    [`POST ${E.POST_TX_REGISTER_FACEBOOK}`]: ({ body }) => {
      needs(body, "accessToken", "facebookId", "language");
      // Refused here because signUpWith would otherwise make up an address from the id, as it does
      // for the other providers.
      if (!body.email) throw new Refusal("FacebookNoEmail", "Facebook gave no e-mail address");
      signUpWith(world, "facebook", body, body.facebookId, body.accessToken);
    },
    [`POST ${E.POST_TX_REGISTER_APPLE}`]: ({ body }) => {
      needs(body, "userId", "language");
      return signUpWith(world, "apple", body, body.userId, body.jwtRaw);
    },
    [`POST ${E.POST_TX_REGISTER_GOOGLE}`]: ({ body }) => {
      needs(body, "language");
      // Google names the fields givenName and familyName, while signUp reads firstName and
      // lastName.
      return signUpWith(
        world,
        "google",
        { ...body, firstName: body.givenName, lastName: body.familyName },
        body.id,
        body.token,
      );
    },
    [`POST ${E.POST_TX_REGISTER_WEBIDENTIFIER}`]: ({ body }) =>
      signUpWith(world, "web", body, body.identifier, body.identifier),
  });

  app.get("/demo/confirm/:id", async (request, reply) => {
    const { id } = request.params as { id: string };
    // The id arrives as text, so "7" is turned into 7. Text that is no number becomes NaN, which
    // equals no id and ends in the refusal.
    const account = world.accounts.find((known) => known.id === Number(id));
    if (!account) throw new Refusal("UserUnknown", `No member ${id}`);
    Object.assign(account.access, { status: "open", isAddressUnverified: false });
    return reply.type("text/html").send(page(account.user.language, confirmed.title, confirmed.content));
  });
};

/**
 * Ignores case and outer spaces: " Ann" equals "ann". A missing value is compared as the word
 * "undefined".
 */
const same = (one: unknown, other: unknown) =>
  String(one).trim().toLowerCase() === String(other).trim().toLowerCase();

/**
 * Taking the password out of the fields keeps it from being copied into the user, which the
 * profile call returns.
 */
function changeProfile(world: World, account: Account, { password: _, ...profile }: Fields) {
  const email = String(profile.email ?? account.email);
  const owner = accountByEmail(world, email);
  if (owner && owner !== account) throw new Refusal("EmailAlreadyUsed", "The address has another account");
  // The balance is the platform's own: an old copy of the profile must not bring spent points back.
  const { loyaltyCard } = account.user;
  // The last object wins over the sent profile, so the checked address, the present card and the
  // converted language replace whatever the body held. Other fields are taken over as sent.
  Object.assign(account.user, profile, { email, loyaltyCard, language: languageFrom(profile.language) });
  // The address is held in the user and in the account, and both must change together.
  account.email = email;
}

/** For the member who invites a friend, and for the friend. */
const friendPoints = 50;

/**
 * Doesn't look for an existing address itself: both callers do that before they come here.
 */
function signUp(world: World, body: Fields) {
  const { firstName, lastName, email, password, language } = body;
  // Three domains show what can stand between a registration and the home.
  const isAt = (domain: string) => String(email).endsWith(`@${domain}.example`);
  const account = addAccount(world, {
    email: String(email),
    password: String(password),
    firstName: String(firstName ?? ""),
    lastName: String(lastName ?? ""),
    language: languageFrom(language),
    access: {
      status: isAt("unconfirmed") ? "unconfirmed" : "open",
      isOldUser: isAt("olduser"),
    },
    user: {
      acceptPushNotifications: body.acceptPushNotifications === true,
      isTwoFactorEnabled: isAt("twofactor"),
    },
  });
  const card = body.loyaltyCard as { code?: string } | undefined;
  if (card?.code) account.user.loyaltyCard.code = card.code;
  const friend = world.accounts.find(({ user }) => user.loyaltyCard.code === body.friendLoyaltyCode);
  // Both sides get the 50 points, 100 in all. An unknown code gives nobody points and doesn't stop
  // the registration.
  if (friend) for (const member of [friend, account]) movePoints(member, friendPoints, "history.friend");
  // A missing list counts as empty, and only a literal true is stored as consent.
  const optins = (body.optins ?? []) as { id: number; isChecked?: boolean }[];
  for (const { id, isChecked } of optins) account.access.optins[id] = isChecked === true;
  return account;
}

/** A person already known by e-mail gets one more way in; anybody else becomes a member. */
function signUpWith(world: World, provider: Provider, body: Fields, id: unknown, token: unknown) {
  const email = body.email || `${id}@${provider}.example`;
  const account =
    accountByEmail(world, email) ?? signUp(world, { ...body, email, password: crypto.randomUUID() });
  // Coming back with the same provider overwrites the earlier id and token; identities with other
  // providers stay.
  account.access.identities[provider] = { id: String(id), token: String(token) };
}

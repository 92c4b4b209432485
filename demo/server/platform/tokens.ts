import { randomUUID } from "node:crypto";
import type { Account, Routes, World } from "../world";
import type { Provider } from "./accessState";
import { accountByEmail } from "./accounts";
import { Refusal } from "./calls";
import { client } from "./client";
import { sendCode, sendNewPassword } from "./mails";

type Form = Record<string, string>;

/** Who each grant signs in; the token endpoint's forms name the grant. */
const grants: Record<string, (world: World, form: Form) => Account> = {
  password: byPassword,
  refresh_token: (world, form) => {
    const known = world.refreshTokens.get(form.refresh_token ?? "");
    if (!known) throw new Refusal("invalid_grant", "This refresh token is unknown");
    if (known.client && ![known.client, refreshesAs[known.client]].includes(form.client_id)) {
      throw new Refusal("invalid_client", `This refresh token is not for the client "${form.client_id}"`);
    }
    // Strict platforms take each only once.
    world.refreshTokens.delete(form.refresh_token);
    return known.account;
  },
  facebookAuth: (world, form) => byIdentity(world, "facebook", form.token),
  appleAuth: (world, form) => byIdentity(world, "apple", form.token),
  googleAuth: (world, form) => byIdentity(world, "google", form.token),
  webIdentifierAuth: (world, form) => byIdentity(world, "web", form.identifier),
};

const clients = [client.id, "kiosk", "facebook", "apple", "google", "web"];

/** The app remembers no connection method of their own for these two. */
const refreshesAs: Record<string, string> = { web: "google", kiosk: client.id };

export const tokenRoutes: Routes = (app, world) => {
  app.post("/platform/app/Connect/Token", async (request) => {
    const form = Object.fromEntries(new URLSearchParams(String(request.body ?? "")));
    const grant = Object.hasOwn(grants, form.grant_type ?? "") ? grants[form.grant_type ?? ""] : undefined;
    if (!grant) throw new Refusal("unsupported_grant_type", `No grant "${form.grant_type}"`);
    if (!clients.includes(form.client_id ?? "")) {
      throw new Refusal("invalid_client", `No client "${form.client_id}"`);
    }
    if (form.client_secret !== client.secret) throw new Refusal("invalid_client", "The secret is wrong");
    if (!form.scope && form.grant_type !== "refresh_token") throw new Refusal("invalid_scope", "No scope");
    return issueToken(world, grant(world, form), form);
  });
};

/**
 * The endpoint's own form of an answer: the only one without a `data` envelope. A token that no grant asked for
 * can be refreshed by any client.
 */
export function issueToken(world: World, account: Account, { client_id, scope = "" }: Form = {}) {
  const access_token = randomUUID();
  const refresh_token = randomUUID();
  world.tokens.set(access_token, { account, expires: Date.now() + world.tokenLife });
  world.refreshTokens.set(refresh_token, { account, client: client_id });
  return { access_token, refresh_token, token_type: "Bearer", expires_in: world.tokenLife / 1000, scope };
}

export function forgetTokens(world: World, account: Account) {
  for (const tokens of [world.tokens, world.refreshTokens]) {
    for (const [token, known] of tokens) if (known.account === account) tokens.delete(token);
  }
}

function byPassword(world: World, form: Form) {
  // The app encodes both fields before the form encodes them again; the kiosk leaves them alone.
  const typed = form.client_id === client.id ? decoded : (text = "") => text;
  const account = accountByEmail(world, typed(form.username));
  if (account?.access.status === "migrated") {
    sendNewPassword(world, account);
    account.access.status = "open";
    throw new Refusal("ForgotPasswordEmailSentForUsersMigration", "A new password is on its way");
  }
  if (!account || account.password !== typed(form.password)) {
    throw new Refusal("LoginError", "invalid_username_or_password");
  }
  if (account.access.status === "unconfirmed") {
    throw new Refusal("UnauthorizedClient", "The e-mail address is not confirmed");
  }
  if (account.user.isTwoFactorEnabled) checkCode(world, account, form.code);
  return account;
}

function checkCode(world: World, account: Account, code: string | undefined) {
  if (!code) {
    sendCode(world, account);
    throw new Refusal("LoginError", "two_factor_code_required");
  }
  spendCode(account, code);
}

/** A code serves once. */
export function spendCode(account: Account, code: unknown) {
  if (!account.access.code || account.access.code !== String(code)) {
    throw new Refusal("LoginError", "invalid_two_factor_code");
  }
  account.access.code = undefined;
}

/** Outside services are not asked here: the token the member signed up with tells who it is. */
function byIdentity(world: World, provider: Provider, token = "") {
  const account = world.accounts.find((known) => {
    const identity = known.access.identities[provider];
    return identity && token && (identity.token === token || identity.id === subjectOf(token));
  });
  if (!account) throw new Refusal("LoginError", `No member with this ${provider} token`);
  return account;
}

/** Apple's and Google's tokens carry the person's id within; any other token stands for itself. */
function subjectOf(token: string): string {
  try {
    return JSON.parse(Buffer.from(token.split(".")[1] ?? "", "base64url").toString()).sub ?? token;
  } catch {
    return token;
  }
}

function decoded(text = "") {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

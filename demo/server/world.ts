import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import type { ParkState } from "./park/parkState";
import type { AccessState } from "./platform/accessState";
import type { LoyaltyState } from "./platform/loyaltyState";
import type { OrderingState } from "./platform/orderingState";

export const languages = ["fr-BE", "nl-BE", "en-GB"] as const;
export type Language = (typeof languages)[number];
/** One text in the three languages of the park. */
export type Texts = Record<Language, string>;

export interface User {
  language: Language;
  firstName: string;
  lastName: string;
  email: string;
  loyaltyCard: { code: string; points: number };
  [field: string]: unknown;
}

/** A member, with what each part of the platform keeps for them. */
export interface Account {
  id: number;
  email: string;
  password: string;
  /** The profile as the app reads and writes it; unknown fields are kept. */
  user: User;
  loyalty: LoyaltyState;
  ordering: OrderingState;
  park: ParkState;
  access: AccessState;
}

/** Everything one run of the server knows. It lives in memory: every start begins afresh. */
export interface World {
  accounts: Account[];
  /** The account a bearer token belongs to. */
  tokens: Map<string, { account: Account; expires: number }>;
  /** Refresh tokens stay good: requests that meet a 401 together all send the same one. */
  refreshTokens: Map<string, { account: Account; client?: string }>;
  /** Life of an access token in milliseconds. */
  tokenLife: number;
  /** What the platform would have sent by e-mail, newest last. */
  mails: { to: string; subject: string; text: string }[];
  /** Address of the server as the app reaches it, without a trailing "/". */
  origin: string;
}

/** The language a path or body names; French, the park's own, for anything else. */
export const languageFrom = (text: unknown): Language => languages.find((known) => known === text) ?? "fr-BE";

/** Each part of the back end adds its own addresses. */
export type Routes = (app: FastifyInstance, world: World) => void;

/** The signed-in member a request comes from. */
export function memberOf(world: World, request: FastifyRequest): Account | undefined {
  const token = request.headers.authorization?.replace(/^Bearer /, "") ?? "";
  const known = world.tokens.get(token);
  return known && known.expires > Date.now() ? known.account : undefined;
}

/** Success as the platform says it: status 200 and the payload under `data`. */
export const answer = (data: unknown) => ({ data });

/** Refusal as the platform says it: a key the app translates, and a message. */
export function refuse(reply: FastifyReply, key: string, message = key, status = 400) {
  return reply.status(status).send({ Errors: [{ key, errors: [{ message }] }] });
}

/** For addresses that only a member may use: 401 makes the app refresh its token. */
export function withMember(
  world: World,
  handle: (account: Account, request: FastifyRequest, reply: FastifyReply) => unknown,
) {
  return (request: FastifyRequest, reply: FastifyReply) => {
    const account = memberOf(world, request);
    return account ? handle(account, request, reply) : refuse(reply, "Unauthorized", "No valid token", 401);
  };
}

import type { FastifyInstance, FastifyRequest } from "fastify";
import { type Account, answer, type Language, languageFrom, memberOf, type World } from "../world";
import { localised } from "./localised";

/** Thrown by a call that says no; the server turns it into the refusal the app understands. */
export class Refusal extends Error {
  constructor(
    readonly key: string,
    message = key,
    readonly status = 400,
  ) {
    super(message);
  }
}

export type Fields = Record<string, unknown>;

/** One request, as the calls below read it. */
export interface Call<Who> {
  account: Who;
  body: Fields;
  params: Record<string, string>;
  /** The path's language when it names one, else the member's. */
  language: Language;
}

/**
 * What to answer, by verb and path under /platform. A call without a result answers `true`. Texts in
 * several languages leave in the one of the call.
 */
export type Calls<Who> = Record<string, (call: Call<Who>) => unknown>;

/** Calls that only a member may make; 401 makes the app refresh its token. */
export function memberCalls(app: FastifyInstance, world: World, calls: Calls<Account>) {
  register(app, world, calls, (request) => {
    const account = memberOf(world, request);
    if (!account) throw new Refusal("Unauthorized", "No valid token", 401);
    return account;
  });
}

/** Calls open to everybody; a signed-in member is known all the same. */
export function openCalls(app: FastifyInstance, world: World, calls: Calls<Account | undefined>) {
  register(app, world, calls, (request) => memberOf(world, request));
}

function register<Who extends Account | undefined>(
  app: FastifyInstance,
  world: World,
  calls: Calls<Who>,
  identify: (request: FastifyRequest) => Who,
) {
  for (const [address, handle] of Object.entries(calls)) {
    const [method = "", path] = address.split(" ");
    app.route({
      method,
      url: `/platform/${path}`,
      handler: async (request) => {
        const account = identify(request);
        const params = request.params as Record<string, string>;
        const named = params.language ?? account?.user.language;
        const call = { account, body: (request.body ?? {}) as Fields, params, language: languageFrom(named) };
        const result = await handle(call);
        return answer(result === undefined ? true : localised(result, languageFrom(named), world.origin));
      },
    });
  }
}

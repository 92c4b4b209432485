import type { FastifyInstance, FastifyRequest } from "fastify";
import settings from "../../settings.json";
import type { World } from "../world";
import { Refusal } from "./calls";

/** Who the demo's apps are on the platform. */
export const client = {
  id: settings.EXPO_PUBLIC_CLIENT_ID,
  secret: settings.EXPO_PUBLIC_CLIENT_SECRET,
  tenant: settings.EXPO_PUBLIC_TENANT_ID,
};

/** Names that no other site can have. */
const ownNames = ["localhost", "127.0.0.1", "[::1]"];

/** By the route and not by the address, which can be spelt in many ways. */
const goesTo = (request: FastifyRequest, room: string) => request.routeOptions.url?.startsWith(room);

/**
 * Turns away whom the real platform would not serve, so that a wrong app shows it here already, and who has no business
 * with a park on somebody's own machine.
 */
export function checkClients(app: FastifyInstance, world: World) {
  app.addHook("onRequest", async (request) => {
    const { authorization, host, origin, "tenant-id": tenant } = request.headers;
    // A foreign site can point its own name here, and its pages could then read everything.
    if (![...ownNames, new URL(world.origin).hostname].includes(request.hostname)) {
      throw new Refusal(
        "ForeignHost",
        `This park answers as ${world.origin}. ORIGIN gives it another name.`,
        403,
      );
    }
    if (goesTo(request, "/platform/")) {
      if (tenant !== client.tenant) throw new Refusal("TenantUnknown", `No tenant "${tenant ?? ""}"`);
      if (authorization && !authorization.startsWith("Bearer ")) {
        throw new Refusal("NotABearerToken", 'A token follows "Bearer "', 401);
      }
    }
    // These addresses hand out passwords and tokens.
    if (goesTo(request, "/demo/")) {
      if (request.socket.remoteAddress !== request.socket.localAddress) {
        throw new Refusal("ForeignMachine", "Only the machine of the demo may ask this", 403);
      }
      if (origin !== undefined && URL.parse(origin)?.host !== host) {
        throw new Refusal("ForeignOrigin", "Only the demo's own pages may ask this", 403);
      }
    }
  });
}

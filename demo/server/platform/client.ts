import type { FastifyInstance, FastifyRequest } from "fastify";
import settings from "../../settings.json";
import { Refusal } from "./calls";

/** Who the demo's apps are on the platform. */
export const client = {
  id: settings.EXPO_PUBLIC_CLIENT_ID,
  secret: settings.EXPO_PUBLIC_CLIENT_SECRET,
  tenant: settings.EXPO_PUBLIC_TENANT_ID,
};

/** By the route and not by the address, which can be spelt in many ways. */
const goesTo = (request: FastifyRequest, room: string) => request.routeOptions.url?.startsWith(room);

/** Turns away whom the real platform would not serve, so that a wrong app shows it here already. */
export function checkClients(app: FastifyInstance) {
  app.addHook("onRequest", async (request) => {
    const { authorization, host, origin, "tenant-id": tenant } = request.headers;
    if (goesTo(request, "/platform/")) {
      if (tenant !== client.tenant) throw new Refusal("TenantUnknown", `No tenant "${tenant ?? ""}"`);
      if (authorization && !authorization.startsWith("Bearer ")) {
        throw new Refusal("NotABearerToken", 'A token follows "Bearer "', 401);
      }
    }
    // These addresses hand out passwords and tokens.
    if (goesTo(request, "/demo/") && origin !== undefined && URL.parse(origin)?.host !== host) {
      throw new Refusal("ForeignOrigin", "Only the demo's own pages may ask this", 403);
    }
  });
}

/*
 * Checks the request that `registerAtHub` sends, with `fetch` replaced and the clock held still so
 * that the signature can be foretold. The expected signature is worked out with Node's own crypto,
 * independently of the library the code signs with.
 */
import { createHmac } from "node:crypto";
import { type Installation, registerAtHub } from "./hubRegistration";

const installation: Installation = {
  installationId: "phone-1",
  platform: "fcmv1",
  pushChannel: "token",
  tags: ["123"],
};
/**
 * The capital in the host and the "=" at the end of the key are there on purpose: the one must be
 * lowered for signing, the other must survive the parsing.
 */
const connection = "Endpoint=sb://Park.example/;SharedAccessKeyName=Listen;SharedAccessKey=a+b/c==";

afterEach(() => jest.useRealTimers());

test("the registration is signed with the hub's key", async () => {
  // In milliseconds: 1,000,000 is second 1000, and an hour more gives the expiry 4600 below.
  jest.useFakeTimers({ now: 1_000_000 });
  const send = jest.fn(async (..._request: Parameters<typeof fetch>) => ({ ok: true }) as Response);
  global.fetch = send;

  await registerAtHub(connection, "prod", installation);

  const [address, request] = send.mock.calls[0];
  const resource = "https%3A%2F%2Fpark.example%2Fprod";
  const signature = createHmac("sha256", "a+b/c==").update(`${resource}\n4600`).digest("base64");
  expect(address).toBe("https://Park.example/prod/installations/phone-1?api-version=2020-06");
  expect(request).toMatchObject({ method: "PUT", body: JSON.stringify(installation) });
  expect(new Headers(request?.headers).get("Authorization")).toBe(
    `SharedAccessSignature sr=${resource}&sig=${encodeURIComponent(signature)}&se=4600&skn=Listen`,
  );
});

test("a refusal fails, and so does a connection string without a key", async () => {
  global.fetch = async () => ({ ok: false, status: 401 }) as Response;
  await expect(registerAtHub(connection, "prod", installation)).rejects.toThrow("401");
  await expect(registerAtHub("Endpoint=sb://park.example/", "prod", installation)).rejects.toThrow("key");
});

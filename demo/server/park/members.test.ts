/** @jest-environment node */
import { createServer } from "../app";
import { addAccount } from "../platform/accounts";
import { client } from "../platform/client";

type Server = Awaited<ReturnType<typeof createServer>>;

let server: Server;
// The tests change passes, cards and people, so each one gets a fresh server and a newcomer
// without any.
beforeEach(async () => {
  server = await createServer();
  const newcomer = addAccount(server.world, {
    email: "new@wildmere.example",
    password: "",
    firstName: "Tom",
    lastName: "Leroy",
    language: "fr-BE",
  });
  // The names themselves serve as access tokens, so `call` can sign in as "lena" or "tom" without
  // the token routes. They last a minute, longer than a test needs.
  for (const [name, account] of Object.entries({ lena: server.world.accounts[0], tom: newcomer })) {
    server.world.tokens.set(name, { account, expires: Date.now() + 60000 });
  }
});
afterEach(() => server.close());

async function call(member: string, address: string, body?: unknown) {
  // "GET User/Barcodes" splits into the method and the path below app/api/.
  const [method, path] = address.split(" ");
  // Without a body, JSON.stringify gives undefined and nothing is sent, which matters because
  // fetch refuses a GET with a body.
  const response = await fetch(`${server.origin}/platform/app/api/${path}`, {
    method,
    headers: {
      "tenant-id": client.tenant,
      authorization: `Bearer ${member}`,
      "content-type": "application/json",
    },
    body: JSON.stringify(body),
  });
  const { data, Errors } = await response.json();
  // A refusal comes back as its bare key, so one expect can compare either outcome.
  return Errors ? Errors[0].key : data;
}
const passes = (member: string) => call(member, "GET User/FindSubscriptions");
const wallet = (member: string) => call(member, "GET User/Barcodes");
const profile = (member: string) => call(member, "GET User/GantnerProfile");

const photo = "/9j/4AAQ";
/**
 * An empty Id registers a relative; `more` can override it to register the member.
 */
const person = (First: string, more = {}) => ({
  Name: { First, Last: "Peeters" },
  BirthDate: "2015-03-01T00:00:00.000Z",
  Picture: { Base64: photo },
  Id: "",
  ...more,
});

test("a pass sold in the app gets its holder, the member or a relative", async () => {
  // The first account starts with three tickets, but only the membership shows up among the
  // passes. The destructuring takes that one.
  const [pass] = await passes("lena");
  expect(pass).toMatchObject({ isMine: true, code: expect.stringContaining("APP"), pictureUrl: "" });
  expect((await wallet("lena")).map(({ id }: { id: string }) => id)).toContain(pass.id);
  // The profile stays empty until somebody registers, although passes already fall back on the
  // names of the account.
  expect(await profile("lena")).toMatchObject({ firstName: "", pictureUrl: "", relations: [] });

  await call("lena", "POST User/RegisterGantner", person("Lena", { Id: "2900000001001" }));
  const self = await profile("lena");
  expect(self).toMatchObject({
    firstName: "Lena",
    headOfFamily: true,
    pictureUrl: expect.stringContaining("PERSON"),
  });
  // fetch takes no relative address, so this also checks that the stored path arrives as a full
  // one.
  const picture = await fetch(self.pictureUrl);
  expect(Buffer.from(await picture.arrayBuffer()).toString("base64")).toBe(photo);
  // No link was made: a pass without a holder shows the member's own face as soon as there is one.
  expect(await passes("lena")).toMatchObject([{ isMine: true, pictureUrl: self.pictureUrl }]);

  const personId = await call("lena", "POST User/RegisterGantner", person("Noé"));
  await call("lena", "PUT User/LinkSubscription", { personId, subscriptionId: pass.id });
  // The pass keeps its id and stays in the member's list; only its holder changes.
  expect(await passes("lena")).toMatchObject([{ id: pass.id, isMine: false, firstName: "Noé" }]);
  expect((await profile("lena")).relations).toMatchObject([{ id: personId, firstName: "Noé" }]);

  const stranger = { personId: "nobody", subscriptionId: pass.id };
  // The pass exists here, so the refusal is about the person.
  expect(await call("lena", "PUT User/LinkSubscription", stranger)).toBe("UserNotFound");
  expect(await call("lena", "POST User/RegisterGantner", person(""))).toBe("errorCreatingPerson");
});

test("a plastic card goes to one member, who knows the names on it", async () => {
  expect([await passes("tom"), await wallet("tom")]).toEqual([[], []]);

  // The last name is sent in small letters each time, so every accepted scan also shows that
  // capitals don't matter.
  const scan = (member: string, code: string, firstName: string, linkCardToMe = true) =>
    call(member, "PUT User/ProfileFromScan/", { code, firstName, lastName: "peeters", linkCardToMe });
  // A real code with the wrong first name and an unknown code get the same key.
  expect(await scan("tom", "6703100000004217", "Tom")).toBe("CardUnknwon");
  expect(await scan("tom", "0000000000000000", "Lena")).toBe("CardUnknwon");
  expect(await scan("tom", "6703200000000045", "Lena")).toBe("NotMemberCard");

  // Signs around the code, capitals and a space at the end are all let through.
  expect(await scan("tom", "WM:6703100000004217", "LENA ")).toMatchObject({
    firstName: "Lena",
    headOfFamily: true,
  });
  // For the member's own card this key must win over the one for a card that somebody else has.
  expect(await scan("tom", "6703100000004217", "Lena")).toBe("MemberCardAlreadyLinkedToUser");
  expect(await scan("lena", "6703100000004217", "Lena")).toBe("LoyaltyAlreadyUsed");

  // "noe" without its accent still finds the card of Noé, and `false` makes him a relative instead
  // of the member.
  await scan("tom", "6703100000004225", "noe", false);
  expect(await passes("tom")).toMatchObject([
    { isMine: true, firstName: "Lena" },
    { isMine: false, firstName: "Noé" },
  ]);
});

/*
 * Runs sendGift against a small fake platform whose line can lose requests, lose answers or fail
 * the history. The tests compare the ends returned with the receivers whose gifts reached the
 * platform. The order of presses matters, since sendGift remembers lost gifts between calls.
 */
import { Application, Managers } from "framework";
import { ApiEndpoints as E } from "platform-client";
import { startPlatform } from "../../../platform-client/testPlatform";
import { sendGift } from "./sendGift";

const toAnn = { code: "ANN", message: "", points: 12 };
const toBob = { ...toAnn, code: "BOB" };
const unanswered = { failure: expect.anything() };

type Line = "good" | "loses answers" | "gateway gives up" | "loses requests" | "history fails";

/** A platform that books what reaches it. `line` says what becomes of requests and answers. */
function startBank() {
  const bank = { line: "good" as Line, history: [{ points: 50 }, { points: -12 }], sent: [] as string[] };
  startPlatform(({ method, path, body = "" }) => {
    const { line, history, sent } = bank;
    if (path === E.GET_L_HISTORY) {
      return line === "history fails" ? { status: 500 } : { status: 200, body: { data: [...history] } };
    }
    if (method !== "POST" || line === "loses requests") return undefined;
    const { code, points } = JSON.parse(body);
    sent.push(code);
    history.unshift({ points: -points });
    if (line === "good") return { status: 200, body: { data: null } };
    // What would tell of the gift fails too.
    bank.line = "history fails";
    return line === "gateway gives up" ? { status: 504, body: "<html>" } : undefined;
  });
  return bank;
}

test.each<Line>(["loses answers", "gateway gives up"])(
  "a gift that has gone while the line %s is not sent again, whatever else moves the balance",
  async (line) => {
    const bank = startBank();
    bank.line = line;
    expect(await sendGift(toAnn)).toEqual(unanswered);
    expect(await sendGift(toAnn)).toBe("no history");
    bank.line = "good";
    // The balance goes up again, but the history now lists two movements of -12 where one was
    // listed before the first press: 2 > 1 shows that Ann's gift has gone.
    bank.history.unshift({ points: 50 });
    expect(await sendGift(toBob)).toBe("gone");
    expect(await sendGift(toAnn)).toBe("gone");
    expect(bank.sent).toEqual(["ANN", "BOB"]);
    // The press before used up the remembered gift, so this one counts as new and is posted.
    expect(await sendGift(toAnn)).toBe("gone");
    expect(bank.sent).toEqual(["ANN", "BOB", "ANN"]);
  },
);

test("a gift that never left is sent by the next press, though as many points have gone elsewhere", async () => {
  const bank = startBank();
  bank.line = "loses requests";
  expect(await sendGift(toAnn)).toEqual(unanswered);
  bank.line = "good";
  // Only -12 counts for a gift of 12. The history still lists one, as before the lost press, so
  // Ann's gift is forgotten; otherwise Bob's -12 would later pass for it.
  bank.history.unshift({ points: -120 });
  expect(await sendGift(toBob)).toBe("gone");
  expect(await sendGift(toAnn)).toBe("gone");
  expect(bank.sent).toEqual(["BOB", "ANN"]);
});

test("a gift pressed again while it is under way is the same one", async () => {
  const bank = startBank();
  expect(await Promise.all([sendGift(toAnn), sendGift(toAnn)])).toEqual(["gone", "gone"]);
  expect(bank.sent).toEqual(["ANN"]);
});

test("the next member neither pays for a gift nor hears of it", async () => {
  const bank = startBank();
  const signIn = () => Application.current.resolve(Managers.AUTH_MANAGER).setToken({ access_token: "next" });
  const gift = sendGift(toAnn);
  // The first gift took its session when sendGift was called, so after reading the history it
  // finds another one and is not posted.
  signIn();
  expect(await Promise.all([gift, sendGift(toAnn)])).toEqual(["no history", "gone"]);
  expect(bank.sent).toEqual(["ANN"]);

  bank.line = "loses answers";
  await sendGift(toAnn);
  await signIn();
  bank.line = "good";
  await sendGift(toAnn);
  expect(bank.sent).toEqual(["ANN", "ANN", "ANN"]);
});

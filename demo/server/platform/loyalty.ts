/*
 * Answers the calls of the loyalty programme: lists of benefits, codes to show at a till, scratch
 * games, saving cards and points. Fixed benefits come from the data, while what a member has won,
 * used or collected stands in `account.loyalty`; the list functions join the two for one reader.
 * Calls that name a benefit by id mostly search those same lists, so a member can reach only what
 * the list shows. Balances change through `movePoints`, which writes the history along with them.
 */
import { randomInt } from "node:crypto";
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import * as data from "../../data/loyalty";
import type { Account, Routes, World } from "../world";
import { type Call, type Calls, memberCalls, openCalls, Refusal } from "./calls";
import { movePoints, utc } from "./loyaltyState";

/**
 * The least that `named` needs to find an entry in a list.
 */
type Benefit = { id: number };

/** The lists of benefits as one reader sees them; a visitor without an account finds everything locked. */
const rewards = (reader?: Account) =>
  data.rewards.map((reward) => ({
    ...reward,
    isUnlocked: reader !== undefined && reader.user.loyaltyCard.points >= (reward.points ?? 0),
  }));

/**
 * Won coupons come first, then the general ones. A member no longer sees used coupons; a visitor
 * sees none marked `isMarketingAutomation`.
 */
const coupons = (reader?: Account) => {
  // Without a reader the test gives undefined, so a visitor has no won coupons.
  const won = data.prizeCoupons.filter(({ id }) => reader?.loyalty.wonCoupons.has(id));
  return [...won, ...data.coupons]
    .filter(({ id, isMarketingAutomation }) =>
      reader ? !reader.loyalty.usedCoupons.has(id) : !isMarketingAutomation,
    )
    .map((coupon) => ({ ...coupon, isUnlocked: reader !== undefined }));
};

/**
 * `isCompleted` stands before the spread, so a value in the data wins over the computed one;
 * `isUnlocked` stands after it and always wins.
 */
const boosters = (reader?: Account) =>
  data.boosters.map((booster) => ({
    isCompleted:
      booster.boosterTypeId === data.boosterTypes.advancedProfile && reader?.user.isAdvanced === true,
    ...booster,
    isUnlocked: reader !== undefined,
  }));

/**
 * The prize is left out of the answer; `claim` reads it from the data instead.
 */
const savingCards = (reader?: Account) =>
  data.savingCards.map(({ prize: _, ...card }) => ({
    ...card,
    stamps: reader?.loyalty.stamps.get(card.id) ?? [],
  }));

/**
 * The games in the data are only the pattern from which `newLoyaltyState` makes the member's own.
 * Those handed out here are the stored objects and not copies, so a change to one of them lasts.
 */
const vouchers = (reader: Account) =>
  data.vouchers.map(({ games: _, ...voucher }) => ({
    ...voucher,
    isUnlocked: true,
    voucherConsumptions: reader.loyalty.games.get(voucher.id) ?? [],
  }));

/**
 * A row with `one` also gets a call that reads a single entry by its id.
 */
const lists = [
  { own: E.GET_L_REWARD, open: E.GET_L_REWARD_ANONYMOUS, list: rewards },
  { own: E.GET_L_COUPONS, open: E.GET_L_COUPONS_ANONYMOUS, one: E.GET_L_COUPON, list: coupons },
  { own: E.GET_L_BOOSTER, open: E.GET_L_BOOSTER_ANONYMOUS, list: boosters },
  {
    own: E.GET_L_SAVINGCARDS,
    open: E.GET_L_SAVINGCARDS_ANONYMOUS,
    one: E.GET_L_SAVINGCARD,
    list: savingCards,
  },
  { own: E.GET_L_NEWS, open: E.GET_L_NEWS_ANONYMOUS, list: () => data.news },
];

export const loyaltyRoutes: Routes = (app, world) => {
  for (const { own, open, one, list } of lists) {
    openCalls(app, world, { [`GET ${open}/:language`]: () => list() });
    memberCalls(app, world, { [`GET ${own}`]: ({ account }) => list(account) });
    if (one)
      memberCalls(app, world, { [`GET ${one}/:id`]: (call) => named<Benefit>(list(call.account), call) });
  }
  memberCalls(app, world, { ...consumptions, ...points(world) });
};

/**
 * These calls need nothing but the account, so they are built once; those in `points` need the
 * world as well.
 */
const consumptions: Calls<Account> = {
  [`GET ${E.GET_L_REWARDCONSUMPTION}/ActivateById/:id`]: (call) => {
    // Showing a code takes no points: the balance only has to reach the reward's price.
    const reward = named(rewards(call.account), call);
    if (!reward.isUnlocked) throw new Refusal("NotEnoughPoints");
    return codeFor(call.account, "reward", reward.id);
  },
  [`GET ${E.GET_L_COUPONCONSUMPTION}/:id`]: (call) => {
    const coupon = named(coupons(call.account), call);
    // The presence of the field decides, whatever its value. Such a coupon gets no code.
    return "inOrderOnly" in coupon
      ? { type: 2, value: "coupon.use.in.order" }
      : { type: 1, value: codeFor(call.account, "coupon", coupon.id) };
  },

  [`GET ${E.GET_L_VOUCHER}`]: ({ account }) => vouchers(account),
  [`GET ${E.GET_L_VOUCHER}/:id`]: (call) => named(vouchers(call.account), call),
  [`GET ${E.GET_L_VOUCHERCONSUMPTION}`]: ({ account }) => [...account.loyalty.games.values()].flat(),
  [`GET ${E.GET_L_VOUCHERCONSUMPTION}/:id`]: (call) =>
    named([...call.account.loyalty.games.values()].flat(), call),
  // The id is that of the voucher, not of a game. Each call plays the first game that is still
  // unused, and is refused when none is left.
  [`PUT ${E.GET_L_VOUCHERCONSUMPTION}/:id`]: (call) => {
    const voucher = named(vouchers(call.account), call);
    const played = voucher.voucherConsumptions.find((game) => !game.isUsed);
    if (!played) throw new Refusal("BenefitUnknown", "This game was played");
    // `played` is the object kept in the account, so the next call passes over it.
    played.isUsed = true;
    // From now on `coupons` lists the prize for this member. `prizeData` is text, and the set
    // holds numbers.
    if (played.hasWon && voucher.prizeTypeId === data.prizeTypes.coupon) {
      call.account.loyalty.wonCoupons.add(Number(played.prizeData));
    }
    // The app looks at the first game to tell whether it won.
    const others = voucher.voucherConsumptions.filter((game) => game !== played);
    return { ...voucher, voucherConsumptions: [played, ...others] };
  },

  [`POST ${E.GET_L_SAVINGCARDCONSUMPTION}/Claim`]: ({ account, body }) => claim(account, Number(body.id)),
  [`GET ${E.GET_L_SAVINGCARDCONSUMPTION}/ActivateById/:id`]: (call) => named(savingCards(call.account), call),
  // Leads to the same `claim` as the POST above, so each call that succeeds takes a full set of
  // stamps.
  [`GET ${E.GET_L_SAVINGCARDCONSUMPTION}/ConfirmSavingCardConsumptions/:id`]: ({ account, params }) =>
    claim(account, Number(params.id)),
};

const points = (world: World): Calls<Account> => {
  // One set for all members: a receipt that one member has handed in is refused to everyone else.
  const usedReceipts = new Set<string>();

  return {
    [`GET ${E.GET_L_HISTORY}`]: ({ account }) => account.loyalty.history,
    [`GET ${E.GET_L_TEMPORARYLOYALTYCARD}`]: ({ account }) => temporaryCard(account),
    [`POST ${E.POST_L_MANUAL_EARNED_POINTS}`]: ({ account, body }) => {
      // Only whole points move: 12.9 becomes 12, and 0.5 becomes 0, which is refused below.
      const amount = Math.trunc(Number(body.points));
      const receiver = world.accounts.find(({ user }) => user.loyaltyCard.code === body.code);
      // Sending points to one's own card is refused just like an unknown card.
      if (!receiver || receiver === account) throw new Refusal("LoyaltyCardUnknown");
      // Written as a negated test because text that is no number gives NaN. NaN fails both
      // comparisons and is refused, whereas `amount <= 0 || amount > points` would let it pass.
      if (!(amount > 0 && amount <= account.user.loyaltyCard.points)) throw new Refusal("NotEnoughPoints");
      movePoints(account, -amount, "history.sent", receiver.user.firstName);
      // Without a message the receiver sees the sender's first name.
      movePoints(receiver, amount, "history.received", String(body.message || account.user.firstName));
    },
    [`POST ${E.POST_L_TICKET}`]: ({ account, body }) => {
      // Makes small letters in the code acceptable; the keys of `data.receipts` must therefore be
      // in capitals to be found.
      const code = String(body.hash).toUpperCase();
      const worth = Object.hasOwn(data.receipts, code) ? data.receipts[code] : undefined;
      if (!worth) throw new Refusal("ReceiptUnknown");
      if (usedReceipts.has(code)) throw new Refusal("ReceiptAlreadyUsed");
      usedReceipts.add(code);
      movePoints(account, worth, "history.receipt", code);
    },
  };
};

/**
 * An id that is no number becomes NaN, which equals nothing, so it ends in the same refusal as an
 * unknown one.
 */
function named<T extends Benefit>(list: readonly T[], { params }: Call<Account>): T {
  const found = list.find(({ id }) => id === Number(params.id));
  if (!found) throw new Refusal("BenefitUnknown", `No benefit ${params.id}`);
  return found;
}

/**
 * The app asks for the code of every benefit that the member looks at. So a benefit keeps its code, and the
 * till that reads the code is what spends it.
 */
function codeFor({ loyalty }: Account, kind: "reward" | "coupon", id: number) {
  for (const [code, shown] of loyalty.codes) if (shown.kind === kind && shown.id === id) return code;
  // The upper bound is exclusive, so a letter and nine digits come out, such as R123456789.
  const code = `${kind === "reward" ? "R" : "C"}${randomInt(10 ** 8, 10 ** 9)}`;
  loyalty.codes.set(code, { kind, id });
  return code;
}

/**
 * One minute, in milliseconds.
 */
const TEMPORARY_CARD_LIFE = 60_000;

/**
 * Each call makes a new code, and earlier ones keep their own expiry. The map holds milliseconds,
 * while the answer carries both moments as UTC text without a zone.
 */
function temporaryCard({ loyalty }: Account) {
  const code = `T${randomInt(10 ** 8, 10 ** 9)}`;
  const now = Date.now();
  loyalty.temporaryCards.set(code, now + TEMPORARY_CARD_LIFE);
  return { code, creationDate: utc(new Date(now)), expiryDate: utc(new Date(now + TEMPORARY_CARD_LIFE)) };
}

/**
 * Both refusals come before the first change, so a refused claim leaves the account as it was.
 */
function claim(account: Account, id: number) {
  const card = data.savingCards.find((known) => known.id === id);
  if (!card) throw new Refusal("BenefitUnknown", `No saving card ${id}`);
  const stamps = account.loyalty.stamps.get(id) ?? [];
  if (stamps.length < card.stampsQuantities) throw new Refusal("CardNotFull");
  // Takes the oldest stamps, since new ones are added at the end. With 13 stamps on a card that
  // asks for 10, the last 3 remain for the next round.
  account.loyalty.stamps.set(id, stamps.slice(card.stampsQuantities));
  if (card.prize.points) movePoints(account, card.prize.points, "history.savingcard");
  if (card.prize.couponId) {
    account.loyalty.wonCoupons.add(card.prize.couponId);
    // A coupon won and spent earlier would stay hidden by its mark in `usedCoupons`, so winning it
    // again clears that mark.
    account.loyalty.usedCoupons.delete(card.prize.couponId);
  }
  return card.prize;
}

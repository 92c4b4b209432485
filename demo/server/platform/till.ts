import { rewards } from "../../data/loyalty";
import { type Account, answer, type Routes, type World } from "../world";
import { type Fields, Refusal } from "./calls";
import { movePoints, recordPurchase } from "./loyaltyState";

/**
 * A till of the park: it reads the code on a phone. A member's card with an amount in euros earns points and
 * stamps; the code of a reward or a coupon spends it.
 */
export const tillRoutes: Routes = (app, world) => {
  app.post("/demo/till", async (request) => {
    const { code, amount } = (request.body ?? {}) as Fields;
    return answer(read(world, String(code), Number(amount) || 0));
  });
};

function read(world: World, code: string, amount: number) {
  const owner = world.accounts.find(
    ({ user, loyalty }) =>
      user.loyaltyCard.code === code ||
      (loyalty.temporaryCards.get(code) ?? 0) > Date.now() ||
      loyalty.codes.has(code),
  );
  if (!owner) throw new Refusal("LoyaltyCardUnknown", `Nobody has the code ${code}`);
  if (owner.loyalty.codes.has(code)) spend(owner, code);
  else recordPurchase(owner, amount);
  return { member: owner.email, points: owner.user.loyaltyCard.points };
}

function spend(owner: Account, code: string) {
  const { loyalty, user } = owner;
  const shown = loyalty.codes.get(code);
  const reward = shown?.kind === "reward" && rewards.find(({ id }) => id === shown.id);
  if (reward) {
    const { points = 0 } = reward;
    if (user.loyaltyCard.points < points) throw new Refusal("NotEnoughPoints");
    movePoints(owner, -points, "history.reward", reward.title[user.language]);
  } else if (shown) {
    loyalty.usedCoupons.add(shown.id);
  }
  loyalty.codes.delete(code);
}

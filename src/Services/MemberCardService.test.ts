/*
 * Checks that an answer is dropped when the session ends while its request is under way. The first
 * call is not awaited before the token is cleared, yet it has already noted its session, as an
 * async method runs at once up to its first `await`. The second call is left undisturbed and must
 * deliver.
 */
import { Managers } from "framework";
import { startPlatform } from "../../platform-client/testPlatform";
import { MemberCardService } from "./MemberCardService";

test("passes that arrive after their member has signed out reach nobody", async () => {
  const { application } = startPlatform(() => ({ status: 200, body: { data: [{ id: 1 }] } }));
  const onPasses = jest.fn();
  const ask = () => new MemberCardService().findSubscriptions(onPasses, jest.fn());
  const late = ask();
  application.resolve(Managers.AUTH_MANAGER).clearToken();
  await late;
  expect(onPasses).not.toHaveBeenCalled();
  await ask();
  expect(onPasses).toHaveBeenCalledWith([{ id: 1 }]);
});

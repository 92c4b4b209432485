import type { ErrorCallback, HttpFailure } from "framework";
import { ErrorManagementHelper } from "platform-client";
import { hearOut } from "./hearOut";

test("the failure of a later call gets the usual alert, not the page's own handling", async () => {
  const alert = jest.spyOn(ErrorManagementHelper, "getTrevixError").mockImplementation(() => {});
  const own = jest.fn();
  let leftBehind: ErrorCallback = () => {};
  await hearOut<number>(
    async (onError, onSuccess) => {
      leftBehind = onError;
      onSuccess(1);
    },
    own,
    () => {},
  );
  const failure = { message: "Network Error" } as HttpFailure;
  leftBehind(failure);
  expect(own).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith(failure);
});

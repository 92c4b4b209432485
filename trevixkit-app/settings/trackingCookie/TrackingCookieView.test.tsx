/*
 * Renders the popup variant against a simulated platform and checks what is sent when the tracking
 * permission is denied.
 */
import { render, waitFor } from "@testing-library/react";
import { setCollection } from "device/analytics";
import { ErrorManagementHelper } from "platform-client";
import { Platform } from "react-native";
import { startPlatform } from "../../../platform-client/testPlatform";
import { TrackingCookieView } from "./TrackingCookieView";

jest.mock("device/analytics");
jest.mock("device/trackingPermission", () => ({ requestTracking: async () => false }));

test("on iOS, a visitor who refuses the phone's question has refused every type", async () => {
  jest.replaceProperty(Platform, "OS", "ios");
  jest.spyOn(ErrorManagementHelper, "getErrorWithKey").mockImplementation();
  // A GET yields the one type that would be ticked in advance if tracking were allowed, so
  // `accepted: false` shows that the refusal wins. The save gets a guid.
  const { requests } = startPlatform(({ method }) => ({
    status: 200,
    body: { data: method === "GET" ? [{ id: 2, name: "Profiling" }] : "a-guid" },
  }));
  const onClose = jest.fn();
  render(<TrackingCookieView isPopup onClose={onClose} />);

  // Closing is the last step of a save, so by then request 0, for the types, and request 1, with
  // the choices, have gone out.
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(JSON.parse(requests[1].body ?? "")).toEqual({
    trackingCookieValues: [{ trackingCookieTypeId: 2, accepted: false }],
  });
  expect(setCollection).not.toHaveBeenCalled();
});

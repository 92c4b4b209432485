/*
 * Tests the basket hub from both ends: a component subscribes through the real SignalR client to a
 * small local HTTP server, which pushes events over a stream that stays open. The expiry of
 * subscriptions is tested apart, with a fake connection and a fake clock.
 */
import { createServer, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import type { HubConnection } from "@microsoft/signalr";
import { render, screen, waitFor } from "@testing-library/react";
import { useState } from "react";
import { Text } from "react-native";
import { BasketHubSettings, share, useSignalRDeliveryContext, withSignalR } from "./basketHub";

/** The app's end of the connection, to a server that says no more than the protocol asks of a hub. */
let stream: ServerResponse | undefined;
const write = (message: object) => stream?.write(`data: ${JSON.stringify(message)}\u001e\n\n`);
const tell = (event: string, text: string) => write({ type: 1, target: event, arguments: [text] });

const server = createServer((request, response) => {
  if (request.method === "GET") {
    stream = response.writeHead(200, { "Content-Type": "text/event-stream" });
    // An empty object accepts the client's handshake; events count only after it.
    write({});
  } else {
    // Only one transport is offered, so the client must come back with the GET above.
    const availableTransports = [{ transport: "ServerSentEvents", transferFormats: ["Text"] }];
    response.end(JSON.stringify({ connectionId: "1", availableTransports }));
  }
});

beforeAll((done) => {
  server.listen(0, "127.0.0.1", done);
});

afterAll((done) => {
  server.close(done);
  // The open stream would otherwise keep `close` from ever calling `done`.
  server.closeAllConnections();
});

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
});

const Order = withSignalR(({ basketId }: { basketId: number }) => {
  const [status, setStatus] = useState<string>("waiting");
  useSignalRDeliveryContext((update) => setStatus(update.status), basketId);
  return <Text>{status}</Text>;
});

test("a screen is told what happens to its basket", async () => {
  const logged = jest.spyOn(console, "error").mockImplementation();
  BasketHubSettings.ADDRESS = `http://127.0.0.1:${(server.address() as AddressInfo).port}/hub`;
  const { unmount } = render(<Order basketId={7} />);
  // The connection's library is loaded first, which takes its time on a busy machine.
  await waitFor(
    () => {
      // Sent anew at each try, as events from before the subscription are lost. The unreadable
      // text goes first, and must not keep the next update from the screen.
      tell("basketId_7", "no JSON");
      tell("basketId_7", '{"status":"DELIVERING"}');
      screen.getByText("DELIVERING");
    },
    { timeout: 10_000 },
  );
  expect(logged).toHaveBeenCalledWith(expect.stringContaining("SyntaxError"));
  unmount();
  await waitFor(() => expect(stream?.destroyed).toBe(true));
});

test("subscriptions older than 100 minutes are given up", () => {
  jest.useFakeTimers();
  const hub = { on: jest.fn(), off: jest.fn() };
  const { subscribeEvent, unsubAllUnusedEvent } = share(hub as unknown as HubConnection);
  subscribeEvent("basketId_1", () => {});
  jest.advanceTimersByTime(90 * 60_000);
  subscribeEvent("basketId_2", () => {});
  jest.advanceTimersByTime(30 * 60_000);
  unsubAllUnusedEvent();
  unsubAllUnusedEvent();
  // At 120 minutes the first subscription is 120 minutes old and goes, the second is 30 and stays.
  // The repeated call finds nothing more to give up.
  expect(hub.off.mock.calls).toEqual([["basketId_1"]]);
  jest.useRealTimers();
});

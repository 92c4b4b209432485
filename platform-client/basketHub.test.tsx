import { createServer, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { act, render, screen, waitFor } from "@testing-library/react";
import { useState } from "react";
import { Text } from "react-native";
import { BasketHubSettings, share, useSignalRDeliveryContext, withSignalR } from "./basketHub";

const END = "\u001e";

/** The least that the protocol asks of a hub. */
async function startHub() {
  let stream: ServerResponse | undefined;
  const write = (message: object) => stream?.write(`data: ${JSON.stringify(message)}${END}\r\n\r\n`);
  const transports = [{ transport: "ServerSentEvents", transferFormats: ["Text"] }];
  const server = createServer((request, response) => {
    if (request.method === "GET") {
      stream = response.writeHead(200, { "Content-Type": "text/event-stream" });
      stream.flushHeaders();
    } else if (request.url?.includes("negotiate")) {
      response.end(JSON.stringify({ connectionId: "1", availableTransports: transports }));
    } else {
      response.end();
      write({});
    }
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/hub`,
    tell: (event: string, text: string) => write({ type: 1, target: event, arguments: [text] }),
    isLeft: () => stream?.destroyed,
    stop: () => server.close(),
  };
}

const Order = withSignalR(({ basketId }: { basketId: number }) => {
  const [status, setStatus] = useState("waiting");
  useSignalRDeliveryContext<{ status: string }>((update) => setStatus(update.status), basketId);
  return <Text>{status}</Text>;
});

test("a screen is told what happens to its basket", async () => {
  const hub = await startHub();
  BasketHubSettings.ADDRESS = hub.address;
  const { unmount } = render(<Order basketId={7} />);
  await waitFor(() => {
    hub.tell("basketId_8", '{"status":"another basket"}');
    hub.tell("basketId_7", "no JSON");
    hub.tell("basketId_7", '{"status":"DELIVERING"}');
    screen.getByText("DELIVERING");
  });
  unmount();
  await waitFor(() => expect(hub.isLeft()).toBe(true));
  hub.stop();
});

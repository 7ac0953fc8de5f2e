import { createServer, type IncomingHttpHeaders, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";

interface AskedCall {
  path: string;
  headers: IncomingHttpHeaders;
  // biome-ignore lint/suspicious/noExplicitAny: tests look at whatever was sent.
  body: any;
}

type Respond = (response: ServerResponse, call: AskedCall) => unknown;

/** A service that somebody else runs, on this machine. `respond` answers every call, and can be replaced. */
export async function startOutsideService(respond: Respond) {
  const asked: AskedCall[] = [];
  const service = { asked, respond };
  const server = createServer(async (request, response) => {
    let text = "";
    for await (const piece of request) text += piece;
    const { url: path = "", headers } = request;
    const call = { path, headers, body: text ? JSON.parse(text) : undefined };
    asked.push(call);
    await service.respond(response, call);
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return Object.assign(service, {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(resolve));
    },
  });
}

export const sendJson = (response: ServerResponse, value: unknown, status = 200) =>
  response.writeHead(status, { "content-type": "application/json" }).end(JSON.stringify(value));

/** As a language model streams: each event at once, then the closing mark. */
export function sendEvents(response: ServerResponse, events: unknown[], end = "data: [DONE]\n\n") {
  response.writeHead(200, { "content-type": "text/event-stream; charset=utf-8" });
  for (const event of events) response.write(`data: ${JSON.stringify(event)}\n\n`);
  return response.end(end);
}

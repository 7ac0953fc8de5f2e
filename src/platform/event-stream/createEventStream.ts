import { createParser } from "eventsource-parser";
import type { EventStream } from "./types";

interface StreamedResponse {
  readonly status: number;
  readonly headers: Pick<Headers, "get">;
  readonly body: ReadableStream<Uint8Array> | null;
  text(): Promise<string>;
}

type StreamingFetch = (
  url: string,
  init: { method: string; headers: Record<string, string>; body: string; signal?: AbortSignal },
) => Promise<StreamedResponse>;

/** Needs a `fetch` whose body can be read while it still arrives. */
export const createEventStream = (fetch: StreamingFetch): EventStream => ({
  async post(url, request) {
    const response = await fetch(url, { method: "POST", ...request });
    return {
      status: response.status,
      headers: response.headers,
      getText: () => response.text(),
      events: readEvents(response.body),
    };
  },
});

/** The data of each event as it arrives. Who leaves the loop early closes the connection. */
export async function* readEvents(body: ReadableStream<Uint8Array> | null): AsyncGenerator<string> {
  if (!body) return;
  const events: string[] = [];
  const parser = createParser({ onEvent: ({ data }) => events.push(data) });
  const decoder = new TextDecoder();
  const reader = body.getReader();
  let isDone = false;
  try {
    while (!isDone) {
      const part = await reader.read();
      isDone = part.done;
      // A character may be cut in two between parts.
      if (part.value) parser.feed(decoder.decode(part.value, { stream: true }));
      yield* events.splice(0);
    }
  } finally {
    if (!isDone) reader.cancel().catch(() => {});
  }
}

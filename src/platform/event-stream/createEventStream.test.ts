/*
 * Runs `createEventStream` against a body that is cut into parts of a chosen size, to see that
 * events come out whole and that leaving the loop cancels the body.
 */
import { createEventStream } from "./createEventStream";

/** Sends the text in parts of the given size, and says whether the connection was closed early. */
function createServer(text: string, size: number) {
  const bytes = new TextEncoder().encode(text);
  const server = { isClosed: false };
  let place = 0;
  const body = new ReadableStream<Uint8Array>({
    pull(controller) {
      // The last part may be shorter, as `slice` stops at the end; the pull after it closes the
      // stream.
      if (place >= bytes.length) controller.close();
      else controller.enqueue(bytes.slice(place, place + size));
      place += size;
    },
    cancel() {
      server.isClosed = true;
    },
  });
  const { post } = createEventStream(async () => new Response(body));
  return { server, open: () => post("http://localhost", { headers: {}, body: "{}" }) };
}

// With parts of one byte, each letter of more than one byte is split.
test.each([1, 7, 1000])("events arrive whole, however the connection cuts them: %d bytes", async (size) => {
  const { open } = createServer(
    "data: xin chào 你好\r\n\r\n: note\n\ndata: a\ndata: b\n\ndata: cut off",
    size,
  );
  const seen: string[] = [];
  for await (const data of (await open()).events) seen.push(data);
  // The note is a comment, and the last event lacks the empty line that would end it, so neither
  // is seen.
  expect(seen).toEqual(["xin chào 你好", "a\nb"]);
});

test("whoever has heard enough closes the connection", async () => {
  // Each event is nine bytes long, so the first part holds just the first event and the stream is
  // still open at the break.
  const { open, server } = createServer("data: 1\n\ndata: 2\n\ndata: 3\n\n", 9);
  for await (const data of (await open()).events) if (data === "1") break;
  expect(server.isClosed).toBe(true);
});

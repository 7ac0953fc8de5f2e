/*
 * Posts a form file to a local HTTP server that answers with the raw body, so the multipart text
 * itself can be compared. A second test expects a missing file to reject while the form file is
 * still being made.
 */
import "../testing/nativeFetch";

import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { buffer } from "node:stream/consumers";
import { files } from "../files";
import { createFormFile } from "./index";

test("a picture reaches the server with its name, its type and all its bytes", async () => {
  const server = createServer(async (request, response) => {
    // Latin-1 turns each byte into one character: 0xff, 0xd8 and 0 come back as "ÿØ\0", where
    // UTF-8 would lose the first two.
    response.end((await buffer(request)).toString("latin1"));
  }).listen(0);
  try {
    await files.write("cache/me", new Uint8Array([0xff, 0xd8, 0]));
    const body = new FormData();
    body.append("photo", await createFormFile(await files.getUri("cache/me"), "me.jpg", "image/jpeg"));
    const { port } = server.address() as AddressInfo;
    const received = await (await fetch(`http://localhost:${port}`, { method: "POST", body })).text();
    expect(received).toContain('name="photo"; filename="me.jpg"\r\ncontent-type: image/jpeg\r\n\r\nÿØ\0\r\n');
  } finally {
    server.close();
  }
});

test("a file that is gone fails before anything is sent", async () => {
  await expect(createFormFile("cache/gone", "me.jpg", "image/jpeg")).rejects.toThrow("does not exist");
});

/*
 * Checks the Node twin of `files`: which paths are refused, what all twins share, and, against a
 * local server, that a failed download leaves the old file and no unfinished one.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { files } from "./index.node";
import { resolvePath } from "./resolvePath";
import { testFiles } from "./testing/testFiles";

// "/etc/passwd" loses its empty first segment and fails because "etc" is no root; the empty path
// has no root at all.
test.each(["documents/../secret", "/etc/passwd", "other/a", "documents/a/./b", "documents/a\\..\\b", ""])(
  "the path %j is refused",
  (path) => {
    expect(() => resolvePath(path)).toThrow("not a path in the app's folders");
  },
);

testFiles(files);

test("a download replaces a file only when it is complete", async () => {
  const server = createServer((request, response) => {
    if (request.url === "/missing") return response.writeHead(404).end("no such page");
    response.writeHead(200, { "content-length": 6 });
    // Six bytes are promised. "/cut" destroys the connection after three, so the download fails
    // midway and not at its start.
    response.write("new", "utf8", () => (request.url === "/cut" ? response.destroy() : response.end("er!")));
  }).listen(0);
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  try {
    await files.write("documents/word.txt", "old");
    for (const path of ["/missing", "/cut"]) {
      await expect(files.download(address + path, "documents/word.txt")).rejects.toThrow();
      expect(await files.readText("documents/word.txt")).toBe("old");
      expect(await files.exists("documents/word.txt.part")).toBe(false);
    }
    const onProgress = jest.fn();
    await files.download(`${address}/whole`, "documents/word.txt", { onProgress });
    expect(await files.readText("documents/word.txt")).toBe("newer!");
    expect(onProgress).toHaveBeenLastCalledWith(6, 6);
  } finally {
    // A connection kept alive for reuse would otherwise hold the server open after `close`.
    server.closeAllConnections();
    server.close();
  }
});

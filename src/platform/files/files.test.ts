import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { files } from "./index.node";
import { resolvePath } from "./resolvePath";

test.each(["documents/../secret", "/etc/passwd", "other/a", "documents/a/./b", "documents/a\\..\\b", ""])(
  "the path %j is refused",
  (path) => {
    expect(() => resolvePath(path)).toThrow("not a path in the app's folders");
  },
);

test("files are written, moved over others, listed and deleted with their folder", async () => {
  await files.write("documents/notes/50% & more?.txt", "việt");
  await files.write("documents/notes/b/c.bin", new Uint8Array([0, 255]));
  expect(await files.list("documents/notes")).toEqual(["50% & more?.txt", "b"]);
  await files.move("documents/notes/50% & more?.txt", "documents/notes/b/c.bin");
  expect(await files.readText(await files.getUri("documents/notes/b/c.bin"))).toBe("việt");
  expect(await files.readBase64("documents/notes/b/c.bin")).toBe("dmnhu4d0");
  await files.write("documents/notes/d", " nam");
  await files.join(["documents/notes/b/c.bin", "documents/notes/d"], "documents/notes/whole");
  expect(await files.readText("documents/notes/whole")).toBe("việt nam");
  await files.delete("documents/notes");
  expect(await files.exists("documents/notes")).toBe(false);
  expect(await files.list("documents/notes")).toEqual([]);
});

test("a download replaces a file only when it is complete", async () => {
  const server = createServer((request, response) => {
    if (request.url === "/missing") return response.writeHead(404).end("no such page");
    response.writeHead(200, { "content-length": 6 });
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
    server.closeAllConnections();
    server.close();
  }
});

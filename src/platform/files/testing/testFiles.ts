/*
 * Holds the behaviour that the implementations of `Files` share, as one test that each of them
 * runs. Its steps build on each other, so their order matters.
 */
import type { Files } from "../types";

/** What every twin has to do alike. */
export function testFiles(files: Files): void {
  test("files are written, moved over others, listed and deleted with their folder", async () => {
    // The space, "%", "&" and "?" have meanings of their own in addresses, and must survive as
    // parts of a name.
    await files.write("documents/notes/50% & more?.txt", "việt");
    await files.write("documents/notes/b/c.bin", new Uint8Array([0, 255]));
    expect(await files.list("documents/notes")).toEqual(["50% & more?.txt", "b"]);
    await files.move("documents/notes/50% & more?.txt", "documents/notes/b/c.bin");
    expect(await files.readText(await files.getUri("documents/notes/b/c.bin"))).toBe("việt");
    // The text takes six bytes in UTF-8, which make eight base64 characters without padding.
    expect(await files.readBase64("documents/notes/b/c.bin")).toBe("dmnhu4d0");
    await files.write("documents/notes/d", " nam");
    await files.join(["documents/notes/b/c.bin", "documents/notes/d"], "documents/notes/whole");
    expect(await files.readText("documents/notes/whole")).toBe("việt nam");
    // The source is a full address, and the target already exists.
    await files.copy(await files.getUri("documents/notes/whole"), "documents/notes/d");
    expect(await files.readText("documents/notes/d")).toBe("việt nam");
    await files.delete("documents/notes");
    expect(await files.exists("documents/notes")).toBe(false);
    expect(await files.list("documents/notes")).toEqual([]);
  });
}

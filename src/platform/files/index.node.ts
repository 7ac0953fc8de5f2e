/*
 * Keeps the app's files on disk under Node, in a temporary folder that is made at the first use.
 * Paths go through `locate`, which turns them into real ones below that folder or takes a file
 * address as it is. Writing, copying, joining and downloading fill a neighbouring file through
 * `replaceFile` and rename it at the end; moving and deleting act on the target directly.
 */
import { createWriteStream, existsSync, mkdirSync, mkdtempSync, rmSync } from "node:fs";
import {
  appendFile,
  copyFile,
  mkdir,
  readdir,
  readFile,
  rename,
  rm,
  stat,
  writeFile,
} from "node:fs/promises";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { Readable } from "node:stream";
import { pipeline } from "node:stream/promises";
import { fileURLToPath, pathToFileURL } from "node:url";
import { fetchParts } from "./fetchParts";
import { isAddress, resolvePath, UNFINISHED } from "./resolvePath";
import type { DownloadOptions, Files } from "./types";

let home: string | undefined;

function getHome() {
  if (!home) {
    const folder = join(tmpdir(), `tovi-${process.pid}`);
    // The folder belongs to the process, and several copies of this module may share it: only the
    // one that creates it registers the removal.
    if (!existsSync(folder)) {
      mkdirSync(folder);
      // Jest gives tests a copy of `process`, which never hears of the exit.
      const realProcess = process.getBuiltinModule("node:process");
      realProcess.once("exit", () => rmSync(folder, { recursive: true, force: true }));
    }
    // Each copy of the module gets its own folder here, so they don't see each other's files.
    home = mkdtempSync(join(folder, "device-"));
  }
  return home;
}

function locate(path: string) {
  if (isAddress(path)) return fileURLToPath(path);
  const { root, segments } = resolvePath(path);
  return join(getHome(), root, ...segments);
}

/**
 * `fill` gets the path of the unfinished file and must have written all of it when its promise
 * resolves. On failure that file is removed, the target stays as it was, and the error goes on to
 * the caller.
 */
async function replaceFile(path: string, fill: (file: string) => Promise<unknown>) {
  const target = locate(path);
  await mkdir(dirname(target), { recursive: true });
  try {
    await fill(target + UNFINISHED);
    // Both names lie in the same folder, so the rename swaps the file in whole, without copying.
    await rename(target + UNFINISHED, target);
  } catch (error) {
    await rm(target + UNFINISHED, { force: true });
    throw error;
  }
}

export const files = {
  exists: (path) =>
    stat(locate(path)).then(
      () => true,
      () => false,
    ),
  getSize: async (path) => (await stat(locate(path))).size,
  readText: (path) => readFile(locate(path), "utf8"),
  // Copies the `Buffer` into a plain `Uint8Array`, as the interface promises.
  readBytes: async (path) => new Uint8Array(await readFile(locate(path))),
  readBase64: (path) => readFile(locate(path), "base64"),
  write: (path, content) => replaceFile(path, (file) => writeFile(file, content)),
  async list(folder) {
    const names = await readdir(locate(folder)).catch(() => []);
    return names.filter((name) => !name.endsWith(UNFINISHED)).sort();
  },
  async move(from, to) {
    await mkdir(dirname(locate(to)), { recursive: true });
    await rename(locate(from), locate(to));
  },
  copy: (from, to) => replaceFile(to, (file) => copyFile(locate(from), file)),
  join: (parts, path) =>
    replaceFile(path, async (file) => {
      // Starts empty, so that joining no parts still gives a file and leftovers of an earlier try
      // are not appended to.
      await writeFile(file, "");
      for (const part of parts) await appendFile(file, await readFile(locate(part)));
    }),
  delete: (path) => rm(locate(path), { recursive: true, force: true }),
  download: (url, path, options?: DownloadOptions) =>
    replaceFile(path, (file) => pipeline(Readable.from(fetchParts(url, options)), createWriteStream(file))),
  getUri: async (path) => pathToFileURL(locate(path)).href,
} satisfies Files;

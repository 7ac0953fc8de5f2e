/*
 * Keeps the app's files on a phone with expo-file-system. `locate` accepts only paths in the app's
 * folders, while `getFile`, used for reading, also takes full addresses. New content is written
 * through `replaceFile` to a file beside the target and moved over it when complete. Writers name
 * their target by path alone, so a file from elsewhere can be read but not overwritten.
 */
import { Directory, File, Paths } from "expo-file-system";
import { isAddress, resolvePath, UNFINISHED } from "./resolvePath";
import type { Files } from "./types";

/**
 * Takes the class as an argument because one path may name a file or a folder, and the caller
 * decides which to look for.
 */
function locate<Kind>(kind: new (...uris: (string | Directory)[]) => Kind, path: string): Kind {
  const { root, segments } = resolvePath(path);
  return new kind(root === "documents" ? Paths.document : Paths.cache, ...segments);
}

const getFile = (path: string) => (isAddress(path) ? new File(path) : locate(File, path));

/** Bytes. Where less is left, that is why a file could not be filled: iOS says so in the language of the device. */
const LITTLE_SPACE = 20_000_000;

/** Fills a file beside the wanted one, which then takes its place. */
async function replaceFile(path: string, fill: (file: File) => Promise<unknown>) {
  const target = locate(File, path);
  target.parentDirectory.create({ intermediates: true, idempotent: true });
  // The path is checked again with the ending on it: "documents/a" is filled as
  // "documents/a.part".
  const part = locate(File, path + UNFINISHED);
  try {
    await fill(part);
    await part.move(target, { overwrite: true });
  } catch (error) {
    // Asked before the unfinished file is deleted, since deleting it frees space and could hide
    // the reason.
    const isFull = Paths.availableDiskSpace < LITTLE_SPACE;
    // Located afresh, because a `File` that has been moved holds its new address, and deleting
    // through `part` could then hit the target.
    const left = locate(File, path + UNFINISHED);
    if (left.exists) left.delete();
    throw isFull ? new Error("No space left on device", { cause: error }) : error;
  }
}

export const files = {
  // A full address is looked up only as a file; `locate` would refuse it as a folder.
  exists: async (path) => getFile(path).exists || (!isAddress(path) && locate(Directory, path).exists),
  async getSize(path) {
    const file = getFile(path);
    // Makes a missing file a failure, so that it can't be taken for an empty one.
    if (!file.exists) throw new Error(`There is no file at "${path}".`);
    return file.size;
  },
  readText: (path) => getFile(path).text(),
  readBytes: (path) => getFile(path).bytes(),
  readBase64: (path) => getFile(path).base64(),
  write: (path, content) =>
    replaceFile(path, async (file) => {
      file.create({ overwrite: true });
      await file.write(content);
    }),
  async list(folder) {
    const directory = locate(Directory, folder);
    return directory.exists
      ? directory
          .list()
          .map((entry) => entry.name)
          .filter((name) => !name.endsWith(UNFINISHED))
          .sort()
      : [];
  },
  async move(from, to) {
    const target = locate(File, to);
    target.parentDirectory.create({ intermediates: true, idempotent: true });
    // Here the file itself moves, with no unfinished copy between. `from` must be a path of ours,
    // not a full address.
    await locate(File, from).move(target, { overwrite: true });
  },
  copy: (from, to) => replaceFile(to, (file) => getFile(from).copy(file, { overwrite: true })),
  join: (parts, path) =>
    replaceFile(path, async (file) => {
      file.create({ overwrite: true });
      const handle = file.open();
      try {
        // Reads one part at a time, so memory has to hold the largest part and not the whole
        // result.
        for (const part of parts) await handle.writeBytes(await getFile(part).bytes());
      } finally {
        handle.close();
      }
    }),
  async delete(path) {
    // Looks for a file first, then a folder; when neither exists, nothing happens.
    const entry = [locate(File, path), locate(Directory, path)].find(({ exists }) => exists);
    entry?.delete();
  },
  download: (url, path, { headers, onProgress, signal } = {}) =>
    replaceFile(path, (file) =>
      File.downloadFileAsync(url, file, {
        headers,
        signal,
        idempotent: true,
        // A total that isn't positive means that the length is unknown, and is passed on as
        // missing.
        onProgress: ({ bytesWritten, totalBytes }) =>
          onProgress?.(bytesWritten, totalBytes > 0 ? totalBytes : undefined),
      }),
    ),
  getUri: async (path) => getFile(path).uri,
} satisfies Files;

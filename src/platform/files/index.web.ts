/*
 * Keeps the app's files in a browser table, one `File` under each normalised path. Folders have no
 * entries of their own: they exist as long as some key begins with their name. Addresses for
 * images and players are made on demand and remembered in `addresses`, so whatever changes a key
 * must also forget its address, or pages would go on showing the old content.
 */
import { openTable, startingWith } from "../openTable";
import { fetchParts } from "./fetchParts";
import { isAddress, resolvePath } from "./resolvePath";
import type { DownloadOptions, Files } from "./types";

const table = openTable<File>("tovi-files");
/**
 * From key to object URL. The browser holds the content behind such a URL until it is revoked.
 */
const addresses = new Map<string, string>();

/**
 * Equal paths must give equal keys: "documents//a" and "documents/a" both become "documents/a".
 * Throws for a path outside the app's folders.
 */
function getKey(path: string) {
  const { root, segments } = resolvePath(path);
  return [root, ...segments].join("/");
}

const toFile = (parts: BlobPart[]) => new File(parts, "");

export async function getFile(path: string): Promise<File> {
  if (isAddress(path)) return toFile([await (await fetch(path)).blob()]);
  const file = await table.get(getKey(path));
  if (!file) throw new Error(`There is no file at "${path}".`);
  return file;
}

/** Browsers know every kind of picture by its content, except drawings. */
async function withType(file: File): Promise<Blob> {
  // Looks only at the first 1024 bytes, past declarations and comments: `<?xml
  // version="1.0"?><svg>` counts as a drawing, `<html><svg>` does not.
  const isDrawing = /^\s*(?:<[?!][^>]*>\s*)*<svg[\s>]/.test(await file.slice(0, 1024).text());
  return isDrawing ? new Blob([file], { type: "image/svg+xml" }) : file;
}

function forgetAddresses(path: string) {
  for (const [key, uri] of addresses) {
    // The slash matters: forgetting "documents/a" also forgets "documents/a/b", but not
    // "documents/ab".
    if (key !== path && !key.startsWith(`${path}/`)) continue;
    URL.revokeObjectURL(uri);
    addresses.delete(key);
  }
}

async function write(path: string, file: File) {
  const key = getKey(path);
  await table.change((store) => store.put(file, key));
  // Only after the change has gone through; if it fails, the old file and its address both stay.
  forgetAddresses(key);
}

export const files = {
  async exists(path) {
    if (isAddress(path))
      return getFile(path).then(
        () => true,
        () => false,
      );
    const key = getKey(path);
    return (await table.get(key)) !== undefined || (await table.getKeys(`${key}/`)).length > 0;
  },
  getSize: async (path) => (await getFile(path)).size,
  readText: async (path) => (await getFile(path)).text(),
  readBytes: async (path) => new Uint8Array(await (await getFile(path)).arrayBuffer()),
  async readBase64(path) {
    const file = await getFile(path);
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      // A data URL is "data:", a type, a comma and then the base64; all up to the first comma is
      // cut off.
      reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,?/, ""));
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(file);
    });
  },
  write: (path, content) => write(path, toFile([content])),
  async list(folder) {
    const prefix = `${getKey(folder)}/`;
    // A nested key gives the name of its folder: under "documents/notes/",
    // "documents/notes/b/c.bin" gives "b". Several files in one folder give it repeatedly, hence
    // the set below.
    const names = (await table.getKeys(prefix)).map((key) => key.slice(prefix.length).split("/")[0]!);
    return [...new Set(names)].sort();
  },
  async move(from, to) {
    const [file, oldKey, newKey] = [await getFile(from), getKey(from), getKey(to)];
    // Without this, the put and the delete would meet at one key and the file would be lost.
    if (oldKey === newKey) return;
    await table.change((store) => {
      store.put(file, newKey);
      store.delete(oldKey);
    });
    forgetAddresses(oldKey);
    forgetAddresses(newKey);
  },
  copy: async (from, to) => write(to, await getFile(from)),
  join: async (parts, path) => write(path, toFile(await Promise.all(parts.map(getFile)))),
  async delete(path) {
    const key = getKey(path);
    await table.change((store) => {
      store.delete(key);
      // Takes the files below the path too, as it may be a folder.
      store.delete(startingWith(`${key}/`));
    });
    forgetAddresses(key);
  },
  async download(url, path, options?: DownloadOptions) {
    // Called for its check alone: a bad path is refused before anything is downloaded.
    getKey(path);
    const parts: Uint8Array<ArrayBuffer>[] = [];
    // The parts gather in memory and are written after the last one, so a broken download leaves
    // the old file.
    for await (const part of fetchParts(url, options)) parts.push(part);
    await write(path, toFile(parts));
  },
  async getUri(path) {
    if (isAddress(path)) return path;
    const key = getKey(path);
    const known = addresses.get(key);
    // The same address is given until the file changes, which spares a new object URL at each
    // call.
    if (known) return known;
    const uri = URL.createObjectURL(await withType(await getFile(path)));
    addresses.set(key, uri);
    return uri;
  },
} satisfies Files;

/*
 * Answers a web view's requests from the app's side, with the size of a file, its bytes part by
 * part, and the tables that some documents need. Each part opens and closes the file anew, so no
 * handle stays open between requests.
 */
import { Asset } from "expo-asset";
import { File, FileMode } from "expo-file-system";
import { strFromU8 } from "fflate";
import { files } from "../files";
import type { DocumentSource } from "./DocumentSource";

/** In bytes. */
const PART = 1_000_000;

/** A document of `files`, for a page in a web view. */
export const createSource = (path: string): DocumentSource => ({
  getSize: () => files.getSize(path),
  async readPart(start) {
    const handle = new File(await files.getUri(path)).open(FileMode.ReadOnly);
    try {
      handle.offset = start;
      // `btoa` takes no character above 255, so `true` makes one character of each byte.
      return btoa(strFromU8(await handle.readBytes(PART), true));
    } finally {
      handle.close();
    }
  },
  async readTable(name) {
    const { findTable } = await import("./findTable");
    const asset = await Asset.fromModule(findTable<number>(name)).downloadAsync();
    return files.readBase64(asset.localUri ?? asset.uri);
  },
});

/*
 * Gives the PDF library a file's bytes and a way to fetch its tables by name.
 */
import { files } from "../files/index.web";
import type { LoadedDocument } from "./pdf";

/** A document of `files`, in the app's own page. */
export const loadDocument = async (path: string): Promise<LoadedDocument> => ({
  data: await files.readBytes(path),
  async readTable(name) {
    const { findTable } = await import("./findTable");
    const response = await fetch(findTable<string>(name));
    // `fetch` does not fail on a status like 404, whose page would pass for a table.
    if (!response.ok) throw new Error(`"${name}" could not be loaded: status ${response.status}.`);
    return new Uint8Array(await response.arrayBuffer());
  },
});

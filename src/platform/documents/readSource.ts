/*
 * Rebuilds a document from the base64 parts that its source hands out, and wraps the reading of
 * tables so that they arrive as bytes too.
 */
import type { DocumentSource } from "./DocumentSource";
import type { LoadedDocument } from "./pdf";

function fromBase64(base64: string): Uint8Array {
  const characters = atob(base64);
  const bytes = new Uint8Array(characters.length);
  for (let index = 0; index < bytes.length; index++) bytes[index] = characters.charCodeAt(index);
  return bytes;
}

/** Puts a document together in the page that has asked for it. */
export async function readSource({ getSize, readPart, readTable }: DocumentSource): Promise<LoadedDocument> {
  // The size is asked once and fixes the array: a part that reached past its end would make `set`
  // throw.
  const data = new Uint8Array(await getSize());
  for (let start = 0; start < data.length; ) {
    const part = fromBase64(await readPart(start));
    // An empty part would leave `start` where it is, and the loop would never end.
    if (part.length === 0) throw new Error("The document has become shorter.");
    data.set(part, start);
    start += part.length;
  }
  return { data, readTable: async (name) => fromBase64(await readTable(name)) };
}

/*
 * Reads documents in the app's own page, without a web view, so `DocumentTextReader` has nothing
 * to draw. The PDF library is imported only when a text is asked for.
 */
import { loadDocument } from "./loadDocument";
import { pickPdf } from "./pickPdf";
import { readText } from "./readText";
import type { Documents } from "./types";

export type { PickedDocument } from "./types";

export const documents: Documents = {
  pick: pickPdf,
  getText: async (path, options = {}) => readText(await import("./pdf"), await loadDocument(path), options),
};

export const DocumentTextReader = () => null;

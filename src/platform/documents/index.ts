import { extractText } from "expo-pdf-text-extract";
import { files } from "../files";
import { toFilePath } from "../files/toFilePath";
import { pickPdf } from "./pickPdf";
import type { Documents } from "./types";

export type { PickedDocument } from "./types";

export const documents: Documents = {
  pick: pickPdf,
  // The system reads all pages in one go, and tells nothing meanwhile.
  getText: async (path) => extractText(toFilePath(await files.getUri(path))),
};

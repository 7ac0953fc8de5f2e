import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
// The build for older browsers, as a phone's web view may be one.
// @ts-expect-error: it has no types, and needs none.
import * as worker from "pdfjs-dist/legacy/build/pdf.worker.mjs";

// It leaves this one out, which web views have only had since the end of 2023.
if (!("withResolvers" in Promise))
  Object.assign(Promise, {
    withResolvers() {
      const parts: Record<string, unknown> = {};
      parts.promise = new Promise((resolve, reject) => {
        Object.assign(parts, { resolve, reject });
      });
      return parts;
    },
  });

// The library looks for its worker here first, and so needs no file for it.
Object.assign(globalThis, { pdfjsWorker: worker });

export { TextLayer } from "pdfjs-dist/legacy/build/pdf.mjs";
export type { TextItem } from "pdfjs-dist/types/src/display/api";

export interface LoadedDocument {
  data: Uint8Array;
  /** Fetches what only some documents need, by the name of its file. */
  readTable(name: string): Promise<Uint8Array>;
}

export const openDocument = ({ data, readTable }: LoadedDocument) =>
  getDocument({
    data,
    useSystemFonts: true,
    useWorkerFetch: false,
    BinaryDataFactory: class {
      fetch = ({ filename }: { filename: string }) => readTable(filename);
    },
  });

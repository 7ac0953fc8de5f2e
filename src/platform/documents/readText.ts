import type { LoadedDocument, TextItem } from "./pdf";
import { toLines } from "./toLines";
import type { DocumentReadingOptions } from "./types";

/** The library works on the event thread and never lets go of it, so it gets turns of this many milliseconds. */
const TURN = 16;

/** A timer would do, but in a hidden page it waits for a second. */
const yieldThread = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => resolve(port1.close());
    port2.postMessage(null);
  });

/** The text of a PDF, in a browser's page. */
export async function readText(
  { openDocument }: typeof import("./pdf"),
  { data, readTable }: LoadedDocument,
  { onProgress, signal }: DocumentReadingOptions,
): Promise<string> {
  let missingTable: unknown;
  const loading = openDocument({
    data,
    readTable: (name) =>
      readTable(name).catch((failure) => {
        missingTable = failure;
        throw failure;
      }),
  });
  try {
    const pdf = await loading.promise;
    const pages: string[] = [];
    let turnStart = performance.now();
    while (pages.length < pdf.numPages) {
      const { items } = await (await pdf.getPage(pages.length + 1)).getTextContent();
      pages.push(toLines(items.filter((item): item is TextItem => "str" in item)));
      if (performance.now() - turnStart < TURN) continue;
      onProgress?.(pages.length / pdf.numPages);
      await yieldThread();
      signal?.throwIfAborted();
      turnStart = performance.now();
    }
    // The library leaves out what it can't read, and a document without text would be taken for a scan.
    if (missingTable) throw missingTable;
    return pages.join("\f");
  } finally {
    await loading.destroy();
  }
}

import type { TextItem } from "pdfjs-serverless";
import { files } from "../files/index.web";
import { pickPdf } from "./pickPdf";
import { toLines } from "./toLines";
import type { Documents } from "./types";

export type { PickedDocument } from "./types";

/** The library works on the event thread and never lets go of it, so it gets turns of this many milliseconds. */
const TURN = 16;

/** A timer would do, but in a hidden tab it waits for a second. */
const yieldThread = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => resolve(port1.close());
    port2.postMessage(null);
  });

export const documents: Documents = {
  pick: pickPdf,
  async getText(path, { onProgress, signal } = {}) {
    const { getDocument } = await import("pdfjs-serverless");
    const loading = getDocument({ data: await files.readBytes(path), useSystemFonts: true });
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
      return pages.join("\n");
    } finally {
      await loading.destroy();
    }
  },
};

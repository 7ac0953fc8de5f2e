import type { TextItem } from "pdfjs-serverless";
import { files } from "../files/index.web";
import { pickPdf } from "./pickPdf";
import { toLines } from "./toLines";
import type { Documents } from "./types";

export type { PickedDocument } from "./types";

export const documents: Documents = {
  pick: pickPdf,
  async getText(path, onProgress) {
    const { getDocument } = await import("pdfjs-serverless");
    const loading = getDocument({ data: await files.readBytes(path), useSystemFonts: true });
    try {
      const pdf = await loading.promise;
      const pages: string[] = [];
      while (pages.length < pdf.numPages) {
        const { items } = await (await pdf.getPage(pages.length + 1)).getTextContent();
        pages.push(toLines(items.filter((item): item is TextItem => "str" in item)));
        onProgress?.(pages.length / pdf.numPages);
      }
      return pages.join("\n");
    } finally {
      await loading.destroy();
    }
  },
};

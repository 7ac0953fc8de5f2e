import { parseRichText } from "./parseRichText";

/** The words of a rich text, to be spoken, copied or shared. */
export const toPlainText = (html: string): string =>
  parseRichText(html)
    .flatMap((block) => ("runs" in block ? block.runs.map(({ text }) => text).join("") : []))
    .join("\n");

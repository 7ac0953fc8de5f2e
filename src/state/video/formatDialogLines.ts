import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import type { DialogLine } from "./VideoRecord";

const BREAK = /<br\s*\/?>/gi;
/** What subtitle files hold beside the text, such as `<i>`, `<c.white>`, `<00:12.5>` and `{\an8}`. */
const MARKUP =
  /<\/?(?:b|c|em|font|i|lang|p|rt|ruby|s|span|strong|u|v)(?:[\s.][^<>]*)?>|<\d[\d:.]*>|\{\\[^{}]*\}/gi;

/** Some files encode their signs twice. Whoever formats lines once more gets the same. */
function cleanText(text: string): string {
  const cleaned = decodeHTMLEntities(text.replace(BREAK, "\n").replace(MARKUP, ""));
  return cleaned === text ? text : cleanText(cleaned).trim();
}

/** Subtitles as the player and the clip games count on them: plain text in the order of time, without empty lines. */
export const formatDialogLines = (lines: readonly DialogLine[] | null | undefined): DialogLine[] =>
  (lines ?? [])
    .map((line) => ({ ...line, transcript: cleanText(line.transcript) }))
    .filter(({ transcript }) => transcript.trim())
    .sort((first, second) => first.cueStart - second.cueStart);

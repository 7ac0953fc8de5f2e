/** Marks of direction, and what joins or parts letters: at the end of a line they do nothing. */
const MARK = "[\\u200c-\\u200f\\u202a-\\u202e\\u2066-\\u2069]";
const MARKS_AT_ENDS = new RegExp(`^(?: *${MARK})+|(?:${MARK} *)+$`, "gm");

/**
 * A text as it is stored, however it was typed or from where it was pasted: with composed letters, ordinary single
 * spaces and nothing that nobody sees. Its case and its lines stay.
 */
export const toOneSpelling = (text: string): string =>
  text
    .normalize("NFC")
    // Soft hyphens and spaces without a width.
    .replace(/[\u00ad\u200b\u2060\ufeff]/g, "")
    .replace(/[^\S\n]/g, " ")
    .replace(MARKS_AT_ENDS, "")
    .replace(/(?<=\S) +(?=\S)/g, " ")
    .replace(/^ +(?=\S)|(?<=\S) +$/g, "");

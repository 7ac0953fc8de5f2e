import type { TextRange } from "./TextRange";

/** Where speech goes on in small letters behind a mark, so does the sentence: “Well?” she said. */
const END = /[.!?…]+["'”’)\]]*(?=\s*\n|\s+(?!\p{Ll})|$)|[。！？]+[”’」』）]*|\n/gu;
/** A full stop behind these, or behind an initial, ends no sentence. */
const SHORT = /(?:^|[\s("“])(?:\p{Lu}|Mr|Mrs|Ms|Dr|Prof|St|Jr|Sr|vs|No|e\.g|i\.e|cf|approx)\.$/u;

/** Of a text that is broken into lines by hand, or by a mail program. */
const NARROWEST = 45;
const WIDEST = 100;
const WIDE = /[\u2e80-\uffef]/g;

const getWidth = (line: string) => line.trimEnd().length + (line.match(WIDE)?.length ?? 0);

/** Whether a line has no room for the first word of the next one. */
function isFull(line: string, next: string, width: number): boolean {
  if (!line.trim() || !next.trim() || /\t|^\s*(?:[-*•]|\d+[.)])\s/.test(next)) return false;
  const [word = ""] = /^[\u2e80-\uffef]|^\S+/.exec(next.trimStart()) ?? [];
  return getWidth(line) + getWidth(word) + (getWidth(word) > word.length ? 0 : 1) > width;
}

/** Whether a line ends only because the paper did, as in many books and mails: the sentence goes on in the next. */
export function isWrapped(text: string, lineBreak: number): boolean {
  const before = text.slice(Math.max(lineBreak - 4 * WIDEST, 0), lineBreak).split("\n");
  const after = text.slice(lineBreak + 1, lineBreak + 1 + 4 * WIDEST).split("\n");
  const lines = [...before, ...after];
  const width = Math.max(...lines.map(getWidth));
  const next = after[0]!;
  if (width < NARROWEST || width > WIDEST || !isFull(before.at(-1)!, next, width)) return false;
  const breaks = lines.slice(1).filter((line, index) => line.trim() && lines[index]!.trim()).length;
  const full = lines.slice(1).filter((line, index) => isFull(lines[index]!, line, width)).length;
  // A poem or a list has a full line now and then.
  return breaks > 2 ? full > breaks / 2 : /^\s*\p{Ll}/u.test(next);
}

function trim(text: string, start: number, end: number): TextRange {
  let [from, to] = [start, end];
  while (from < to && /\s/.test(text.charAt(from))) from++;
  while (to > from && /\s/.test(text.charAt(to - 1))) to--;
  return { start: from, end: to };
}

/** The sentences of a text, or of a part of it, with their offsets in the whole. Most line breaks end one too. */
export function cutSentences(text: string, from = 0, to = text.length): TextRange[] {
  const sentences: TextRange[] = [];
  const add = (end: number) => {
    const sentence = trim(text, start, end);
    if (sentence.end > sentence.start) sentences.push(sentence);
    start = end;
  };
  let start = from;
  END.lastIndex = from;
  for (let match = END.exec(text); match && match.index < to; match = END.exec(text)) {
    if (match[0] === "\n" && isWrapped(text, match.index)) continue;
    const end = match.index + match[0].length;
    if (match[0] !== "." || !SHORT.test(text.slice(Math.max(start, end - 10), end))) add(Math.min(end, to));
  }
  add(to);
  return sentences;
}

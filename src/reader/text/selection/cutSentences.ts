import type { TextRange } from "./TextRange";

/** Where speech goes on in small letters behind a mark, so does the sentence: “Well?” she said. */
const END = /[.!?…]+["'”’)\]]*(?=\s*\n|\s+(?!\p{Ll})|$)|[。！？]+[”’」』）]*|\n/gu;
/** A full stop behind these, or behind an initial, ends no sentence. */
const SHORT = /(?:^|[\s("“])(?:\p{Lu}|Mr|Mrs|Ms|Dr|Prof|St|Jr|Sr|vs|No|e\.g|i\.e|cf|approx)\.$/u;

function trim(text: string, start: number, end: number): TextRange {
  let [from, to] = [start, end];
  while (from < to && /\s/.test(text.charAt(from))) from++;
  while (to > from && /\s/.test(text.charAt(to - 1))) to--;
  return { start: from, end: to };
}

/** The sentences of a text, or of a part of it, with their offsets in the whole. A line break ends one too. */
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
    const end = match.index + match[0].length;
    if (match[0] !== "." || !SHORT.test(text.slice(Math.max(start, end - 10), end))) add(Math.min(end, to));
  }
  add(to);
  return sentences;
}

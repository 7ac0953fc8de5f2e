import { foldCase } from "./foldCase";

export interface TextPiece {
  text: string;
  isWord: boolean;
}

/** Cuts a text at every place where the word stands by itself. Its characters mean nothing but themselves. */
export function splitByWord(text: string, word: string): TextPiece[] {
  const sought = foldCase(word.trim());
  const folded = foldCase(text);
  // Folding may change the length of exotic letters: then no place can be trusted.
  if (!sought || folded.length !== text.length) return text ? [{ text, isWord: false }] : [];
  const pieces: TextPiece[] = [];
  let start = 0;
  for (let at = folded.indexOf(sought); at >= 0; at = folded.indexOf(sought, at + 1)) {
    const end = at + sought.length;
    if (
      at < start ||
      (isLetter(text[at - 1]) && isLetter(text[at])) ||
      (isLetter(text[end]) && isLetter(text[end - 1]))
    )
      continue;
    if (at > start) pieces.push({ text: text.slice(start, at), isWord: false });
    pieces.push({ text: text.slice(at, end), isWord: true });
    start = end;
  }
  if (start < text.length) pieces.push({ text: text.slice(start), isWord: false });
  return pieces;
}

/** Chinese writes its words without a gap, so that its characters never belong to a longer word here. */
const isLetter = (character: string | undefined): boolean =>
  character !== undefined && /[\p{L}\p{M}\p{N}]/u.test(character) && !/\p{Script=Han}/u.test(character);

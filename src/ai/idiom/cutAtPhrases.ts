import { escapePattern } from "@/core/text/escapePattern";

interface Piece {
  text: string;
  isPhrase: boolean;
}

/** The whole text in pieces, with each of the phrases in one of its own. The longest wins where two overlap. */
export function cutAtPhrases(text: string, phrases: readonly string[]): Piece[] {
  const wanted = phrases
    .filter(Boolean)
    .sort((a, b) => b.length - a.length)
    .map((phrase) => escapePattern(phrase).replace(/\s+/g, "\\s+").replace(/['’]/g, "['’]"));
  if (wanted.length === 0) return [{ text, isPhrase: false }];
  // A phrase ends with its last word: "in a" is not in "in any case".
  const pattern = new RegExp(`(?<![\\p{L}\\p{N}])(${wanted.join("|")})(?![\\p{L}\\p{N}])`, "giu");
  return text
    .split(pattern)
    .map((piece, index) => ({ text: piece, isPhrase: index % 2 === 1 }))
    .filter((piece) => piece.text !== "");
}

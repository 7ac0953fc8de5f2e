import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import { splitLetters } from "@/exercises/letters/splitLetters";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { getSentences } from "../framework/texts/getSentences";

interface Pieces {
  /** What they make. */
  text: string;
  pieces: readonly string[];
}

/** More words don't fit on a small phone. */
const MOST = 14;

const toWords = (text: string): Pieces => ({ text, pieces: text.split(/\s+/).filter(Boolean) });

/** The words of a sentence that holds the term; without a fitting one those of the term, or else its letters. */
export function splitPieces(term: GameTerm): Pieces {
  const sentences = getSentences(term)
    .map((parts) => toWords(parts.map(({ text }) => text).join("")))
    .filter(
      ({ text, pieces }) =>
        pieces.length > 2 && pieces.length <= MOST && text.length <= config.rearrange.MAX_LENGTH_CHAR,
    );
  const [sentence = toWords(term.wordPhrase)] = shuffle(sentences);
  return sentence.pieces.length > 1
    ? sentence
    : { text: term.wordPhrase, pieces: splitLetters(term.wordPhrase).map(({ text }) => text) };
}

/*
 * Splits a sentence into the parts before, at and after its practised word, looking by position
 * first and by text if that yields nothing.
 */
import { cutWords } from "@/core/text/cutWords";
import { splitByWord } from "@/core/text/splitByWord";
import type { MarkedContext } from "./QuestionPrompt";

/**
 * Cuts a sentence at its practised word.
 * @param wordIndex finds it also where it stands in another form, or twice
 */
export function cutContext(
  sentence: string,
  word: string,
  wordIndex?: number,
): Omit<MarkedContext, "isHidden"> {
  // Both searches give a start and an exclusive end, so the three slices join up to the sentence
  // again.
  const [start, end] = findByIndex(sentence, word, wordIndex) ?? findByText(sentence, word);
  return { before: sentence.slice(0, start), word: sentence.slice(start, end), after: sentence.slice(end) };
}

function findByIndex(sentence: string, word: string, wordIndex = -1): [number, number] | undefined {
  // An empty word still counts as one piece.
  const count = word.trim().split(/\s+/).length;
  const pieces = wordIndex < 0 ? [] : [...sentence.matchAll(/\S+/g)].slice(wordIndex, wordIndex + count);
  // Punctuation stays outside the mark.
  const words = pieces.flatMap((piece) =>
    cutWords(piece[0]).map((cut) => ({ start: piece.index + cut.index, length: cut.word.length })),
  );
  const [first, last] = [words[0], words.at(-1)];
  // A piece without any word in it, such as a lone dash, adds nothing; if none is left, the result
  // is undefined.
  return first && last && [first.start, last.start + last.length];
}

function findByText(sentence: string, word: string): [number, number] {
  let start = 0;
  for (const { text, isWord } of splitByWord(sentence, word)) {
    if (isWord) return [start, start + text.length];
    start += text.length;
  }
  // Reached without a match: the mark is then empty and sits at the end.
  return [start, start];
}

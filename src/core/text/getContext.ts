import { findSentence } from "./findSentence";
import { limitContextWords } from "./limitContextWords";
import type { TextRange } from "./TextRange";

/** What the AI and the word book take around a word. */
const MOST_WORDS = 60;

const split = (text: string) => text.split(/\s+/).filter((word) => word);

/** The sentence around a word; of an endless one only the words near it. */
export function getContext(text: string, { start, end }: TextRange): string {
  const sentence = findSentence(text, start);
  const [before, word, after] = [
    text.slice(Math.min(sentence.start, start), start),
    text.slice(start, end),
    text.slice(end, Math.max(sentence.end, end)),
  ].map((part) => part.replace(/\s+/g, " "));
  const context = `${before}${word}${after}`.trim();
  if (split(context).length <= MOST_WORDS) return context;
  const { firstExamLimit, lastExamLimit } = limitContextWords(split(before!), split(after!), MOST_WORDS);
  return [...firstExamLimit, word, ...lastExamLimit].join(" ");
}

import { findSentence } from "./findSentence";
import { limitContextWords } from "./limitContextWords";
import type { TextRange } from "./TextRange";

/** What the AI and the word book take around a word. */
const MOST_WORDS = 60;

const split = (text: string) => text.split(/\s+/).filter((word) => word);

/** The sentence around a word; of an endless one only the words near it. */
export const getContext = (text: string, place: TextRange): string => readContext(text, place).context;

/** The same, and where the word begins in it. */
export function readContext(text: string, { start, end }: TextRange): { context: string; start: number } {
  const sentence = findSentence(text, start);
  const [before, word, after] = [
    text.slice(Math.min(sentence.start, start), start),
    text.slice(start, end),
    text.slice(end, Math.max(sentence.end, end)),
  ].map((part) => part.replace(/\s+/g, " "));
  const context = `${before}${word}${after}`.trim();
  if (split(context).length <= MOST_WORDS) return { context, start: before!.trimStart().length };
  const { firstExamLimit, lastExamLimit } = limitContextWords(split(before!), split(after!), MOST_WORDS);
  const lead = firstExamLimit.map((other) => `${other} `).join("");
  return { context: [...firstExamLimit, word, ...lastExamLimit].join(" "), start: lead.length };
}

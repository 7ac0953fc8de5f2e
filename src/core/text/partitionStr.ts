import { findWordPosition } from "./findWordPosition";
import { limitContextWords } from "./limitContextWords";
import { type SentencePartition, splitTextInSentencePartition } from "./splitTextInSentencePartition";

/** Splits one of the sentences that hold the word, picked at random, around it; without any, the word alone. */
export function partitionStr(
  word: string,
  sentences: readonly string[],
  keepWhole = false,
): SentencePartition {
  if (!word) return { word: "", firstExam: "", lastExam: "" };
  const holding = sentences.filter((sentence) => findWordPosition(sentence, word) >= 0);
  const sentence = holding[Math.floor(Math.random() * holding.length)] ?? word;
  const split = splitTextInSentencePartition(sentence, word, false, keepWhole);
  const rest = limitContextWords(split.firstExam.split(" "), split.lastExam.split(" "), 0);
  return { ...split, firstExam: rest.firstExamRest, lastExam: rest.lastExamRest };
}

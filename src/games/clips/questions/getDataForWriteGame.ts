import { compareText } from "@/core/text/compareText";
import { findWordPosition } from "@/core/text/findWordPosition";
import { removeSpecialCharactersV4 } from "@/core/text/removeSpecialCharacters";
import { shuffle } from "@/core/utils/shuffle";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { ClipWord } from "./ClipWord";
import { type ContextWindow, partitionStrQuiz } from "./partitionStrQuiz";
import { pickQuestionWords, wordQuota } from "./pickQuestionWords";

export interface WriteGameItem {
  /** What the learner writes. */
  word: string;
  transcript: string;
  /** Where the answer sits in the line: the length of the text before it. */
  seq: number;
  /** The words that the line hides. */
  sentence: string;
  /** The line's `seq`. */
  index: number;
  partitionContext: Partial<ContextWindow>;
  cueStart: number;
  cueEnd: number;
  /** Of items made from a word of the learner's. */
  subtitle?: string;
}

const minSubtitleWords = 3;
const clipDefinitionPrefix = "clip";

const splitWords = (text: string): string[] => text.split(/\s+/).filter((word) => word);

function createItem(word: string, transcript: string, { seq, cueStart, cueEnd }: DialogLine): WriteGameItem {
  const { length } = splitWords(transcript);
  const partitionContext = partitionStrQuiz(word, [transcript], "", length <= 5 ? length - 2 : 4);
  const sentence = partitionContext.word || word;
  const times = { index: seq, cueStart, cueEnd };
  const common = { transcript, sentence, partitionContext, ...times };
  return splitWords(word).length < wordQuota
    ? { word: sentence, seq: partitionContext.firstExam?.length ?? 0, ...common }
    : { word, seq: findWordPosition(transcript, word), ...common };
}

/**
 * Makes the questions of the writing game from the lines of a clip: from the learner's words as far as they reach,
 * then from lines drawn at random. There may be fewer than asked for. They come in the order of the lines.
 */
export function getDataForWriteGame(
  words: readonly ClipWord[],
  lines: readonly DialogLine[],
  clipId: string,
  count = 3,
): WriteGameItem[] {
  const usable = lines.filter(({ transcript }) => removeSpecialCharactersV4(transcript));
  const wanted = Math.min(count, usable.length);
  const items = new Map<number, WriteGameItem>();

  const chosen = pickQuestionWords(
    words.filter(({ isNotAdd }) => !isNotAdd),
    words.filter(({ isNotAdd }) => isNotAdd),
    true,
  );
  for (const { word, subtitle, definitions } of chosen) {
    const marker = `${clipDefinitionPrefix}:${clipId}`;
    const context = subtitle || definitions.find(({ content }) => compareText(content, marker))?.context;
    const sentence = removeSpecialCharactersV4(context ?? "");
    const line = usable.find(({ transcript }) =>
      compareText(removeSpecialCharactersV4(transcript), sentence),
    );
    if (splitWords(sentence).length < minSubtitleWords || !line || items.has(line.seq)) continue;
    items.set(line.seq, {
      ...createItem(removeSpecialCharactersV4(word), sentence, line),
      subtitle: sentence,
    });
  }

  const unused = usable.filter(({ seq }) => !items.has(seq));
  for (const line of shuffle(unused).slice(0, Math.max(wanted - items.size, 0))) {
    const transcript = removeSpecialCharactersV4(line.transcript);
    const lineWords = splitWords(transcript);
    if (lineWords.length < minSubtitleWords || items.has(line.seq)) continue;
    const [word = ""] = shuffle(lineWords.map(removeSpecialCharactersV4).filter((text) => text));
    items.set(line.seq, createItem(word, transcript, line));
  }
  return [...items.values()].sort((first, second) => first.index - second.index);
}

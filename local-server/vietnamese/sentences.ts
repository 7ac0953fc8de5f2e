import { dialogues } from "../video/dialogues";
import { courseSentences } from "./courseSentences";
import { everydaySentences } from "./everydaySentences";
import { sampleSentences } from "./sampleSentences";

interface TranslatedSentence {
  en: string;
  vi: string;
  zh?: string;
}

/** Whole texts with their translations. To have more texts translated, name their table here. */
export const sentences: readonly TranslatedSentence[] = [
  ...[...sampleSentences, ...courseSentences].map(([en, vi]) => ({ en, vi })),
  ...Object.values(dialogues).flat(),
  ...everydaySentences.map(([en, vi, zh]) => ({ en, vi, zh })),
];

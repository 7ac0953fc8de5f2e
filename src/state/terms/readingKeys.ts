import type { VocabularyExtraFieldKey } from "@/database/extra-fields/VocabularyExtraFieldDetails";

/** Where a term keeps how its characters are read. */
export const readingKeys: readonly VocabularyExtraFieldKey[] = [
  "pinyin",
  "zhuyin",
  "hiragana",
  "reading",
  "romaji",
  "romanization",
];

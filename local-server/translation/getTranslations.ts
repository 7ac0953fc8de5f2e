import type { FullTranslation } from "@/state/dictionary/FullTranslation";
import { findChineseFor } from "../dictionary/chinese";
import { findWord } from "../dictionary/findWord";
import { meaningsByWord, wordsByMeaning } from "../vietnamese/vietnamese";

type Translations = NonNullable<FullTranslation["translations"]>;

/** The translations of one word by what it is, each with the words that it translates back to. */
export function getTranslations(text: string, to: string): Translations {
  const word = text.trim().toLowerCase();
  if (to.startsWith("vi")) {
    return (meaningsByWord().get(word) ?? []).map(({ kind, texts }) => ({
      type: kind,
      translations: texts.map((meaning) => [meaning, wordsByMeaning().get(meaning.toLowerCase()) ?? []]),
    }));
  }
  if (to.startsWith("zh")) {
    const chinese = findChineseFor(word).slice(0, 6);
    if (chinese.length === 0) return [];
    const type = findWord(word)?.meanings[0]?.kind ?? "";
    return [
      { type, translations: chinese.map(({ simplified, meanings }) => [simplified, meanings.slice(0, 3)]) },
    ];
  }
  return (wordsByMeaning().get(word) ?? []).map((english) => {
    const [meaning] = meaningsByWord().get(english) ?? [];
    return { type: meaning?.kind ?? "", translations: [[english, meaning?.texts ?? []]] };
  });
}

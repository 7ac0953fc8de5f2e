import { getPossibleBases } from "@/dictionary/getPossibleBases";
import type { FullTranslation } from "@/state/dictionary/FullTranslation";
import { findChineseFor } from "../dictionary/chinese";
import { findWords, keepFitting, type Word } from "../dictionary/findWord";
import { meaningsByWord, wordsByMeaning } from "../vietnamese/vietnamese";

type Translations = NonNullable<FullTranslation["translations"]>;

const longestPhrase = 60;
const mostChineseWords = 6;
const mostBackTranslations = 4;

/** The translations of one word by what it is, each with the words that it translates back to. */
export function getTranslations(text: string, to: string): Translations {
  const asked = text.trim().toLowerCase();
  const translate = to.startsWith("vi") ? toVietnamese : to.startsWith("zh") ? toChinese : undefined;
  if (!translate) return toEnglish(asked);
  const words = findWords(asked);
  if (words.length > 0) return words.flatMap(translate);
  // Some phrases stand only among the translations.
  const phrases = asked.length > longestPhrase ? [] : [asked, ...getPossibleBases(asked)];
  const found = phrases.map((text) => translate({ text, meanings: [], formKinds: [] }));
  return found.find((groups) => groups.length > 0) ?? [];
}

function toVietnamese({ text: headWord, formKinds }: Word): Translations {
  return keepFitting(meaningsByWord().get(headWord.toLowerCase()) ?? [], formKinds).map(
    ({ kind, texts }) => ({
      type: kind,
      headWord,
      translations: texts.map((text) => [
        text,
        (wordsByMeaning().get(text.toLowerCase()) ?? []).slice(0, mostBackTranslations),
      ]),
    }),
  );
}

function toChinese({ text: headWord, meanings: [meaning] }: Word): Translations {
  const translations = findChineseFor(headWord, meaning?.kind)
    .slice(0, mostChineseWords)
    .map(({ simplified, meanings }): [string, string[]] => [simplified, meanings.slice(0, 3)]);
  return translations.length > 0 ? [{ type: meaning?.kind ?? "", headWord, translations }] : [];
}

function toEnglish(vietnamese: string): Translations {
  const found = (wordsByMeaning().get(vietnamese) ?? []).flatMap((english) =>
    (meaningsByWord().get(english) ?? [])
      .filter(({ texts }) => texts.some((text) => text.toLowerCase() === vietnamese))
      .map((meaning) => ({ english, ...meaning })),
  );
  return [...Map.groupBy(found, ({ kind }) => kind)].map(([type, group]) => ({
    type,
    translations: group.map(({ english, texts }) => [english, texts]),
  }));
}

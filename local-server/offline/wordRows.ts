import LZUTF8 from "lzutf8";
import { findWord, groupByKind } from "../dictionary/findWord";
import { getPlural, getVerbForms } from "../dictionary/inflection";
import { getPronunciations } from "../dictionary/pronunciation";
import { getTranslations } from "../translation/getTranslations";
import { meaningsByWord } from "../vietnamese/vietnamese";
import { getHeadWords } from "./documentRows";

export const wordTable: readonly [string, string[]] = [
  "word",
  [
    "_id",
    "word_ing",
    "word_pl",
    "word_done",
    "word_past",
    "word_third",
    "pron_us",
    "definitions",
    "translations",
  ],
];

export function* vietnameseWordRows(): Generator<string[]> {
  for (const word of meaningsByWord().keys()) yield toRow(word, getTranslations(word, "vi"));
}

export function* chineseWordRows(): Generator<string[]> {
  for (const word of getHeadWords(3000)) {
    const translations = getTranslations(word, "zh");
    if (translations.length > 0) yield toRow(word, translations);
  }
}

function toRow(word: string, translations: ReturnType<typeof getTranslations>): string[] {
  const groups = groupByKind(findWord(word)?.meanings ?? []);
  const kinds = new Set([...translations.map(({ type }) => type), ...groups.map(({ kind }) => kind)]);
  const verb = kinds.has("verb") || kinds.has("phrasal verb") ? getVerbForms(word) : undefined;
  const definitions = groups.map(({ kind, meanings }) => ({
    type: kind,
    definitions: meanings.map(({ definition, examples }) => ({ definition, example: examples[0] ?? "" })),
  }));
  const compressed = LZUTF8.compress(
    JSON.stringify(translations.map(({ type, translations: trans }) => ({ type, trans }))),
    { outputEncoding: "StorageBinaryString" },
  );
  return [
    word,
    verb?.presentParticiple ?? "",
    kinds.has("noun") ? getPlural(word) : "",
    verb?.pastParticiple ?? "",
    verb?.past ?? "",
    verb?.thirdPerson ?? "",
    getPronunciations(word)[0] ?? "",
    JSON.stringify(definitions),
    compressed,
  ];
}

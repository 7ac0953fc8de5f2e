import { getOtherSpellings } from "@/dictionary/getOtherSpellings";
import type { FullTranslation } from "@/dictionary/translation/FullTranslation";
import { findChineseFor } from "../dictionary/chinese";
import { findWords, keepFitting, keepsMeaning, type Word } from "../dictionary/findWord";
import { type Glossary, getGlossary, toBareForm } from "../dictionary/glossary";
import { findDefinition } from "./findDefinition";

type Translations = NonNullable<FullTranslation["translations"]>;

const mostChineseWords = 3;
const mostBackTranslations = 4;

/** The translations of an English word or phrase by what it is, each with the words that it translates back to. */
export function getTranslations(text: string, to: string): Translations {
  const glossary = getGlossary(to);
  if (!glossary) return [];
  const words = findWords(text);
  const known = words.flatMap((word) => readGroups(word, glossary));
  return known.length > 0 || !to.startsWith("zh") ? known : words.slice(0, 1).flatMap(findGroups);
}

function readGroups(word: Word, { translations, findEnglish }: Glossary): Translations {
  const { text: headWord, formKinds, form } = word;
  // The other glossary may spell it "co-operate".
  const spelling = [headWord, ...getOtherSpellings(headWord)].find((other) => translations.has(other));
  return keepFitting(translations.get(spelling ?? "") ?? [], formKinds).map(({ kind, texts }) => {
    const fitting = texts.filter((text) => keepsMeaning(form, text));
    return {
      type: kind,
      headWord,
      definition: findDefinition(word, kind, findEnglish(fitting[0] ?? "")),
      translations: fitting.map((text) => [text, findEnglish(text).slice(0, mostBackTranslations)]),
    };
  });
}

/** What the large Chinese dictionary says of words that the glossary lacks. */
function findGroups({ text: headWord, meanings }: Word): Translations {
  const kinds = new Set(meanings.map(({ kind }) => kind));
  const [usual = ""] = [...kinds].filter((kind) => kind !== "verb");
  // A place or a people has one usual name, and the others may be rude.
  const most = headWord === headWord.toLowerCase() ? mostChineseWords : 1;
  const found = findChineseFor(headWord).slice(0, most);
  const groups = Map.groupBy(found, ({ kind }) => (kinds.has(kind) ? kind : usual));
  return [...groups].map(([type, words]) => ({
    type,
    headWord,
    translations: words.map(({ simplified, meanings }) => [simplified, meanings.slice(0, 3)]),
  }));
}

/** The English words for one of another language, by what they are. */
export function getEnglish(text: string, from: string): Translations {
  const glossary = getGlossary(from);
  const asked = text.trim().toLowerCase();
  const found = (glossary?.findEnglish(asked) ?? []).flatMap((english) =>
    (glossary?.translations.get(english) ?? [])
      .filter(({ kind, texts }) =>
        texts.some((text) => text.toLowerCase() === asked || toBareForm(text, kind) === asked),
      )
      .map((translation) => ({ english, ...translation })),
  );
  return [...Map.groupBy(found, ({ kind }) => kind)].map(([type, group]) => ({
    type,
    translations: group.map(({ english, texts }) => [english, texts]),
  }));
}

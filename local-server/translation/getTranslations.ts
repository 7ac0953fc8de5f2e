/*
 * Builds the translations of a single word or phrase, grouped by meaning or word class. From
 * English, getTranslations reads the learner's dictionary through readWord and turns to findGroups
 * for Chinese if that yields nothing. Towards English, getEnglish starts from findEnglish and
 * keeps the meanings that really list the word asked for.
 */
import type { FullTranslation } from "@/dictionary/translation/FullTranslation";
import { findChineseFor } from "../dictionary/chinese";
import { findEnglish } from "../dictionary/findEnglish";
import { findWords, type Word } from "../dictionary/findWord";
import { firstNames } from "../dictionary/firstNames";
import { type Language, readMeanings, toBareForm } from "../dictionary/learnersDictionary";
import { getPronunciations } from "../dictionary/pronunciation";
import { findLanguage } from "./sentenceTable";

type Translations = NonNullable<FullTranslation["translations"]>;

/**
 * Limits the Chinese words over all word classes together, as the list is cut before it is
 * grouped.
 */
const mostChineseWords = 3;
const mostBackTranslations = 4;

/** The translations of an English word or phrase meaning by meaning, each with the words that it translates back to. */
export function getTranslations(text: string, to: string): Translations {
  // An unknown language and English itself both give an empty list.
  const language = findLanguage(to);
  if (!language || language === "en") return [];
  const words = findWords(text);
  const known = words.flatMap((word) => readWord(word, language));
  // Only Chinese has a second source, and only the first of the found words is looked up there.
  return known.length > 0 || language === "vi" ? known : words.slice(0, 1).flatMap(findGroups);
}

const readWord = ({ text: headWord, meanings }: Word, language: Language): Translations =>
  meanings.flatMap(({ kind: type, definition, examples: [example], entry }) => {
    // The word class picks the pronunciation, so a noun and a verb of the same spelling can
    // differ.
    if (entry)
      return {
        type,
        headWord,
        pronunciation: getPronunciations(headWord, type)[0],
        definition,
        example,
        exampleTranslation: entry.exampleTranslation[language],
        signs: entry.signs,
        translations: entry.translations[language].map((text) => [
          text,
          findEnglish(text, language).slice(0, mostBackTranslations),
        ]),
      };
    // A meaning without an entry counts only as a first name: "Sam" gives "Sam (tên người)" in
    // Vietnamese. If it is no known name, the empty list makes the meaning vanish from the result.
    const chinese = firstNames.get(headWord);
    if (!chinese) return [];
    const explained = language === "vi" ? `${headWord} (tên người)` : `${chinese} (人名)`;
    return { type, headWord, definition, example, translations: [[explained, [headWord]]] };
  });

/** What the large Chinese dictionary says of words that the learner's one lacks. */
function findGroups({ text: headWord, meanings }: Word): Translations {
  const kinds = new Set(meanings.map(({ kind }) => kind));
  // Takes in Chinese words of a class that the English word lacks. With noun and verb known, a
  // Chinese adjective is listed under noun.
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
  const language = findLanguage(from);
  if (!language || language === "en") return [];
  const asked = text.trim().toLowerCase();
  // findEnglish only proposes words. Of their meanings, those stay whose translations contain the
  // text asked for, as written or in its bare form.
  const found = findEnglish(asked, language).flatMap((english) =>
    readMeanings(english)
      .filter(({ kind, translations }) =>
        translations[language].some(
          (text) => text.toLowerCase() === asked || toBareForm(text, kind) === asked,
        ),
      )
      .map(({ kind, translations }) => ({ english, kind, texts: translations[language] })),
  );
  // Classes appear in the order in which they were first found, and each pair has the English word
  // before its translations.
  return [...Map.groupBy(found, ({ kind }) => kind)].map(([type, group]) => ({
    type,
    translations: group.map(({ english, texts }) => [english, texts]),
  }));
}

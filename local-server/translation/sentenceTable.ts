import { SentenceTable } from "@/dictionary/translation/SentenceTable";
import { answerTexts } from "../ai/answerTexts";
import { promptTexts } from "../ai/promptChats";
import { getCourseTexts } from "../courses/courseTexts";
import { instructions } from "../courses/createQuestions";
import { lazy } from "../dictionary/lazy";
import { learnersDictionary } from "../dictionary/learnersDictionary";
import { getArticleTexts } from "../news/articleTexts";
import { getDialogueTexts } from "../video/dialogueTexts";
import { readTexts, type TranslatedText } from "./readTexts";

type Language = keyof TranslatedText;
const languages: readonly Language[] = ["en", "vi", "zh"];

/** The language of "zh-CN", where our own tables have it. */
export const findLanguage = (code: string): Language | undefined =>
  languages.find((language) => language === code.toLowerCase().split("-")[0]);

const getMeanings = () => [...learnersDictionary().values()].flat();

/** "Hello" and "good luck" can stand alone between other sentences. */
const getExclamations = () =>
  getMeanings()
    .filter(({ kind }) => kind === "exclamation")
    .map(({ word, example, translations: { vi, zh } }) => {
      const [sign, chineseSign] = example.toLowerCase().includes(`${word.toLowerCase()}?`) ? "?？" : ".。";
      return { en: toSentence(word) + sign, vi: toSentence(vi[0]) + sign, zh: `${zh[0]}${chineseSign}` };
    });
const toSentence = (words = "") => words.charAt(0).toUpperCase() + words.slice(1);

/** Who has texts in three languages. The first one that knows a text has the say. */
const sources: readonly (() => readonly TranslatedText[])[] = [
  () => readTexts("local-server/translation/phrasebook.txt"),
  getCourseTexts,
  () => Object.values(instructions).map(([en, vi, zh]) => ({ en, vi, zh })),
  getArticleTexts,
  getDialogueTexts,
  () => readTexts("local-server/translation/older.txt"),
  () => [...Object.values(answerTexts), ...promptTexts],
  getExclamations,
  () => getMeanings().map(({ example: en, exampleTranslation }) => ({ en, ...exampleTranslation })),
];

/** All texts whose translation is known. */
export const getTexts = (): readonly TranslatedText[] => sources.flatMap((readSource) => readSource());

function createTable(from: Language, to: Language): SentenceTable {
  const table = new SentenceTable();
  for (const text of getTexts()) table.add(text[from], text[to]);
  return table;
}

const tables = new Map(
  languages.flatMap((from) =>
    languages.map((to) => [`${from}-${to}`, lazy(() => createTable(from, to))] as const),
  ),
);

/** Texts of which every sentence is known; nothing for others. */
export const translateSentences = (text: string, from: Language, to: Language): string | undefined =>
  from === to ? undefined : tables.get(`${from}-${to}`)?.().translate(text);

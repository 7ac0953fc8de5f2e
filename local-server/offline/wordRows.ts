/*
 * Makes the rows of the offline dictionaries into Vietnamese and Chinese. Each head word gets a
 * row with its forms, and after these come the forms that would otherwise lead to another word.
 * The second step needs the complete set of head words and forms from the first, so the two loops
 * cannot be joined.
 */
import LZUTF8 from "lzutf8";
import type { WordForms } from "@/dictionary/translation/FullTranslation";
import { findPhrases } from "../dictionary/findPhrases";
import { findWords, getForms } from "../dictionary/findWord";
import { getPronunciations } from "../dictionary/pronunciation";
import { getDefinitionGroups } from "../translation/getDefinitionGroups";
import { getTranslations } from "../translation/getTranslations";
import { getHeadWords, getUnclearForms } from "./headWords";

const wordForms = ["word_ing", "word_pl", "word_done", "word_past", "word_third"] as const;
/** What a word is found by, besides its head word. */
export const formColumns: readonly string[] = [...wordForms, "pron_us"];

export const wordTable: readonly [string, string[]] = [
  "word",
  ["_id", ...formColumns, "definitions", "translations", "phrases"],
];

/**
 * A count of 0 stops before the frequent words, so only those of the glossaries and their special
 * spellings are taken.
 */
export const vietnameseWordRows = () => wordRows(getHeadWords(0), "vi");

export const chineseWordRows = () => wordRows(getHeadWords(0), "zh");

function* wordRows(words: Iterable<string>, to: string): Generator<string[]> {
  const headWords = new Set<string>();
  // Of several rows with a form the app takes the first.
  const wordByForm = new Map<string, string>();
  for (const word of words) {
    // Only an entry that is spelled like the word itself brings forms along, not one that the word
    // is merely a form of.
    const own = findWords(word).find(({ text }) => text.toLowerCase() === word);
    const forms = own ? getForms(own) : undefined;
    const row = toRow(word, to, forms);
    if (!row) continue;
    headWords.add(word);
    // The first word keeps a form that several share, which repeats the choice of the app.
    for (const form of Object.values(forms ?? {})) if (!wordByForm.has(form)) wordByForm.set(form, word);
    yield row;
  }
  for (const form of getUnclearForms(headWords, (form) => wordByForm.get(form))) {
    // No forms are passed, so these rows are found by their spelling alone.
    const row = toRow(form, to);
    if (row) yield row;
  }
}

function toRow(spelling: string, to: string, forms: WordForms = {}): string[] | undefined {
  const words = findWords(spelling);
  const groups = getTranslations(spelling, to).map(({ translations: trans, ...group }) => ({
    ...group,
    trans,
  }));
  // A word without a translation gets no row.
  if (groups.length === 0) return undefined;
  // The values are inserted by position, so their order must be that of the columns in wordTable.
  // A missing form is an empty text.
  return [
    spelling,
    ...wordForms.map((name) => forms[name] ?? ""),
    getPronunciations(spelling, groups[0]?.type)[0] ?? "",
    JSON.stringify(getDefinitionGroups(words)),
    pack(JSON.stringify(groups)),
    JSON.stringify(findPhrases(words)),
  ];
}

/** Plain UTF-8 is valid LZUTF8: a row is too short to shrink, and a compressor takes milliseconds to set up. */
const pack = (text: string): string => LZUTF8.encodeStorageBinaryString(Buffer.from(text));

/*
 * Yields the rows of the offline English dictionary, one at a time, so that the caller can pause
 * between them. Head words come first, then the forms that the app would lead to the wrong word.
 */
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { getDocument } from "../dictionary/getDocument";
import { getWordFamily } from "../dictionary/wordFamily";
import { getHeadWords, getUnclearForms } from "./headWords";

export const documentTable: readonly [string, string[]] = ["document", ["_id", "body"]];

/** They cover nearly all that learners meet; the whole dictionary would take minutes to make. */
const headWordCount = 20_000;

export function* documentRows(words: Iterable<string> = getHeadWords(headWordCount)): Generator<string[]> {
  const headWords = new Set<string>();
  for (const word of words) {
    const row = toRow(word);
    // A word without a document stays out of the set, so no form is led to a row that does not
    // exist.
    if (!row) continue;
    headWords.add(word);
    yield row;
  }
  const guess = (form: string) => getPossibleBases(form).find((base) => headWords.has(base));
  for (const form of getUnclearForms(headWords, guess)) {
    const row = toRow(form);
    if (row) yield row;
  }
}

function toRow(spelling: string): string[] | undefined {
  const document = getDocument(spelling);
  return document && [spelling, JSON.stringify({ ...document, families: getWordFamily(document._id) })];
}

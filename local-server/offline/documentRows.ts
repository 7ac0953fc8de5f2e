import { findWord } from "../dictionary/findWord";
import { getFrequentWords } from "../dictionary/frequency";
import { getDocument } from "../dictionary/getDocument";
import { getWordFamily, type WordFamily } from "../dictionary/wordFamily";

export const documentTable: readonly [string, string[]] = ["document", ["_id", "body"]];

/** The most frequent words of English, which cover nearly all that learners meet. */
export function* getHeadWords(count: number): Generator<string> {
  const words = new Set<string>();
  for (const frequent of getFrequentWords()) {
    if (words.size >= count) return;
    const word = findWord(frequent)?.text;
    if (!word || words.has(word)) continue;
    words.add(word);
    yield word;
  }
}

export function* documentRows(): Generator<[string, string]> {
  const families = new Map<string, WordFamily>();
  for (const word of getHeadWords(6000)) {
    const document = getDocument(word);
    if (!document) continue;
    // Members share their family, which takes longer to find than all else.
    const family = families.get(word) ?? getWordFamily(word);
    if (family) for (const member of family.members) families.set(member, family);
    yield [word, JSON.stringify({ ...document, families: family })];
  }
}

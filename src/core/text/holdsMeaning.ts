import { normalizeText } from "./normalizeText";
import { splitSenses } from "./splitSenses";

const listSenses = (meaning: string): string[] =>
  splitSenses(meaning)
    .map((sense) => normalizeText(sense))
    .filter(Boolean);

/** Whether these meanings say all that another one says: "tin tưởng, tin cậy" holds "tin cậy". */
export function holdsMeaning(meanings: readonly string[], meaning: string): boolean {
  const known = new Set(meanings.flatMap(listSenses));
  const senses = listSenses(meaning);
  return senses.length > 0 && senses.every((sense) => known.has(sense));
}

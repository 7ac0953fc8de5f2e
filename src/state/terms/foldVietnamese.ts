const TONE = "[\\u0300\\u0301\\u0303\\u0309\\u0323]";
/** Only a syllable without a consonant at its end has two ways: "hoàn" is always written so. */
const END = "(?![\\p{L}\\p{M}])";
const START = "(?<![\\p{L}\\p{M}])";

/** Finds one way of writing in decomposed letters. Its second and third part change places in the other. */
const createPattern = (pattern: string) => new RegExp(pattern + END, "giu");
const toneOnLast = createPattern(`(o(?=[ae])|(?<!q)u(?=y))([aey])(${TONE})`);
const toneOnFirst = createPattern(`(o(?=${TONE}[ae])|(?<!q)u(?=${TONE}y))(${TONE})([aey])`);
const longI = createPattern(`(${START}[hklmst])y(${TONE}?)`);
const shortI = createPattern(`(${START}[hklmst])i(${TONE}?)`);

const change = (text: string, ...[pattern, replacement]: readonly [RegExp, string]): string =>
  text.normalize("NFD").replace(pattern, replacement).normalize("NFC");

/** Vietnamese in one spelling: "khoẻ" is also written "khỏe", and "bác sỹ" also "bác sĩ". */
export const foldVietnamese = (text: string): string =>
  change(change(text, toneOnLast, "$1$3$2"), longI, "$1i$2");

/** All spellings of a folded text, for a search that knows only letters. */
export function listVietnameseSpellings(folded: string): string[] {
  const both = [folded, change(folded, toneOnFirst, "$1$3$2")];
  return [...new Set([...both, ...both.map((text) => change(text, shortI, "$1y$2"))])];
}

import { irregularPlurals, irregularVerbs, otherForms } from "./irregularForms";

const basesByForm = new Map<string, string[]>();
for (const [base = "", ...forms] of [...irregularVerbs, ...irregularPlurals, ...otherForms]) {
  for (const form of forms) basesByForm.set(form, [...(basesByForm.get(form) ?? []), base]);
}

/** "Firemen", "housewives", "grandchildren". */
const compounds = irregularPlurals.filter(([base = ""]) => base.length > 2);

/** "Mother's", "parents'" and "who'll". */
const clitic = /'(s|re|ve|ll|d)?$/;

const endings: readonly (readonly [RegExp, ...string[]])[] = [
  [/ies$/, "y", "ie"],
  [/([sxz]|ch|sh|o)es$/, "$1e", "$1"],
  [/ses$/, "sis"],
  [/([^s])s$/, "$1"],
  [/ied$/, "y", "ie"],
  [/ed$/, "", "e"],
  [/ying$/, "y", "ie"],
  [/ing$/, "", "e"],
  [/ier$/, "y"],
  [/er$/, "", "e"],
  [/iest$/, "y"],
  [/est$/, "", "e"],
];

/** What the word may be a form of, likely ones first. The caller knows which of them are words. */
export function getPossibleBases(word: string): string[] {
  if (clitic.test(word)) {
    const bare = word.replace(clitic, "");
    return [bare, ...(clitic.test(bare) ? [] : getPossibleBases(bare))];
  }
  const bases = new Set(basesByForm.get(word));
  // Of a verb of several words the first one changes: "ran out of".
  const [first = "", ...rest] = word.split(" ");
  if (rest.length > 0) for (const base of getPossibleBases(first)) bases.add([base, ...rest].join(" "));
  for (const [ending, ...replacements] of endings) {
    if (!ending.test(word)) continue;
    for (const replacement of replacements) {
      const base = word.replace(ending, replacement);
      if (base.length < 2) continue;
      bases.add(base);
      // "stopped" is a form of "stop".
      if (!replacement && /([^aeiou])\1$/.test(base)) bases.add(base.slice(0, -1));
    }
  }
  for (const [base = "", plural = ""] of compounds)
    if (word.endsWith(plural)) bases.add(word.slice(0, -plural.length) + base);
  bases.delete(word);
  return [...bases];
}

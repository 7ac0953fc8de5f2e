import { irregularPlurals, irregularVerbs, otherForms } from "./irregularForms";
import { lazy } from "./lazy";
import { isLastSyllableStressed } from "./pronunciation";

const parse = (table: string) =>
  table
    .trim()
    .split(/,\s+/)
    .map((row) => row.split(" "));

const verbs = new Map(parse(irregularVerbs).map(([base = "", ...forms]) => [base, forms]));
const plurals = new Map(parse(irregularPlurals).map(([base = "", plural = ""]) => [base, plural]));

const basesByForm = lazy(() => {
  const bases = new Map<string, Set<string>>();
  for (const [base = "", ...forms] of [irregularVerbs, irregularPlurals, otherForms].flatMap(parse)) {
    for (const form of forms) bases.set(form, (bases.get(form) ?? new Set()).add(base));
  }
  return bases;
});

const endings: readonly (readonly [RegExp, ...string[]])[] = [
  // "Mother's" and "who'll".
  [/'(s|re|ve|ll|d)$/, ""],
  [/ies$/, "y", "ie"],
  [/(?<=[sxz]|ch|sh|o)es$/, "", "e"],
  [/(?<!s)s$/, ""],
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
  const bases = new Set(basesByForm().get(word));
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
      if (!replacement && /([^aeiouls])\1$/.test(base)) bases.add(base.slice(0, -1));
    }
  }
  bases.delete(word);
  return [...bases];
}

export function getPlural(noun: string): string {
  return plurals.get(noun) ?? addS(noun);
}

export interface VerbForms {
  thirdPerson: string;
  past: string;
  pastParticiple: string;
  presentParticiple: string;
}

/** Of a verb of several words the first one changes. */
export function getVerbForms(verb: string): VerbForms {
  const [first = "", ...rest] = verb.split(" ");
  const [past = addEnding(first, "ed"), pastParticiple = past] = verbs.get(first) ?? [];
  const thirdPerson = { be: "is", have: "has", do: "does", go: "goes" }[first] ?? addS(first);
  const presentParticiple = first === "be" ? "being" : addEnding(first, "ing");
  const complete = (form: string) => [form, ...rest].join(" ");
  return {
    thirdPerson: complete(thirdPerson),
    past: complete(past),
    pastParticiple: complete(pastParticiple),
    presentParticiple: complete(presentParticiple),
  };
}

function addS(word: string): string {
  if (/[^aeiou]y$/.test(word)) return `${word.slice(0, -1)}ies`;
  return /([sxz]|ch|sh)$/.test(word) ? `${word}es` : `${word}s`;
}

function addEnding(word: string, ending: "ed" | "ing"): string {
  if (ending === "ing" && /ie$/.test(word)) return `${word.slice(0, -2)}ying`;
  if (ending === "ed" && /[^aeiou]y$/.test(word)) return `${word.slice(0, -1)}ied`;
  if (/e$/.test(word)) {
    if (ending === "ed") return `${word}d`;
    return /[eoy]e$/.test(word) ? `${word}ing` : `${word.slice(0, -1)}ing`;
  }
  const isDoubled = /[^aeiou][aeiou][^aeiouwxy]$/.test(word) && isLastSyllableStressed(word);
  return word + (isDoubled ? word.slice(-1) : "") + ending;
}

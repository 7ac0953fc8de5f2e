import { functionWords } from "./functionWords";
import { getPossibleBases } from "./inflection";
import { lazy } from "./lazy";
import { findSenses } from "./wordNet";

export interface Meaning {
  id: string;
  /** "noun", "verb", "preposition" ... */
  kind: string;
  definition: string;
  examples: string[];
  /** Other words for it. */
  synonyms: string[];
}

export interface Word {
  /** The base form: "go" when "went" was looked up. */
  text: string;
  meanings: Meaning[];
}

const smallWords = lazy(() => {
  const rows = functionWords.trim().split("\n");
  return new Map(
    rows.map((row): [string, Meaning] => {
      const [word = "", kind = "", definition = "", example = ""] = row.split(" | ");
      return [
        word.toLowerCase(),
        { id: `word-${word}`, kind, definition, examples: [example], synonyms: [] },
      ];
    }),
  );
});

const meaningsPerKind = 6;

/** Nothing that a learner would use by mistake and regret. */
const unkind =
  /\b(offensive|unattractive|slur|disparag\w*|derogatory|vulgar|obscene|prostitute|contemptible|reprehensible)\b/i;

/** Looks an English word or phrase up as it stands, then as a form of another word. */
export function findWord(text: string): Word | undefined {
  const asked = text.normalize("NFC").trim().replace(/\s+/g, " ").replaceAll("’", "'").toLowerCase();
  if (!asked || asked.length > 100) return undefined;
  for (const word of [asked, ...getPossibleBases(asked)]) {
    const meanings = getMeanings(word);
    if (meanings.length > 0) return { text: word.replace(/^i(?=$|')/, "I"), meanings };
  }
  return undefined;
}

function getMeanings(word: string): Meaning[] {
  const small = smallWords().get(word);
  const counts = new Map<string, number>();
  const meanings = findSenses(word).flatMap((sense): Meaning[] => {
    const { id, partOfSpeech: kind, definition, examples, words } = sense;
    if (unkind.test(definition)) return [];
    const count = counts.get(kind) ?? 0;
    counts.set(kind, count + 1);
    // The nouns that look like small words are symbols and abbreviations: "he" for helium.
    if (count >= meaningsPerKind || (small && kind === "noun")) return [];
    const isOther = (other: string) => other.toLowerCase() !== word;
    return [
      { id, kind, definition, examples: examples.filter(shows(word)), synonyms: words.filter(isOther) },
    ];
  });
  return small ? [small, ...meanings] : meanings;
}

/** Examples are shared by all words with a meaning: "We travelled to Rome" says nothing about "go". */
const shows = (word: string) => (example: string) => {
  const text = example.toLowerCase();
  const [first = ""] = word.split(" ");
  const isForm = (other: string) => other === first || getPossibleBases(other).includes(first);
  return text.includes(word) || (text.match(/[a-z']+/g) ?? []).some(isForm);
};

/** In the order of their first meaning. */
export function groupByKind(meanings: Meaning[]): { kind: string; meanings: Meaning[] }[] {
  return [...Map.groupBy(meanings, ({ kind }) => kind)].map(([kind, group]) => ({ kind, meanings: group }));
}

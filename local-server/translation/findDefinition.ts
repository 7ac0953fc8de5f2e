import type { Word } from "../dictionary/findWord";
import { findSenses, follow } from "../dictionary/wordNet";

/** Wider and narrower terms, and similar ones. */
const nearLinks = ["@", "~", "&"];

/**
 * The English definition of the word that a translation means, or nothing where that is uncertain. `english` are the
 * words that the translation stands for: "cái bàn" is a desk too, and so no table of figures.
 */
export function findDefinition(
  { text, meanings }: Word,
  kind: string,
  english: string[],
): string | undefined {
  const possible = meanings.filter((meaning) => meaning.kind === kind);
  const [first, ...rest] = possible;
  if (!first || first.isUsual) return first?.definition;
  const isUsualKind = meanings[0]?.kind === kind;
  // The only adverb "free" of the dictionary has nothing to do with money.
  if (rest.length === 0 && (isUsualKind || kind === "noun" || kind === "verb")) return first.definition;
  const others = new Set(english.filter((other) => other !== text).map((other) => other.toLowerCase()));
  const senses = findSenses(text);
  const mostUses = Math.max(...possible.map(({ uses }) => uses));
  const fitting = possible.filter(({ id, uses }) => {
    // A rare meaning shares a word by chance: that "big" is "loud" explains no big house.
    if (4 * uses < mostUses) return false;
    const sense = senses.find((sense) => sense.id === id);
    if (!sense) return false;
    const near = nearLinks.flatMap((link) => follow(sense, link).flatMap(({ words }) => words));
    return [...sense.words, ...near].some((word) => others.has(word.toLowerCase()));
  });
  if (fitting.length > 0) return fitting.length === 1 ? fitting[0]?.definition : undefined;
  // Hardly anybody means another thing by the word.
  const nextUses = Math.max(...rest.map(({ uses }) => uses), 2);
  return isUsualKind && first.uses > 8 * nextUses ? first.definition : undefined;
}

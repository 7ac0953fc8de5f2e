import type { WordFamily } from "../documents/DictionaryDocument";

export interface FamilyNode {
  word: string;
  children: FamilyNode[];
}

/** Nothing for a family without members. A word that leads back to itself is drawn once. */
export function growFamilyTree({ _id, members, groups }: WordFamily): FamilyNode | null {
  if (members.length === 0) return null;
  const seen = new Set([_id]);
  const grow = (word: string): FamilyNode => {
    const derived = (Object.hasOwn(groups, word) ? (groups[word] ?? []) : []).filter(
      ({ word: next }) => !seen.has(next) && seen.add(next),
    );
    return { word, children: derived.map(({ word: next }) => grow(next)) };
  };
  return grow(_id);
}

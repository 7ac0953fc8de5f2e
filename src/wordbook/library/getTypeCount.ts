import type { DueAndNew, ObservableCategory } from "@/state/terms/ObservableCategory";
import { type PracticeSkill, type Skill, skills } from "./skills";

export interface PracticeCount extends DueAndNew {
  skill: PracticeSkill;
}

type Counted = Pick<ObservableCategory, Skill["counts"]>;

const SKILL_NAMES = Object.keys(skills) as PracticeSkill[];
const NOTHING: DueAndNew = { due: 0, new: 0 };

const sum = ({ due, new: added }: DueAndNew) => due + added;

/**
 * What waits in these word books for a game of the given skill. Without one, each word book gives its skill with the
 * most words, and the strongest skill of all gives its name.
 */
export function getTypeCount(books: readonly Counted[], skill?: PracticeSkill): PracticeCount {
  const totals = (skill ? [skill] : SKILL_NAMES).map((name) => ({ name, words: 0 }));
  const count = { due: 0, new: 0 };
  for (const book of books) {
    let most = NOTHING;
    for (const total of totals) {
      const found = book[skills[total.name].counts] ?? NOTHING;
      total.words += sum(found);
      if (sum(found) > sum(most)) most = found;
    }
    count.due += most.due;
    count.new += most.new;
  }
  const strongest = totals.reduce((best, other) => (other.words > best.words ? other : best));
  return { ...count, skill: strongest.name };
}

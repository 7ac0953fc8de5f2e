import type { ObservableMap } from "mobx";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { mergeList } from "@/core/utils/mergeList";
import type { DueAndNew, ObservableCategory } from "@/state/terms/ObservableCategory";
import { skillTable } from "@/state/terms/skillTable";

export interface PracticeLeft {
  /** The other skills for which the chosen word books have something to review. */
  typeSkillGame: TypeSkillGame[];
  /** The word books with something to review for the skill itself; undefined while none are known. */
  categories: ObservableMap<string, ObservableCategory> | undefined;
  /** The terms of all word books. */
  totalCountAdd: number;
  /** The terms of the chosen word books; 0 when none were chosen. */
  totalCountCurrent: number;
}

const { INPUT, WRITING, SPEAKING } = TypeSkillGame;

/** In the order in which they are offered. */
const otherSkills = {
  [INPUT]: [SPEAKING, WRITING],
  [WRITING]: [SPEAKING, INPUT],
  [SPEAKING]: [INPUT, WRITING],
} as const;

const countDueAndNew = (count: DueAndNew | null | undefined): number => (count ? count.due + count.new : 0);

/** What there is to practise when a skill has run out of terms. */
export function countPracticeLeft(
  categories: ReadonlyMap<string, ObservableCategory> | null,
  skill: TypeSkillGame,
  selectedNames?: readonly string[],
): PracticeLeft {
  const nothing = { typeSkillGame: [], categories: undefined, totalCountAdd: 0, totalCountCurrent: 0 };
  if (!categories) return nothing;
  const all = [...categories];
  const chosen = selectedNames && all.filter(([name]) => selectedNames.includes(name));
  const hasWork = (other: TypeSkillGame) => (entry: (typeof all)[number]) =>
    countDueAndNew(entry[1][skillTable[other].counts]) > 0;
  const countTerms = (entries: typeof all) =>
    entries.reduce((total, [, { totalCount }]) => total + (totalCount ?? 0), 0);
  const firstBook = (other: TypeSkillGame) => (chosen ?? all).findIndex(hasWork(other));
  return {
    typeSkillGame: otherSkills[skill]
      .filter((other) => firstBook(other) >= 0)
      .sort((first, second) => firstBook(first) - firstBook(second)),
    categories: mergeList(null, all.filter(hasWork(skill))),
    totalCountAdd: countTerms(all),
    totalCountCurrent: chosen ? countTerms(chosen) : 0,
  };
}

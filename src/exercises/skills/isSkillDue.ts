import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { ReviewedTerm } from "@/database/schedulers/SkillScheduler";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { skillTable } from "@/state/terms/skillTable";

/**
 * Whether an answer may change the term's level in the skill. One that was reviewed just now must keep its waiting
 * time, also where a play asks for it all the same.
 */
export function isSkillDue(
  skill: TypeSkillGame,
  term: ReviewedTerm,
  set: ObservableSet | null | undefined,
): boolean {
  const { Scheduler, maxLevel, lessonType } = skillTable[skill];
  return new Scheduler().getReviewTimeFromNow(getInitialIntervals(set)[lessonType], term, maxLevel) === "now";
}

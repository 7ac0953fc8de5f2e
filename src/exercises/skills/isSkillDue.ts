import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { ReviewedTerm } from "@/database/schedulers/SkillScheduler";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { lessonTypeTable } from "./lessonTypeTable";
import { skillTable } from "./skillTable";

/**
 * Whether an answer may change the term's level in the skill. One that was reviewed just now must keep its waiting
 * time, also where a play asks for it all the same.
 */
export function isSkillDue(
  skill: TypeSkillGame,
  term: ReviewedTerm,
  set: ObservableSet | null | undefined,
): boolean {
  const { Scheduler, maxLevel, requests } = lessonTypeTable[skillTable[skill].lessonType];
  return new Scheduler().getReviewTimeFromNow(getInitialIntervals(set)[requests], term, maxLevel) === "now";
}

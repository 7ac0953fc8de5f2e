import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { ReviewedTerm } from "@/database/schedulers/SkillScheduler";
import { lessonTypeTable } from "./lessonTypeTable";
import { skillTable } from "./skillTable";

/**
 * Whether an answer may change the term's level in the skill. One that was reviewed just now must keep its waiting
 * time, also where a play asks for it all the same.
 */
export function isSkillDue(skill: TypeSkillGame, term: ReviewedTerm, initialInterval: number): boolean {
  const { Scheduler, maxLevel } = lessonTypeTable[skillTable[skill].lessonType];
  return new Scheduler().getReviewTimeFromNow(initialInterval, term, maxLevel) === "now";
}

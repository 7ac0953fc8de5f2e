import { formatString } from "@/core/strings/formatString";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { countTerms } from "../../library/countTerms";
import { type PracticeSkill, skills } from "../../library/skills";
import { categoryBoxStrings } from "../categoryBoxStrings";

/** What a word book has to review with a skill; how many words it has where none is practised. */
export function describeReviews(category: ObservableCategory, skill: PracticeSkill | undefined): string {
  const counts = skill && category[skills[skill].counts];
  return counts
    ? formatString(categoryBoxStrings.dueAndNew, counts.due, counts.new)
    : countTerms(category.totalCount);
}

import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { boxStrings } from "../boxStrings";

/** The skill that is practised with the chosen word book. */
export type Skill = "input" | "writing" | "speaking";

const COUNTS = {
  input: "spacedRepetitionCounts",
  writing: "writingCounts",
  speaking: "speakingCounts",
} as const;

/** What a word book has to review with a skill; how many words it has where none is practised. */
export function countReviews(category: ObservableCategory, skill: Skill | undefined): string {
  const counts = skill && category[COUNTS[skill]];
  return counts
    ? formatString(boxStrings.dueAndNew, counts.due, counts.new)
    : `${category.totalCount} ${category.totalCount === 1 ? strings.word : strings.words}`;
}

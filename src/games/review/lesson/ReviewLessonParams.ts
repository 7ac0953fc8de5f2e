import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { GameTerm } from "../../framework/fetching/formatGameTerms";

/** What a start screen hands its lesson. */
export interface ReviewLessonParams {
  /** In the order in which they are asked; at least one. */
  vocabularyList: readonly GameTerm[];
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** Just for fun: no level moves. */
  isPlayNotPoint: boolean;
  /** Opens the next lesson. A priority takes the place of the learner's setting. */
  startLesson(priority?: ReviewPriority): void;
}

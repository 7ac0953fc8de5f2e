import type { LessonProgress } from "@/state/course/CourseProgressRecord";

type Passed = Pick<LessonProgress, "currentIndex" | "questionArray" | "processIndex" | "processTotal">;

/** How much of the lesson the learner has passed, from 0 to 100. */
export function getLessonPercent({
  currentIndex = 0,
  questionArray = [],
  processIndex = 0,
  processTotal,
}: Partial<Passed> = {}): number {
  // Older versions have not kept how many steps there are.
  const share = processTotal ? processIndex / processTotal : currentIndex / (questionArray.length || 1);
  return Math.min(Math.round(share * 100), 100);
}

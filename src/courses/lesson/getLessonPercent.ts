import type { LessonProgress } from "@/state/course/CourseProgressRecord";

/** How much of the lesson's questions the learner has passed, from 0 to 100. */
export function getLessonPercent({
  currentIndex = 0,
  questionArray = [],
}: Partial<Pick<LessonProgress, "currentIndex" | "questionArray">> = {}): number {
  return Math.min(Math.round((currentIndex / (questionArray.length || 1)) * 100), 100);
}

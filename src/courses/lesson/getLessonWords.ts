import type { CourseLesson } from "@/state/content/ObservableUnitCourse";
import type { CourseContext } from "../records/CourseContext";

const split = (ids = "") => ids.split(",").map((id) => id.trim());

function filterContexts(contexts: readonly CourseContext[], hideIds?: string): CourseContext[] {
  const hidden = split(hideIds);
  return contexts.filter(({ id }) => !hidden.includes(String(id)));
}

/**
 * The words that a lesson teaches, out of those of its course. A course without any leaves them to its lessons;
 * while it is not known, there are none.
 */
export function getLessonWords(
  { context, contexts = [], hideIds }: Pick<CourseLesson, "context" | "contexts" | "hideIds">,
  ofCourse: readonly CourseContext[] | undefined,
): readonly CourseContext[] {
  if (!ofCourse) return [];
  const wanted = split(context);
  const words =
    ofCourse.length === 0
      ? (contexts as readonly CourseContext[])
      : ofCourse.filter(({ id }) => wanted.includes(String(id)));
  return filterContexts(words, hideIds);
}

/*
 * Selects the certificate conditions that apply to a course and fills their numbers into the
 * texts.
 */
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";

type Conditions = Pick<
  ObservableNewCourse,
  "finishLesson" | "passEx" | "isUseCriteria" | "lessonPercent" | "levelPass"
>;

/** What the course asks for before it awards its certificate, numbered. */
export function getCertificateSteps(course: Conditions): string[] {
  const { finishLesson, passEx, isUseCriteria, lessonPercent = 0, levelPass = 0 } = course;
  const { howToGetCourseStep1, howToGetCourseStep2, howToGetCourseStep3 } = strings;
  // Numbering follows the selection, so there are no gaps: with `finishLesson` off and the other
  // two on, the second text gets 1 and the third gets 2.
  return [
    ...(finishLesson ? [howToGetCourseStep1] : []),
    ...(passEx ? [howToGetCourseStep2] : []),
    ...(isUseCriteria ? [howToGetCourseStep3] : []),
  ].map((step, index) => formatString(step, index + 1, lessonPercent, levelPass));
}

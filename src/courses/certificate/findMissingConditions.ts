import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { UnitProgress } from "@/state/course/CourseProgressRecord";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";

/** The open course, as its lesson list holds it. */
export interface CertifiedCourse {
  courseDetail?: ObservableNewCourse;
  units: readonly Pick<ObservableUnitCourse, "lessonOrder">[];
  /** By unit id. */
  courseProgress?: ReadonlyMap<string, Pick<UnitProgress, "lessonProgress">>;
  isPassFinalTest: boolean;
}

/** Those conditions of a certificate are true that the course sets and the learner has not met. */
export type MissingConditions = Record<"finishLesson" | "passEx" | "isUseCriteria", boolean>;

/** Rejects when the reviews cannot be counted: that is not the same as too few. */
export async function findMissingConditions(
  { _id, finishLesson, passEx, isUseCriteria, levelPass = 0, lessonPercent }: ObservableNewCourse,
  { units, courseProgress, isPassFinalTest }: CertifiedCourse,
  reviewDelegate: Pick<CourseReviewDelegate, "getLessonLevelByTotal">,
): Promise<MissingConditions> {
  const totalLessons = units.reduce((total, { lessonOrder }) => total + lessonOrder.length, 0);
  const finishedLessons = [...(courseProgress?.values() ?? [])]
    .flatMap(({ lessonProgress }) => Object.values(lessonProgress ?? {}))
    .filter(({ isFinish }) => isFinish).length;
  const isReviewed = async () => {
    const reviewed = await reviewDelegate.getLessonLevelByTotal(String(_id), levelPass);
    if (lessonPercent === undefined || totalLessons === 0) return false;
    return Math.round((reviewed / totalLessons) * 100) >= lessonPercent;
  };
  return {
    finishLesson: Boolean(finishLesson) && finishedLessons < totalLessons,
    passEx: Boolean(passEx) && !isPassFinalTest,
    isUseCriteria: Boolean(isUseCriteria) && !(await isReviewed()),
  };
}

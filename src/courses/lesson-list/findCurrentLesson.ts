import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { FinishedShortCut } from "@/state/course/CourseProgressRecord";
import type { ObservableCourseProgress } from "@/state/course/ObservableCourseProgress";
import type { StoredPosition } from "../progress/playingCourse";

export interface LessonPosition {
  unit: ObservableUnitCourse;
  lesson?: CourseLesson;
}

/** The units of a course as its groups order them. Those that no group names are left out. */
export function getOrderedUnits(
  { groups }: Pick<ObservableNewCourse, "groups">,
  units: readonly ObservableUnitCourse[],
): ObservableUnitCourse[] {
  const byId = new Map(units.map((unit) => [String(unit._id), unit]));
  return groups.flatMap(({ unitsOrder }) => unitsOrder ?? []).flatMap((id) => byId.get(String(id)) ?? []);
}

/** What the learner has done of the course, as the course store holds it. */
export interface LearnedCourse {
  /** By unit id. */
  courseProgress: ReadonlyMap<string, Pick<ObservableCourseProgress, "lessonProgress">>;
  finishedShortCut: readonly FinishedShortCut[];
}

/**
 * Finds the lesson to go on with: from the noted one on, the first that is not finished. Without a noted one, it looks
 * in the last unit begun, or behind the last chapter that was skipped by its test. What was left out before comes
 * last, and when all is finished, the place stays.
 */
export function findCurrentLesson(
  course: Pick<ObservableNewCourse, "groups">,
  units: readonly ObservableUnitCourse[],
  learned: LearnedCourse,
  stored?: StoredPosition,
): LessonPosition | undefined {
  const ordered = getOrderedUnits(course, units);
  const lessons = ordered.flatMap((unit) => unit.lessonList.map((lesson) => ({ unit, lesson })));
  const isOpen = ({ unit, lesson }: (typeof lessons)[number]) =>
    !learned.courseProgress.get(String(unit._id))?.lessonProgress?.[lesson.id]?.isFinish;
  const start = findNoted(lessons, stored) ?? findFurthest(course, lessons, learned);
  return (
    lessons.slice(start).find(isOpen) ??
    lessons.find(isOpen) ??
    lessons[start] ??
    lessons.at(-1) ??
    (ordered[0] && { unit: ordered[0] })
  );
}

/** Nothing when the course no longer holds the unit. */
function findNoted(lessons: readonly LessonPosition[], stored?: StoredPosition): number | undefined {
  if (!stored) return undefined;
  const isInUnit = ({ unit }: LessonPosition) => String(unit._id) === String(stored.unitId);
  const exact = lessons.findIndex(
    (place) => isInUnit(place) && String(place.lesson?.id) === String(stored.lessonId),
  );
  const index = exact < 0 ? lessons.findIndex(isInUnit) : exact;
  return index < 0 ? undefined : index;
}

/** A passed test gives every lesson that it skips an entry, so those say nothing of where the learner is. */
function findFurthest(
  { groups }: Pick<ObservableNewCourse, "groups">,
  lessons: readonly LessonPosition[],
  { courseProgress, finishedShortCut }: LearnedCourse,
): number {
  const skippedIds = new Set(
    finishedShortCut.flatMap(({ indexGroup }) => groups[indexGroup]?.unitsOrder ?? []).map(String),
  );
  const isSkipped = ({ unit }: LessonPosition) => skippedIds.has(String(unit._id));
  const lastBegun = lessons.findLast(
    (place) => !isSkipped(place) && courseProgress.has(String(place.unit._id)),
  );
  return Math.max(
    lessons.findIndex(({ unit }) => unit === lastBegun?.unit),
    lessons.findLastIndex(isSkipped) + 1,
  );
}

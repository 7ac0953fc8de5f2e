import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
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

type Progress = ReadonlyMap<string, Pick<ObservableCourseProgress, "lessonProgress">>;

/** Finds the lesson to go on with: the noted one, else the first that is new in the last unit begun. */
export function findCurrentLesson(
  course: Pick<ObservableNewCourse, "groups">,
  units: readonly ObservableUnitCourse[],
  progress: Progress,
  stored?: StoredPosition,
): LessonPosition | undefined {
  const ordered = getOrderedUnits(course, units);
  const storedUnit = stored && ordered.find(({ _id }) => String(_id) === String(stored.unitId));
  const unit = storedUnit ?? ordered.findLast(({ _id }) => progress.has(String(_id))) ?? ordered[0];
  if (!unit) return undefined;
  const begun = progress.get(String(unit._id))?.lessonProgress ?? {};
  const lessonId = storedUnit
    ? stored?.lessonId
    : (unit.lessonOrder.find((id) => !begun[id]) ?? unit.lessonOrder.at(-1));
  const lesson = unit.lessonList.find(({ id }) => String(id) === String(lessonId)) ?? unit.lessonList[0];
  return skipFinished(ordered, progress, { unit, lesson });
}

/** A lesson that is finished since leads on to the next that is not; at the end of the course it stays. */
function skipFinished(
  ordered: readonly ObservableUnitCourse[],
  progress: Progress,
  position: LessonPosition,
): LessonPosition {
  const lessons = ordered.flatMap((unit) => unit.lessonList.map((lesson) => ({ unit, lesson })));
  const start = lessons.findIndex(({ lesson }) => lesson === position.lesson);
  const isOpen = ({ unit, lesson }: (typeof lessons)[number]) =>
    !progress.get(String(unit._id))?.lessonProgress?.[lesson.id]?.isFinish;
  return (start < 0 ? undefined : lessons.slice(start).find(isOpen)) ?? position;
}

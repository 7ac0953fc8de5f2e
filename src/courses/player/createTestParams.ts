import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { CourseGameParams } from "./CourseGameParams";

type Test = Required<Pick<CourseGameParams, "indexGroup" | "isFinalExam" | "onBack">>;

/** What the player takes to play the test of a group, which is the final exam after the last one. */
export function createTestParams(
  { _id, groups }: Pick<ObservableNewCourse, "_id" | "groups">,
  units: readonly ObservableUnitCourse[],
  { indexGroup, isFinalExam, onBack }: Test,
): CourseGameParams {
  const group = groups[indexGroup] ?? { unitsOrder: [] };
  // Whoever skips a group goes on with the first lesson after it.
  const lastUnitId = groups[indexGroup + 1]?.unitsOrder?.[0] ?? "";
  return {
    courseId: String(_id),
    isShortCut: true,
    indexGroup,
    unitSet: new Map(units.map((unit) => [unit._id, unit])),
    unitsOrder: group.unitsOrder ?? [],
    onBack,
    lastUnitId,
    lastLessonId: units.find((unit) => unit._id === lastUnitId)?.lessonOrder[0] ?? "",
    group,
    isFinalExam,
  };
}

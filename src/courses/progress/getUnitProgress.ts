import { isRecord } from "@/core/utils/isRecord";
import type { CourseProgressRecord, UnitProgress } from "@/state/course/CourseProgressRecord";

/** The units of a progress record, which lie in it beside facts of the whole course. */
export const getUnitProgress = (record: CourseProgressRecord): [unitId: string, unit: UnitProgress][] =>
  Object.entries(record).flatMap(([unitId, value]) =>
    isRecord(value) && isRecord(value.lessonProgress) ? [[unitId, value as unknown as UnitProgress]] : [],
  );

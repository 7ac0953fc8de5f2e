import { mergeShortCuts } from "@/database/sync/mergeProgress";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { getOrAddUnit } from "./addLessonResult";

/** A test that was passed, with the units it lets the learner skip. */
export interface PassedShortCut {
  array: readonly {
    unitId: string | number;
    lessonOrder: readonly (string | number)[];
    isFinish: boolean;
    point: number;
  }[];
  indexGroup: number;
  isFinalExam: boolean;
  totalLesson: number;
}

/** Changes the record. Lessons that were begun stay as they are; the others count as begun. */
export function addShortCut(record: CourseProgressRecord, passed: PassedShortCut): void {
  const { indexGroup, isFinalExam, totalLesson } = passed;
  for (const { unitId, lessonOrder, isFinish, point } of passed.array) {
    const { lessonProgress } = getOrAddUnit(record, unitId);
    for (const lessonId of lessonOrder) {
      const lesson = { isFinish, point, isStart: true, questionArray: [], currentIndex: 0, percent: 0 };
      lessonProgress[lessonId] ??= lesson;
    }
  }
  Object.assign(record, {
    finishedShortCut: mergeShortCuts([...(record.finishedShortCut ?? []), { indexGroup, isFinalExam }]),
    lastestUpdate: new Date().toISOString(),
    totalLesson,
  });
}

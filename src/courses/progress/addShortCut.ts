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
  const finished = [...(record.finishedShortCut ?? [])];
  const position = finished.findIndex((shortCut) => shortCut.indexGroup === indexGroup);
  finished.splice(position < 0 ? finished.length : position, 1, { indexGroup, isFinalExam });
  Object.assign(record, {
    finishedShortCut: finished,
    lastestUpdate: new Date().toISOString(),
    totalLesson,
  });
}

import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { addLessonResult, type LessonResult } from "./addLessonResult";
import { addShortCut } from "./addShortCut";
import { mergeProgress } from "./mergeProgress";
import { reconcileProgress } from "./reconcileProgress";

const EARLIER = "2025-06-01T08:00:00.000Z";
const LATER = "2025-06-01T09:00:00.000Z";

const result = (fields: Partial<LessonResult>): LessonResult => ({
  unitId: 1,
  lessonId: 11,
  array: [{ id: "a" }],
  index: 5,
  processIndex: 4,
  point: 70,
  isFinish: true,
  percent: 70,
  totalLesson: 9,
  ...fields,
});
const getLesson = (record: CourseProgressRecord) =>
  (record as Record<string, { lessonProgress: object }>)["1"]?.lessonProgress;

test("a lesson keeps its furthest play and its best score, whatever is played afterwards", () => {
  const record: CourseProgressRecord = {};
  addLessonResult(record, result({}));
  addLessonResult(record, result({ point: 20, array: [{ id: "b" }], isFinish: false, percent: 0 }));
  const first = { isFinish: true, point: 70, currentIndex: 5, percent: 70, questionArray: [{ id: "b" }] };
  expect(getLesson(record)).toMatchObject({ 11: first });
  addLessonResult(record, result({ index: 8, processIndex: 7, point: 30, isFinish: false, percent: 0 }));
  const further = { isFinish: true, point: 30, currentIndex: 8, processIndex: 7, percent: 70 };
  expect(getLesson(record)).toMatchObject({ 11: further });
  expect(record.totalLesson).toBe(9);
});

test("a passed test adds the lessons it skips, leaves begun ones alone, and counts once for its group", () => {
  const record: CourseProgressRecord = {};
  addLessonResult(record, result({}));
  const unit = { unitId: 1, lessonOrder: [11, 12], isFinish: false, point: 0 };
  const pass = (indexGroup: number, isFinalExam: boolean) =>
    addShortCut(record, { array: [unit], indexGroup, isFinalExam, totalLesson: 9 });
  pass(0, false);
  pass(1, true);
  pass(0, false);
  expect(getLesson(record)).toMatchObject({
    11: { point: 70 },
    12: { isStart: true, currentIndex: 0, questionArray: [] },
  });
  expect(record.finishedShortCut).toEqual([
    { indexGroup: 0, isFinalExam: false },
    { indexGroup: 1, isFinalExam: true },
  ]);
});

test("joining two copies loses no lesson and no passed test", () => {
  const kept: CourseProgressRecord = { finishedShortCut: [{ indexGroup: 0, isFinalExam: false }] };
  addLessonResult(kept, result({ array: [{ id: 1 }, { id: 2 }, { id: 3 }] }));
  const winning: CourseProgressRecord = { finishedShortCut: [{ indexGroup: 2, isFinalExam: true }] };
  addLessonResult(winning, result({ array: [{ id: 4 }], point: 90 }));
  addLessonResult(winning, result({ lessonId: 12 }));
  const merged = mergeProgress(kept, winning);
  expect(getLesson(merged)).toMatchObject({
    11: { point: 90, questionArray: [{ id: 4 }, { id: 2 }, { id: 3 }] },
    12: { point: 70 },
  });
  expect(merged.finishedShortCut?.map(({ indexGroup }) => indexGroup)).toEqual([0, 2]);
});

const early = { lastestUpdate: EARLIER, courseTime: 1 };
const late = { lastestUpdate: LATER, totalLesson: 2 };
const both = { lastestUpdate: LATER, courseTime: 1, totalLesson: 2 };

test.each([
  ["the service's is later", early, late, { answer: late, store: both }],
  ["the device's is later", late, early, { answer: late, send: both }],
  ["the service has none", early, {}, { answer: early, send: early }],
  ["the device has none", undefined, late, { answer: late, store: late }],
  ["there is none", undefined, undefined, { answer: {} }],
])("of two copies the later goes on: %s", (_case, local, remote, expected) => {
  expect(reconcileProgress(local, remote)).toEqual(expected);
});

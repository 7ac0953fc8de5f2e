/*
 * Checks how lesson results and passed tests change a progress record in place, and how
 * mergeProgress joins two copies of one. The first three tests put a record through
 * addLessonResult and addShortCut and look mainly at the fields they name. The joining cases run
 * from a table and compare the whole result.
 */
import { mergeProgress } from "@/database/sync/mergeProgress";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { addLessonResult, type CourseLessonResult } from "./addLessonResult";
import { addShortCut } from "./addShortCut";

const EARLIER = "2025-06-01T08:00:00.000Z";
const LATER = "2025-06-01T09:00:00.000Z";

/**
 * By default a finished play of lesson 11 in unit 1 with index 5 and 70 percent; a test overrides
 * only what it is about.
 */
const result = (fields: Partial<CourseLessonResult>): CourseLessonResult => ({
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
  // The index is 5 again but the question id differs, so the stored play stays whole; isFinish and
  // percent cannot fall.
  addLessonResult(record, result({ point: 20, array: [{ id: "b" }], isFinish: false, percent: 0 }));
  const first = { isFinish: true, point: 70, currentIndex: 5, percent: 70, questionArray: [{ id: "a" }] };
  expect(getLesson(record)).toMatchObject({ 11: first });
  // Index 8 exceeds 5, so the fields of the play are replaced, even point 70 by the lower 30. The
  // percent is compared on its own and stays 70.
  addLessonResult(record, result({ index: 8, processIndex: 7, point: 30, isFinish: false, percent: 0 }));
  const further = { isFinish: true, point: 30, currentIndex: 8, processIndex: 7, percent: 70 };
  expect(getLesson(record)).toMatchObject({ 11: further });
  expect(record.totalLesson).toBe(9);
});

test("a passed test adds the lessons it skips, leaves begun ones alone, and counts once for its group", () => {
  const record: CourseProgressRecord = {};
  addLessonResult(record, result({}));
  // Lesson 11 has begun and keeps its 70 points; only 12 is created.
  const unit = { unitId: 1, lessonOrder: [11, 12], isFinish: false, point: 0 };
  const pass = (indexGroup: number, isFinalExam: boolean) =>
    addShortCut(record, { array: [unit], indexGroup, isFinalExam, totalLesson: 9 });
  pass(0, false);
  pass(1, true);
  pass(0, false);
  // The course has gained a group, so the former exam is an ordinary test now.
  pass(1, false);
  expect(getLesson(record)).toMatchObject({
    11: { point: 70 },
    12: { isStart: true, currentIndex: 0, questionArray: [] },
  });
  expect(record.finishedShortCut).toEqual([
    { indexGroup: 0, isFinalExam: false },
    { indexGroup: 1, isFinalExam: true },
  ]);
});

test("a stored lesson without a position or a score takes new ones", () => {
  const record = JSON.parse('{ "1": { "lessonProgress": { "11": { "isStart": true } } } }');
  // A missing currentIndex or percent counts as -1, so 5 and 70 both win, as even 0 would.
  addLessonResult(record, result({}));
  expect(getLesson(record)).toMatchObject({ 11: { currentIndex: 5, point: 70, percent: 70 } });
});

const lessons = (lessonProgress: object) => ({ 1: { lessonProgress } });
/**
 * Leaves the order of the groups open. It may use toShortCut before its declaration because it is
 * first called in the table below.
 */
const passed = (...groups: [indexGroup: number, isFinalExam: boolean][]) => ({
  finishedShortCut: expect.arrayContaining(groups.map(toShortCut)),
});
const toShortCut = ([indexGroup, isFinalExam]: [number, boolean]) => ({ indexGroup, isFinalExam });
const far = { currentIndex: 8, processIndex: 9, point: 80, questionArray: [{ id: 1 }, { id: 2 }] };
/**
 * Behind far in position but ahead in points, and with processTotal and openQuestion, which far
 * lacks: a join field by field would let them leak into the expected lesson.
 */
const near = {
  ...{ currentIndex: 2, processIndex: 2, processTotal: 3, point: 95, questionArray: [{ id: 3 }] },
  openQuestion: { id: "3", failures: 1, mistakes: 0 },
};

test.each<[string, object, object, object]>([
  [
    "a finished lesson stays finished, with its best score",
    lessons({ 11: { isFinish: true, percent: 90 } }),
    lessons({ 11: { isFinish: false, percent: 0 } }),
    lessons({ 11: { isFinish: true, percent: 90 } }),
  ],
  ["the furthest play stays whole", lessons({ 11: far }), lessons({ 11: near }), lessons({ 11: far })],
  [
    "of two equal plays the later list of questions stays whole",
    lessons({ 11: far }),
    lessons({ 11: { ...far, questionArray: [{ id: 4 }] } }),
    lessons({ 11: { ...far, questionArray: [{ id: 4 }] } }),
  ],
  [
    "lessons of only one copy stay",
    lessons({ 11: far }),
    lessons({ 12: near }),
    lessons({ 11: far, 12: near }),
  ],
  ["the longer study time stays", { courseTime: 90 }, { courseTime: 5 }, { courseTime: 90 }],
  [
    "passed tests add up, and a passed exam stays one",
    { finishedShortCut: [toShortCut([1, true])] },
    { finishedShortCut: [toShortCut([0, false]), toShortCut([1, false])] },
    passed([0, false], [1, true]),
  ],
])("joining two copies: %s", (_case, first, second, expected) => {
  const earlier = { ...first, lastestUpdate: EARLIER };
  const later = { ...second, lastestUpdate: LATER };
  // Both argument orders must give the same result, so neither side wins by its position. The
  // courseTime of 90 comes from the earlier copy, so the later date does not settle every field
  // either.
  expect(mergeProgress(earlier, later)).toEqual({ ...expected, lastestUpdate: LATER });
  expect(mergeProgress(later, earlier)).toEqual({ ...expected, lastestUpdate: LATER });
});

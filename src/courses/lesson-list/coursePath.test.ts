/*
 * Checks two functions on one small course: findCurrentLesson, which picks the lesson to go on
 * with, and layoutPath, which lays out the chapters with their stars and open units. Scores
 * written as plain numbers go through learn, which turns them into the progress map that both
 * functions read by unit id. Chapters skipped by a test are given apart from the scores, by their
 * index in the groups.
 */
import { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { UnitProgress } from "@/state/course/CourseProgressRecord";
import { findCurrentLesson } from "./findCurrentLesson";
import { layoutPath } from "./layoutPath";

/** Two chapters: units 1 and 2, then 3 and 4, each with two lessons: 10 and 11, 20 and 21 ... */
const course = {
  groups: [
    { title: "First", unitsOrder: [1, 2], isShortcut: true, questions: [] },
    { title: "Last", unitsOrder: [3, 4], isShortcut: true, questions: [] },
  ],
};
const units = [1, 2, 3, 4].map((_id) => {
  // Unit 3 gets lessons 30 and 31: learn relies on the first digit of a lesson id being its unit.
  const lessonOrder = [_id * 10, _id * 10 + 1];
  const lessonList = lessonOrder.map((id) => ({ id, name: `Lesson ${id}`, path: "" }));
  return new ObservableUnitCourse({ _id, title: `Unit ${_id}`, lessonOrder, lessonList, index: _id - 1 });
});

/** Lessons by id with their score; those below 50 were begun and not finished. */
function learn(scores: Record<number, number>) {
  const progress = new Map<string, UnitProgress>();
  for (const [lessonId, percent] of Object.entries(scores)) {
    const unitId = lessonId.slice(0, 1);
    // A second lesson of the same unit joins the entry of the first. A unit without scores gets no
    // entry, and so counts as not begun.
    const unit = progress.get(unitId) ?? { isFinish: false, point: 0, isStart: true, lessonProgress: {} };
    // A score of 0 still leaves an entry, but an unfinished one.
    const isFinish = percent >= 50;
    unit.lessonProgress[lessonId] = {
      isFinish,
      percent,
      isStart: true,
      point: 0,
      questionArray: [],
      currentIndex: 0,
    };
    progress.set(unitId, unit);
  }
  return progress;
}

const noted = (unit: number, lesson: number) => ({ unitId: String(unit), lessonId: String(lesson) });

// In the row with the skipped chapter, test 0 covers units 1 and 2, whose lessons take positions 0
// to 3. The search therefore starts at position 4, lesson 30, and the entries for 10 and 21 do not
// pull it back.
test.each([
  ["a new learner starts with the first lesson", {}, {}, 10],
  ["a lesson that was left half-way goes on", { 10: 90, 30: 20 }, {}, 30],
  ["the noted lesson comes first", { 30: 20 }, { stored: noted(2, 21) }, 21],
  ["a noted lesson that is finished since leads to the next unit", { 21: 90 }, { stored: noted(2, 21) }, 30],
  ["a noted unit that the course no longer holds is forgotten", { 20: 90 }, { stored: noted(9, 90) }, 21],
  ["a chapter that was skipped by its test is behind the learner", { 10: 0, 21: 0 }, { passed: 0 }, 30],
  [
    "after the last lesson, those that were left out follow",
    { 10: 0, 11: 90, 30: 90, 31: 90, 40: 90, 41: 90 },
    { passed: 0, stored: noted(4, 41) },
    10,
  ],
  [
    "when all is finished, the last lesson stays",
    { 10: 90, 11: 90, 20: 90, 21: 90, 30: 90, 31: 90, 40: 90, 41: 90 },
    { stored: noted(4, 41) },
    41,
  ],
] as const)("%s", (_, scores, place, expected) => {
  const { stored = undefined, passed = undefined } = { stored: undefined, passed: undefined, ...place };
  // Chapter 0 is a valid value, so undefined alone means that no test was passed.
  const skipped = passed === undefined ? [] : [{ indexGroup: passed, isFinalExam: false }];
  const learned = { courseProgress: learn(scores), finishedShortCut: skipped };
  expect(findCurrentLesson(course, units, learned, stored)?.lesson?.id).toBe(expected);
});

test("units open one after the other, or by the test that skips a chapter", () => {
  const getOpen = (...parameters: [scores: Record<number, number>, passed?: number]) => {
    const [scores, passed] = parameters;
    const shortCuts = passed === undefined ? [] : [{ indexGroup: passed, isFinalExam: false }];
    return layoutPath(course, units, { courseProgress: learn(scores), finishedShortCut: shortCuts })
      .flatMap(({ data }) => data)
      .flatMap(({ active, ele }) => (active ? ele._id : []));
  };
  expect(getOpen({})).toEqual([1]);
  // One finished lesson of two does not finish unit 1, so unit 2 stays closed.
  expect(getOpen({ 10: 90 })).toEqual([1]);
  expect(getOpen({ 10: 90, 11: 60 })).toEqual([1, 2]);
  // The test of chapter 0 opens unit 3, the first of the next chapter, but neither 2 nor 4.
  expect(getOpen({}, 0)).toEqual([1, 3]);
});

test("the path shows scores as stars, and which tests are passed", () => {
  const exam = { indexGroup: 1, isFinalExam: true };
  // Unit 1 has a mean of 95, above the 85 for three stars. Unit 2 has 55, below the 60 for two,
  // and keeps the one star of a finished unit. Progress counts finished lessons, not scores, so
  // both reach 100.
  const courseProgress = learn({ 10: 100, 11: 90, 20: 55, 21: 55 });
  const [first, last] = layoutPath(course, units, { courseProgress, finishedShortCut: [exam] }, 3);
  expect(first?.data.map(({ star, progress }) => [star, progress])).toEqual([
    [3, 100],
    [1, 100],
  ]);
  expect(first).toMatchObject({ isShortcutPassed: false, isFinalExample: false, isLast: false });
  expect(last).toMatchObject({
    isShortcutPassed: true,
    isFinalExample: true,
    isLast: true,
    activeGroup: true,
  });
  expect(last?.data.map(({ isCurrent }) => isCurrent)).toEqual([true, false]);
});

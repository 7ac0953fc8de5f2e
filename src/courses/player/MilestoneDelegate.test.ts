/*
 * Plays a learner through a one-unit course against a real course store, with a fake screen and
 * navigator. Two delegates are opened in turn over the same store, user and course, so the second
 * starts from the progress and the stored reminder choice that the first left behind. The steps
 * build on each other and their order matters.
 */
import type { CourseData } from "@/state/course/CourseData";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { MilestoneDelegate } from "./MilestoneDelegate";

/**
 * With a single group, the exam's indexGroup is 1 - 1 = 0. The empty lessonList does no harm, as
 * isOnlyExamLeft goes by lessonOrder.
 */
const data: CourseData = {
  course: { id: 7, title: "On the road", groups: [{ title: "One", unitsOrder: [1], isShortcut: true }] },
  units: [{ id: 1, title: "Unit", lessonOrder: [10, 11], lessonList: [] }],
};
const userStore = { existingCurrentUser: { userId: "u1" } } as unknown as ObservableUserStore;

test("the exam is offered once it is all that is left, until the learner has heard enough of it", async () => {
  const courseStore = new ObservableCourseStore();
  courseStore.open(data);
  const finish = (lessons: number[], passed: Partial<CourseProgressRecord> = {}) => {
    const lessonProgress = Object.fromEntries(lessons.map((id) => [id, { isFinish: true }]));
    courseStore.takeProgress(7, { 1: { lessonProgress }, ...passed } as unknown as CourseProgressRecord);
  };
  const push = jest.fn();
  const open = async () => {
    const rootStore = { courseStore, userStore };
    const navigatorDelegate = createFakeNavigator({ push });
    const screen = createFakeScreen({ passedProps: { courseId: 7 }, rootStore, navigatorDelegate });
    const delegate = new MilestoneDelegate(screen as never);
    await delegate.load();
    return delegate;
  };
  // Has to be opened before the lessons are finished: load notes whether only the exam was left,
  // and a true there would make the plain isReached() false below.
  const delegate = await open();
  finish([10]);
  expect(delegate.isReached()).toBe(false);
  finish([10, 11]);
  expect(delegate.isReached()).toBe(true);
  delegate.takeFinalChallenge();
  const exam = { courseId: "7", indexGroup: 0, isFinalExam: true, isShortCut: true, lastUnitId: "" };
  expect(push).toHaveBeenCalledWith("COURSE_GAME_SCREEN", expect.objectContaining(exam));

  // Turns the reminder off and stores "true", which the next delegate's load reads back under the
  // same key.
  delegate.toggleNotRemind();
  const later = await open();
  expect(later.isReached(true)).toBe(false);
  later.toggleNotRemind();
  // The lesson before has said so already; only a row of reviews ends with it again.
  expect([later.isReached(), later.isReached(true)]).toEqual([false, true]);
  finish([10, 11], { finishedShortCut: [{ indexGroup: 0, isFinalExam: true }] });
  expect(later.isReached(true)).toBe(false);
});

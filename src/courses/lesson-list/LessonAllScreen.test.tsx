/*
 * Renders the path of a small course and checks what it lets the learner do. A helper fills the
 * screen model from a real course store and takes only those delegate actions that a test needs.
 * One test presses a closed and an open unit, and the other follows the offer of the next course
 * as progress grows.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import type { CourseData } from "@/state/course/CourseData";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { shownMessage } from "@/ui-framework/messages/messages";
import { LessonAllScreen } from "./LessonAllScreen";
import type { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

// A plain string makes the icon an ordinary element, so no font has to be loaded.
jest.mock("@expo/vector-icons/Feather", () => "Feather");

/**
 * One chapter with two units of one lesson each. The lesson id is ten times the unit id, so unit 2
 * holds lesson 20.
 */
const data: CourseData = {
  course: { id: 1, title: "Everyday English", groups: [{ title: "Around town", unitsOrder: [1, 2] }] },
  units: [1, 2].map((id) => ({
    id,
    title: `Unit ${id}`,
    lessonOrder: [id * 10],
    lessonList: [{ id: id * 10, name: "Lesson", path: "" }],
  })),
};

/** The screen of an open course, with its first unit to go on with. */
async function renderPath(courseStore: ObservableCourseStore, actions: Partial<LessonAllScreenDelegate>) {
  const { courseDetail, units } = courseStore;
  const model = new ObservableLessonAllScreen();
  // Progress is marked as known, since the screen would otherwise show its loading state and no
  // units.
  Object.assign(model, { courseDetail, units, isProgressKnown: true });
  // The current unit is fixed to the first one, whatever progress the store holds.
  const delegate = { ...actions, getCurrent: () => ({ unit: units[0] }) };
  await render(
    <LessonAllScreen
      observableScreen={model}
      screenDelegate={delegate as unknown as LessonAllScreenDelegate}
      courseStore={courseStore}
      margin={16}
    />,
  );
}

test("a unit that is still closed says what opens it", async () => {
  const courseStore = new ObservableCourseStore();
  courseStore.open(data);
  const showLesson = jest.fn();
  await renderPath(courseStore, { showLesson });
  // Nothing is finished yet, so unit 2 is closed. The press must give the message and must not
  // reach showLesson.
  await fireEvent.press(screen.getByTestId("UNIT_2"));
  expect(shownMessage.get()).toMatchObject({ text: expect.stringContaining("finished the one before") });
  expect(showLesson).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId("UNIT_1"));
  expect(showLesson).toHaveBeenCalledWith(courseStore.units[0]);
});

test("the next course is offered once the final exam is passed, too", async () => {
  const [group] = data.course.groups!;
  const courseStore = new ObservableCourseStore();
  // Turning on the shortcut of the only chapter gives the course its final exam.
  courseStore.open({ ...data, course: { ...data.course, groups: [{ ...group!, isShortcut: true }] } });
  // Builds the progress of a unit whose single lesson is finished, so both units count as
  // complete.
  const finish = (id: number) => ({ lessonProgress: { [id * 10]: { isFinish: true } } });
  const progress = { 1: finish(1), 2: finish(2) } as unknown as CourseProgressRecord;
  courseStore.takeProgress(1, progress);
  await renderPath(courseStore, { findNextCourse() {} });
  // With the units done but the exam open, the button must be missing. The query returns null for
  // that, where the getter would throw.
  expect(screen.queryByTestId("NEXT_COURSE_BTN")).toBeNull();
  const finishedShortCut = [{ indexGroup: 0, isFinalExam: true }];
  // The same progress arrives again with the exam added. Only the store is touched, so the button
  // has to appear through observation, without a new render call.
  await act(() => runInAction(() => courseStore.takeProgress(1, { ...progress, finishedShortCut })));
  expect(screen.getByTestId("NEXT_COURSE_BTN")).toBeTruthy();
});

import { fireEvent, render, screen } from "@testing-library/react-native";
import type { CourseData } from "@/state/course/CourseData";
import { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { shownMessage } from "@/ui-framework/messages/messages";
import { LessonAllScreen } from "./LessonAllScreen";
import type { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

const data: CourseData = {
  course: { id: 1, title: "Everyday English", groups: [{ title: "Around town", unitsOrder: [1, 2] }] },
  units: [1, 2].map((id) => ({
    id,
    title: `Unit ${id}`,
    lessonOrder: [id * 10],
    lessonList: [{ id: id * 10, name: "Lesson", path: "" }],
  })),
};

test("a unit that is still closed says what opens it", async () => {
  const courseStore = new ObservableCourseStore();
  courseStore.open(data);
  const { courseDetail, units } = courseStore;
  const model = new ObservableLessonAllScreen();
  Object.assign(model, { courseDetail, units });
  const showLesson = jest.fn();
  const delegate = { showLesson, getCurrent: () => ({ unit: units[0] }) };
  await render(
    <LessonAllScreen
      observableScreen={model}
      screenDelegate={delegate as unknown as LessonAllScreenDelegate}
      courseStore={courseStore}
      margin={16}
    />,
  );
  await fireEvent.press(screen.getByTestId("UNIT_2"));
  expect(shownMessage.get()).toMatchObject({ text: expect.stringContaining("finished the one before") });
  expect(showLesson).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId("UNIT_1"));
  expect(showLesson).toHaveBeenCalledWith(units[0]);
});

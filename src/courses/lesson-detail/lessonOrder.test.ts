/*
 * Plays a unit of two lessons from the first to the step into the next unit and checks the order
 * in which screens open and close. Real delegates run against fake navigators that write their
 * calls into one list. The params of each push are kept, because they carry the callback that
 * leads from one lesson to the next.
 */
import { set } from "@/core/config/remoteSettings";
import { createTestCore } from "@/core/testing/createTestCore";
import { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import type { LessonParams } from "../lesson/LessonParams";
import { LessonPlayDelegate } from "../lesson/LessonPlayDelegate";
import { LessonDetailScreenDelegate, ObservableLessonDetailScreen } from "./LessonDetailScreenDelegate";

// Keeps goToLesson from requesting lesson content for its sounds, which this test does not need.
set("hiddenCacheAudio", true);

const lessonList = [1, 2].map((id) => ({ id, name: `Lesson ${id}`, path: `/lesson/${id}` }));
const unitCourse = new ObservableUnitCourse({
  _id: 7,
  title: "At the café",
  lessonOrder: [1, 2],
  lessonList,
  index: 0,
});

test("lessons follow each other without piling up, and lead on to the next unit", () => {
  const steps: string[] = [];
  const opened: LessonParams[] = [];
  // The label says which screen acts. Both navigators write to the same list, so the order between
  // the two screens is checked too.
  const createNavigator = (screen: string) =>
    createFakeNavigator({
      push: (name: string, params: LessonParams) => {
        steps.push(`${screen} opens ${name} ${params.name ?? ""}`.trim());
        opened.push(params);
      },
      dismissScreen: () => steps.push(`${screen} closes`),
    });
  const courseStore = new ObservableCourseStore();
  const params = {
    name: unitCourse.title,
    lessonList,
    courseId: 3,
    unitId: 7,
    courseName: "Everyday English",
    lessonProgress: {},
    unitCourse,
    // Stands in for opening the next unit and records the ids it receives.
    nextUnit: (courseId: string | number, unitId: string | number) =>
      steps.push(`after unit ${unitId} of ${courseId}`),
  };
  const { bus, eventBusFactory } = createTestCore({});
  const detail = new LessonDetailScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      observableScreen: new ObservableLessonDetailScreen(),
      passedProps: params,
      navigatorDelegate: createNavigator("detail"),
      rootStore: { courseStore },
      props: { eventBusFactory } as never,
    }),
  );
  /** What the player does at the end of the lesson that was opened last. */
  const finishLesson = () => {
    // The last push holds the lesson that is now open. The assertion holds because learnNow has
    // pushed one before the first call.
    const passedProps = opened.at(-1)!;
    const navigatorDelegate = createNavigator("start");
    const screen = createFakeScreen({ passedProps, navigatorDelegate, rootStore: { courseStore } });
    new LessonPlayDelegate(screen).goToNextLesson();
  };
  // Progress stays empty throughout, so both lessons count as open. learnNow takes lesson 1, the
  // first finish leads to 2, and the second finds nothing after it and leaves the unit. Lesson 1
  // does not come back, as the search looks only at later lessons.
  detail.learnNow();
  finishLesson();
  finishLesson();
  // Each lesson closes before the next opens, and the list of lessons closes before the next unit
  // is called for.
  expect(steps).toEqual([
    "detail opens LESSON_START_SCREEN Lesson 1",
    "start closes",
    "detail opens LESSON_START_SCREEN Lesson 2",
    "start closes",
    "detail closes",
    "after unit 7 of 3",
  ]);
});

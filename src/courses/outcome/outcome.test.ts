import { ActionType } from "@/core/actions/ActionType";
import { set } from "@/core/config/remoteSettings";
import { on } from "@/core/events/on";
import { postWebForm } from "@/core/request/postWebForm";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { CourseData } from "@/state/course/CourseData";
import { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import {
  CourseCertificateEditDelegate,
  ObservableCourseCertificateEditScreen,
} from "./certificate/CourseCertificateEditDelegate";
import { getCertificateSteps } from "./certificate/getCertificateSteps";
import {
  FeedbackCourseLightBoxScreenDelegate,
  ObservableFeedbackCourseLightBox,
} from "./feedback/FeedbackCourseLightBoxScreenDelegate";
import { FinishUnitScreenDelegate, ObservableFinishUnitScreen } from "./finish-unit/FinishUnitScreenDelegate";
import {
  NewCourseProgressScreenDelegate,
  ObservableNewCourseProgressScreen,
} from "./progress/NewCourseProgressScreenDelegate";
import {
  CourseSettingScreenDelegate,
  ObservableCourseSettingScreen,
} from "./settings/CourseSettingScreenDelegate";

// Jest lifts this above the imports, so the feedback delegate gets the mock as well and no form is
// really posted.
jest.mock("@/core/request/postWebForm", () => ({ postWebForm: jest.fn(async () => {}) }));

/**
 * Two groups, so that going from unit 1 to unit 2 crosses from one group to the next. A lesson's
 * id is ten times its unit's: unit 2 has lesson 20. Unit 3 lists no lessons, and a check that all
 * its lessons are finished therefore holds from the start.
 */
const data: CourseData = {
  course: {
    id: 5,
    title: "Everyday English",
    groups: [
      { title: "One", unitsOrder: [1] },
      { title: "Two", unitsOrder: [2, 3] },
    ],
  },
  units: [1, 2, 3].map((id) => ({
    id,
    title: `Unit ${id}`,
    lessonOrder: [id * 10],
    // The last unit has lost its lesson.
    lessonList: id === 3 ? [] : [{ id: id * 10, name: "Lesson", path: "" }],
  })),
};

/**
 * The part of the navigation parameters that the tests look at.
 */
interface OpenedUnit {
  name?: string;
  nextUnit?(): void;
}

/**
 * Builds fresh parts for one test, so that no progress or navigation carries over from another.
 */
function open() {
  const { bus } = createTestCore({});
  const courseStore = new ObservableCourseStore();
  courseStore.open(data);
  const currentUser = {
    userId: "u1",
    email: "an@example.com",
    username: "an",
    notReminderCourseReview: false,
  };
  // Only these two fields are filled in, hence the cast. A delegate that starts to read another
  // one needs it added here.
  const userStore = {
    settings: currentUser,
    existingCurrentUser: currentUser,
  } as unknown as ObservableUserStore;
  // Navigation is recorded twice: as short texts in steps, for comparing, and as parameters in
  // opened, so that a test can call the callbacks of a screen that is never shown.
  const steps: unknown[] = [];
  const opened: OpenedUnit[] = [];
  const navigator = createFakeNavigator({
    push: (name: string, params?: OpenedUnit) => {
      // Screens pushed without a name would leave a space at the end, which trim removes.
      steps.push(`${name} ${params?.name ?? ""}`.trim());
      opened.push(params ?? {});
    },
    dismissScreen: () => steps.push("closed"),
    resetToRoot: () => steps.push("root"),
  });
  const parts = { eventBus: bus, rootStore: { courseStore, userStore }, navigatorDelegate: navigator };
  return { bus, parts, courseStore, steps, opened };
}

test("a finished unit leads to the next one that is left, across groups, and then to those left out before", () => {
  const { parts, courseStore, steps, opened } = open();
  const [first, second] = courseStore.units;
  // The delegate looks for the next lesson from the end of the store's current unit, so this has
  // to be set before next() is called.
  courseStore.unitCourse = first;
  const screen = new ObservableFinishUnitScreen(first);
  const delegate = new FinishUnitScreenDelegate(createFakeScreen({ ...parts, observableScreen: screen }));
  // Reports the unit's single lesson as finished: finish(2) marks lesson 20 of unit 2.
  const finish = (unitId: number) => {
    const unit = { lessonProgress: { [unitId * 10]: { isFinish: true } } };
    courseStore.takeProgress(5, { [unitId]: unit } as never);
  };
  finish(1);
  delegate.next();
  expect(steps).toEqual(["LESSON_DETAIL_SCREEN Unit 2"]);
  // The unit that it led to is celebrated as well.
  courseStore.unitCourse = second;
  // Does what the lesson screen would do at the end of unit 2. The finish screen takes over the
  // store's unit, and the count of steps stays at 1 because nothing new is pushed.
  opened[0]?.nextUnit?.();
  expect([screen.unit, steps.length]).toEqual([second, 1]);
  // This progress names unit 2 alone and takes the place of the earlier one, so unit 1 counts as
  // left out again. Past unit 2 there is only the empty unit 3, and the search comes round to unit
  // 1.
  finish(2);
  delegate.next();
  // Lessons are left, so it is too early for an opinion.
  expect([steps.at(-1), courseStore.showFeedbackCourse]).toEqual(["LESSON_DETAIL_SCREEN Unit 1", false]);
});

test("a course is finished with the last lesson that was left out, which leads to an opinion", () => {
  const { parts, courseStore, steps } = open();
  const [first] = courseStore.units;
  courseStore.unitCourse = first;
  const screen = new ObservableFinishUnitScreen(first);
  const delegate = new FinishUnitScreenDelegate(createFakeScreen({ ...parts, observableScreen: screen }));
  const finish = (...unitIds: number[]) => {
    const units = unitIds.map((id) => [id, { lessonProgress: { [id * 10]: { isFinish: true } } }]);
    courseStore.takeProgress(5, Object.fromEntries(units));
  };
  // The later unit is finished first, which must complete neither unit 1 nor the course.
  finish(2);
  expect([delegate.isFinished(first!), delegate.isCourseFinished]).toEqual([false, false]);
  // Both units go in together, since a second report with unit 1 alone would drop unit 2.
  finish(1, 2);
  expect([delegate.isFinished(first!), delegate.isCourseFinished]).toEqual([true, true]);
  delegate.next();
  expect([steps, courseStore.showFeedbackCourse]).toEqual([["root"], true]);
});

test("feedback that didn't arrive waits with its answers for another try, and nobody is thanked", async () => {
  // The failure below is intended, so its report is swallowed.
  setFailureReporter(() => {});
  const { parts, steps } = open();
  // With a single question, index 0 is already the last, and the first nextItem() sends.
  const screen = new ObservableFeedbackCourseLightBox([{ text: "Good?" }], ["entry.1"]);
  const delegate = new FeedbackCourseLightBoxScreenDelegate(
    createFakeScreen({ ...parts, observableScreen: screen }),
  );
  delegate.setValue("yes");
  // Rejects just one call, so the mock answers normally again afterwards.
  jest.mocked(postWebForm).mockRejectedValueOnce(new Error("The server failed"));
  await delegate.nextItem();
  // The empty steps show that the light box was not closed and the learner can try again from
  // there.
  expect([screen.showResult, screen.sending, screen.values.get("entry.1"), steps]).toEqual([
    false,
    "failed",
    "yes",
    [],
  ]);
});

test("feedback is sent once, its answers in the order in which they were first given", async () => {
  // The thanks stay for 2000 ms, which fake timers let pass without a real wait.
  jest.useFakeTimers();
  setFailureReporter(() => {});
  const { parts, steps } = open();
  const questions = [{ text: "Good?" }, { text: "Hard?" }];
  const screen = new ObservableFeedbackCourseLightBox(questions, ["entry.1", "entry.2"]);
  const delegate = new FeedbackCourseLightBoxScreenDelegate(
    createFakeScreen({ ...parts, observableScreen: screen }),
  );
  // The answer is changed before going on, so only "yes" may arrive, in one field and ahead of the
  // second answer.
  delegate.setValue("no");
  delegate.setValue("yes");
  await delegate.nextItem();
  delegate.setValue("a bit");
  set("linkGoogleFormFeedbackCourse", "https://forms.example.com/feedback");
  // Not awaited yet, because this promise settles only after the thanks. The call after it finds
  // the sending under way and returns at once, like a second press on the button.
  const sent = delegate.nextItem();
  await delegate.nextItem();
  // Halfway through the 2000 ms the thanks are in view and nothing is closed. The next 1000 ms
  // complete the time.
  await jest.advanceTimersByTimeAsync(1000);
  expect([screen.showResult, steps]).toEqual([true, []]);
  await jest.advanceTimersByTimeAsync(1000);
  await sent;
  expect(steps).toEqual(["closed"]);
  expect(postWebForm).toHaveBeenCalledTimes(1);
  const [, fields] = jest.mocked(postWebForm).mock.calls[0]!;
  // The last four fields are the course title, the fixed empty field and the two answers. The
  // learner's own details and the course id come before them.
  expect(fields.slice(-4)).toEqual([
    ["entry.320156727", "Everyday English"],
    ["entry.569826096_sentinel", ""],
    ["entry.1", "yes"],
    ["entry.2", "a bit"],
  ]);
  // Timers are global to the file, and the tests below need the real ones.
  jest.useRealTimers();
});

test("the learner's courses come in pages, in the order of their progress", async () => {
  const { parts, courseStore } = open();
  // Twelve courses with the ids 100 to 111, which is more than one page of ten.
  courseStore.allCourseProgress = Array.from({ length: 12 }, (_, index) => ({ courseId: 100 + index }));
  const asked: (readonly (string | number)[])[] = [];
  // In the opposite order to the progress, so the test fails if the answer's order is simply kept.
  const list = [
    { id: 101, title: "B" },
    { id: 100, title: "A" },
  ];
  // Answers the request for courses by id and notes which ids were asked for.
  class FakeCourseSaga extends PublicSaga {
    run() {
      return [
        serve({ request: ActionType.NEW_COURSE__BY_IDS_FETCH }, ({ ids }) => {
          asked.push(ids);
          return { data: { list } };
        }),
      ];
    }
  }
  // A bus of its own, because the one from open() has no saga to answer the request.
  const { bus } = createTestCore({ publicSagas: [() => new FakeCourseSaga()] });
  const screen = new ObservableNewCourseProgressScreen();
  const delegate = new NewCourseProgressScreenDelegate(
    createFakeScreen({ ...parts, eventBus: bus, observableScreen: screen }),
  );
  // init() is not awaited here, so the test waits until the bus has come to rest before it reads
  // the first page.
  delegate.init();
  await whenIdle();
  expect(screen.learningCourseArr.map(({ title }) => title)).toEqual(["A", "B"]);
  await delegate.fetchCourseAll();
  // The first request holds "100" to "109" and the second the remaining two, with the ids turned
  // into strings.
  expect(asked).toEqual([
    courseStore.allCourseProgress.slice(0, 10).map(({ courseId }) => `${courseId}`),
    ["110", "111"],
  ]);
});

test("the review reminder is saved on leaving, and only when it was changed", () => {
  const { bus, parts } = open();
  const saved: unknown[] = [];
  bus.subscribe(on(ActionType.USER__EDIT, (payload) => void saved.push(payload)));
  // Each call starts on a new screen with the reminder setting at false, presses the switch the
  // given number of times and leaves.
  const leave = (toggles: number) => {
    const screen = new ObservableCourseSettingScreen(false);
    const delegate = new CourseSettingScreenDelegate(
      createFakeScreen({ ...parts, observableScreen: screen }),
    );
    for (let turn = 0; turn < toggles; turn++) delegate.setReviewRemind();
    delegate.back();
  };
  // Two presses bring the setting back to false, so there is nothing to save. One press leaves it
  // at true, which is saved.
  leave(2);
  expect(saved).toEqual([]);
  leave(1);
  const extraData = [{ dataName: "userNotRemindReviewCourse", dataValue: true }];
  expect(saved).toEqual([{ user: { extraData } }]);
});

test("only the conditions that a course has are listed, numbered from 1", () => {
  const course = { passEx: true, isUseCriteria: true, lessonPercent: 80, levelPass: 3 };
  expect(getCertificateSteps(course)).toEqual([
    "1. Pass the final exam.",
    "2. Review 80% of the lessons up to level 3.",
  ]);
  // A course without conditions gives an empty list rather than a heading or a blank step.
  expect(getCertificateSteps({})).toEqual([]);
});

test("a certificate needs a name that fits on it, and is asked for once", () => {
  const { bus, parts } = open();
  const names: string[] = [];
  bus.subscribe(on(ActionType.GET_CERT_SUCCEEDED, ({ name }: { name: string }) => void names.push(name)));
  const screen = new ObservableCourseCertificateEditScreen();
  const delegate = new CourseCertificateEditDelegate(
    createFakeScreen({ ...parts, observableScreen: screen }),
  );
  // The first name is blank, the second too long with its 41 characters. The third is valid once
  // the spaces around it are cut and the two inside become one. It comes last to show that an
  // earlier error is cleared as well.
  for (const name of ["  ", "x".repeat(41), " Nguyễn  An "]) {
    delegate.onChangeTextCourse(name);
    delegate.checkCanGetCourseCert();
    expect(screen.isErrorCertName).toBe(!name.includes("An"));
  }
  // Asks again with the valid name still in place. The single entry in names shows that this
  // second request published nothing.
  delegate.checkCanGetCourseCert();
  expect(names).toEqual(["Nguyễn An"]);
});

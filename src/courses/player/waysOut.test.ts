/*
 * Plays exams and a review against a local test server and checks how each one ends: with or
 * without a certificate to claim, stopped, or on the course's path. `openExam` opens course 102
 * for a learner and builds the parameters of its final exam. Where earlier progress matters, a
 * test puts it into the course store before it starts to play, then answers for as long as the
 * screen is in its playing phase. One server is shared by the tests, so learners have different
 * addresses.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { set } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { addShortCut } from "../progress/addShortCut";
import { createTestParams } from "./createTestParams";
import { playerStrings } from "./playerStrings";
import { openPlayer } from "./testing/openPlayer";

let server: TestServer;
beforeAll(async () => {
  setFailureReporter(() => {});
  server = await startTestServer();
});
afterAll(() => server.close());
// These three stay real because Node's own asynchronous work, such as requests to the test server,
// leans on them. The game's delays still run on fake timers.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

/**
 * `courseDetail` is used without a null check, so `openPlayer` must have loaded the course by the
 * time it resolves.
 */
async function openExam(email: string) {
  const learner = await openPlayer(server, email, 102);
  const { courseStore } = learner.rootStore;
  const test = { indexGroup: 1, isFinalExam: true, onBack() {} };
  const exam = createTestParams(courseStore.courseDetail!, courseStore.units, test);
  return { learner, courseStore, exam };
}

// The columns after the name are whether the units are finished, whether the learner has the
// certificate, and the expected `missingSteps`. An empty list means that nothing is missing, and
// undefined that the certificate is not brought up.
test.each([
  ["offers the certificate when every lesson is finished", true, false, []],
  ["names what the certificate still asks for", false, false, [expect.stringContaining("lesson")]],
  ["says nothing of a certificate that the learner has", true, true, undefined],
])("a passed final exam %s", async (name, isFinish, hasCert, missingSteps) => {
  const { learner, courseStore, exam } = await openExam(`${name.replace(/\W/g, "")}@example.com`);
  const progress: CourseProgressRecord = {};
  const array = courseStore.units.map(({ _id, lessonOrder }) => ({
    unitId: _id,
    lessonOrder,
    isFinish,
    point: 0,
  }));
  // One call marks the units for the whole course. `isFinalExam` is false, so the exam itself is
  // still to be passed by playing it.
  addShortCut(progress, { array, indexGroup: 0, isFinalExam: false, totalLesson: 6 });
  courseStore.takeProgress(102, progress);
  courseStore.hasCert = hasCert;

  const { screen, delegate, answer } = await learner.play(exam);
  delegate.begin();
  while (screen.phase === "playing") await answer();
  await learner.until(() => courseStore.isPassFinalTest);
  expect(delegate.finalExam.passedFinalTest).toBe(!hasCert);
  expect(delegate.finalExam.missingSteps).toEqual(missingSteps);
  // Only the row with an empty list goes on to claim. One missing step gives a length of 1 and
  // undefined gives no length, so both of those rows end here.
  if (missingSteps?.length !== 0) return;

  delegate.claimCertificate();
  learner.bus.publish(createAction(ActionType.GET_CERT_SUCCEEDED, { name: "An" }));
  await learner.until(() => learner.opened.length > 1);
  expect(learner.opened.map(([screenName]) => screenName)).toEqual([
    ScreenName.COURSE_CERTIFICATE_EDIT,
    "left",
  ]);
});

test("a test is not passed by leaving its questions out, and is not made up where there is none", async () => {
  const { learner, exam } = await openExam("silent@example.com");
  set("apiTakeShortCutPlayUrl", `${server.url}/course/no-tests`);
  // An empty group brings no questions along, and the address set above has no tests to offer, so
  // a failure is expected instead of an invented test.
  const missing = await learner.play({ ...exam, group: {} });
  expect(missing.screen.failure?.error).toEqual({ message: playerStrings.testUnavailable });

  const shortcuts = [
    { id: "1", game: "speaking", questionType: "audiospeaking", name: "Hello", wordP: "Hello" },
  ];
  const { screen, delegate } = await learner.play({ ...exam, group: { shortcuts } });
  delegate.begin();
  // The group's only question is a speaking one. Leaving such questions out leaves nothing to
  // answer, and the expected phase is a stop, not a pass.
  delegate.answers.setSkipSpeak();
  expect(screen.phase).toBe("stopped");
});

test.each([
  ["where lessons are left", false],
  ["by way of the final exam where only that is left", true],
])("the last due review ends on the course's path, %s", async (_, isOnlyExamLeft) => {
  const learner = await openPlayer(server, `reviewer-${isOnlyExamLeft}@example.com`, 102);
  const { courseStore } = learner.rootStore;
  const array = courseStore.units.map(({ _id: unitId, lessonOrder }) => ({
    unitId,
    lessonOrder,
    isFinish: isOnlyExamLeft,
    point: 0,
  }));
  const progress: CourseProgressRecord = {};
  addShortCut(progress, { array, indexGroup: 0, isFinalExam: false, totalLesson: 6 });
  courseStore.takeProgress(102, progress);
  const unit = courseStore.units[0]!;
  const { id: idLesson, path } = unit.lessonList[0]!;
  const lesson = { idLesson, unitId: unit._id, path, isReview: true };
  const { screen, delegate, answer } = await learner.play(lesson);
  // `begin` is not called for a review: the loop relies on the screen being in its playing phase
  // as soon as `play` resolves.
  while (screen.phase === "playing") await answer();
  delegate.goOn();
  // Where lessons are left, the path opens straight from the result. Where only the exam is left,
  // a milestone comes first and a second `goOn` opens the path, so both rows end with one opened
  // entry.
  await learner.until(() => learner.opened.length > 0 || screen.phase === "milestone");
  expect(screen.phase).toBe(isOnlyExamLeft ? "milestone" : "result");
  if (isOnlyExamLeft) delegate.goOn();
  expect(learner.opened).toEqual([["path"]]);
});

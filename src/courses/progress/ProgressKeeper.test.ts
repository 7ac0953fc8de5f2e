/*
 * Lets a phone and a tablet share one account on a local test server and checks that finished
 * lessons survive failing, odd or late answers. `startDevice` gives each device its own learner
 * and stores, and the token is what joins them on the service. The tests act through bus requests,
 * disturb the service with `spoil`, and compare what the device shows with what the service holds.
 * `jest.restoreAllMocks` brings the real service back, within a test or after it.
 */
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createLearner, USER_ID } from "@/database/testing/createLearner";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { stateStores } from "@/state/stateStores";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { courseSagas } from "../courseSagas";
import { CourseProgressApi } from "../service/CourseProgressApi";
import { getUnitProgress } from "./ProgressKeeper";

const course = { courseId: "101", userId: USER_ID };

let server: TestServer;
beforeAll(async () => {
  setFailureReporter(() => {});
  server = await startTestServer();
  set("hostApiCourse", `${server.url}/course/`);
});
afterAll(() => server.close());
afterEach(() => jest.restoreAllMocks());

/**
 * Lesson ids are whole-number keys, which JavaScript lists in ascending order. Expectations such
 * as [1, 2, 3] therefore hold whichever lesson was finished first.
 */
const getFinished = (record: CourseProgressRecord = {}) =>
  getUnitProgress(record).flatMap(([, { lessonProgress }]) =>
    Object.entries(lessonProgress).flatMap(([id, { isFinish }]) => (isFinish ? [Number(id)] : [])),
  );

async function startDevice(token: string) {
  const learner = await createLearner();
  // The keeper reads the token from the shared database for its requests, so it has to be stored
  // before the device does anything.
  await learner.database
    .getDb("shared")
    .transaction((transaction) => learner.models.sessionModel.upsertAccessToken(transaction, token));
  const tables = { ...courseSagas, stores: [...coreStores, ...stateStores] };
  const { signIn, bus, rootStore } = createTestCore(tables, { services: learner, config });
  await signIn();
  const getKnown = () => rootStore.courseStore.cacheCoursesProgress.get(course.courseId)?.courseProgress;
  const play = { unitId: 1, array: [], index: 1, processIndex: 1, point: 60, percent: 60, totalLesson: 3 };
  return {
    getShown: () => getFinished(getKnown()),
    // Failures are swallowed here and in `finish`, so that a test can go on and look at what was
    // kept after a failed request.
    open: () => bus.request(ActionType.COURSE_GAME__PROGRESS_FETCH, course).catch(() => {}),
    count: async () =>
      (await bus.request(ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH, course)).courseProgress,
    finish(lessonId: number, isFinish = true) {
      // `courseProgress` is only what this device's store knows. It may lack the other device's
      // lessons, which the save has to bring in by merging.
      const result = { ...course, ...play, lessonId, isFinish, courseProgress: getKnown() ?? {} };
      return bus.request(ActionType.COURSE_GAME__PROGRESS_SAVE, result).catch(() => {});
    },
  };
}

/** Requests to that path of the service get this answer in place of their own. */
function spoil(path: string, answer: () => Promise<Response>) {
  // The real `fetch` is kept before the spy replaces it, or requests to other paths would call the
  // mock without end. Paths match by substring, so "course-progress" catches both
  // "get-course-progress" and "update-course-progress".
  const { fetch } = globalThis;
  jest
    .spyOn(globalThis, "fetch")
    .mockImplementation((address, options) =>
      String(address).includes(path) ? answer() : fetch(address, options),
    );
}

const failure = async () => new Response("{}", { status: 500 });

// The last column lists the lessons on the service right after the phone's save. [1] means that
// lesson 2 is still on the phone alone.
test.each([
  ["the service's copy cannot be had", "get-course-progress", failure, [1]],
  [
    "the service answers with a page",
    "get-course-progress",
    async () => new Response("<html>Wi-Fi</html>"),
    [1],
  ],
  ["the upload fails", "update-course-progress", failure, [1]],
  ["nothing fails", "no-such-path", failure, [1, 2]],
])(
  "a save loses neither this device's lesson nor another's when %s",
  async (name, path, answer, sentAtOnce) => {
    const { token } = await server.signUp(`${name.replace(/\W/g, "")}@example.com`);
    const getSent = async () =>
      getFinished(await CourseProgressApi.getCourseProgressByIdQuery({ ...course, token }));
    const [phone, tablet] = [await startDevice(token), await startDevice(token)];
    // The phone opens the course before the tablet finishes lesson 1, so its own copy is out of
    // date when it saves lesson 2.
    await phone.open();
    await tablet.finish(1);

    spoil(path, answer);
    await phone.finish(2);
    expect(phone.getShown()).toContain(2);
    jest.restoreAllMocks();
    // `getSent` goes through the same `fetch`, so the mock has to be gone before this reads the
    // service.
    expect(await getSent()).toEqual(sentAtOnce);

    // The service's copy is the later one now, and still lacks something.
    await tablet.finish(3);
    await phone.open();
    expect(phone.getShown()).toEqual([1, 2, 3]);
    // Opening a course does not wait for missing lessons to be sent, so the service has to be
    // polled until it holds all three.
    await until(async () => (await getSent()).length === 3);
  },
);

test("the list of courses counts finished lessons, of other devices and those not sent yet", async () => {
  const { token } = await server.signUp("tunnel@example.com");
  const [phone, tablet] = [await startDevice(token), await startDevice(token)];
  await tablet.finish(1);
  await tablet.finish(3, false);
  spoil("update-course-progress", failure);
  await phone.finish(2);
  // Lesson 1 comes from the service and lesson 2 from the phone's own database. Lesson 3 was only
  // begun, so the count is 2.
  expect(await phone.count()).toEqual({ [course.courseId]: 2 });
});

test("a service that doesn't answer keeps no lesson from the device", async () => {
  const phone = await startDevice((await server.signUp("patient@example.com")).token);
  const { promise: late, resolve: answerAtLast } = Promise.withResolvers<void>();
  spoil("course-progress", () => late.then(failure));
  const requests = [phone.open(), phone.finish(1), phone.finish(2)];
  // Both lessons must show while the service is still silent, which holds only if storing on the
  // device never waits for sending.
  await until(() => phone.getShown().length === 2);
  answerAtLast();
  await Promise.all(requests);
  // The late answers are failures, and they must not take away what was already shown.
  expect(phone.getShown()).toEqual([1, 2]);
});

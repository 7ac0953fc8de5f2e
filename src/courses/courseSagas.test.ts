/*
 * Sends actions to the course sagas and checks their replies, with a real learner database and a
 * local server behind them. Each test gets its own learner from `startLearner`, which signs up,
 * stores the token, signs in and points the course service's address at the server. `ask` returns
 * the reply to a request, while `takeSeen` shows what else went over the bus in the meantime.
 * Being offline is played in two ways: through an address that does not answer, or through a
 * replaced `fetch`.
 */
import type { PayloadArgument } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { Grade } from "@/core/enums/Grade";
import { createTestCore } from "@/core/testing/createTestCore";
import { makeSetCourseReview } from "@/core/text/makeCourseReviewIds";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createLearner, USER_ID } from "@/database/testing/createLearner";
import { files } from "@/platform/files";
import type { CourseData } from "@/state/course/CourseData";
import { startTestServer, type TestServer } from "../../local-server/testing/startTestServer";
import { courseSagas } from "./courseSagas";
import { formatDataCourse } from "./service/courseAnswers";

const { NEW_COURSE__LOAD_FROM_FILE, NEW_COURSE__BY_ID_FETCH } = ActionType;
const COURSE = 101;

let server: TestServer;
beforeAll(async () => {
  // Several tests provoke failures on purpose, so reports of them are swallowed.
  setFailureReporter(() => {});
  server = await startTestServer();
});
afterAll(() => server.close());

/** A learner whose phone reaches the course service, until `disconnect`. */
async function startLearner(email: string) {
  const learner = await createLearner();
  const { token } = await server.signUp(email);
  const { sessionModel } = learner.models;
  // The user id and the token are written together, and before `signIn` below, so that the session
  // is complete by then.
  await learner.database.getDb("shared").transaction((transaction) => {
    sessionModel.upsertUserId(transaction, USER_ID);
    sessionModel.upsertAccessToken(transaction, token);
  });
  const core = createTestCore(courseSagas, { services: learner, config });
  await core.signIn();
  const connect = () => set("hostApiCourse", `${server.url}/course/`);
  connect();
  const seen: ActionType[] = [];
  core.bus.subscribe(({ action }) => seen.push(action.type));
  const ask = <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
    core.request(createAction(type, ...payload));
  const getUnits = async (id: number) => {
    const { data } = (await ask(NEW_COURSE__BY_ID_FETCH, { id })).payload;
    return formatDataCourse(data as CourseData).units;
  };
  return {
    ...learner,
    ask,
    bus: core.bus,
    getUnits,
    connect,
    // Nothing is expected to listen on port 1, so requests fail at once instead of running into a
    // timeout.
    disconnect: () => set("hostApiCourse", "http://localhost:1/"),
    /** The actions that went by since the last look. */
    takeSeen: () => seen.splice(0),
  };
}

test("a course opens from the device, is fetched again only when it has changed, and survives damage", async () => {
  const { ask, takeSeen, disconnect, connect } = await startLearner("reader@example.com");
  const open = () => ask(NEW_COURSE__BY_ID_FETCH, { id: COURSE });

  // The first time there is no copy on the device: the course is in the reply itself, and no load
  // from a file goes by.
  const first = await open();
  expect(first.payload.data).toMatchObject({ course: { id: COURSE }, units: expect.any(Array) });
  expect(takeSeen()).not.toContain(NEW_COURSE__LOAD_FROM_FILE);

  // An unchanged course is answered with `error: true` and no course. The content comes by
  // separately as NEW_COURSE__LOAD_FROM_FILE, so this reply alone does not mean that opening
  // failed.
  expect((await open()).payload).toEqual({ data: { error: true } });
  expect(takeSeen()).toContain(NEW_COURSE__LOAD_FROM_FILE);

  // The copy is overwritten with JSON that breaks off. It must not be taken for an unchanged
  // course: the reply has to carry the whole course again.
  const [name = ""] = await files.list("cache");
  await files.write(`cache/${name}`, "{ half a fi");
  expect((await open()).payload.data).toMatchObject({ course: { id: COURSE } });

  disconnect();
  // Empties the record, so that the load from a file found below can only come from the opening
  // without a connection.
  takeSeen();
  expect((await open()).payload).toEqual({ data: { error: true } });
  expect(takeSeen()).toContain(NEW_COURSE__LOAD_FROM_FILE);
  // Course 102 has not been opened in this test, so there is no copy to fall back on and the
  // request fails.
  const unknown = await ask(NEW_COURSE__BY_ID_FETCH, { id: 102 });
  expect(unknown.type).toBe(ActionType.NEW_COURSE__BY_ID_FETCH_FAILED);
  connect();
});

test("a lesson that was played once can be played without the network", async () => {
  const { ask, getUnits } = await startLearner("traveller@example.com");
  const { id, path } = (await getUnits(102))[0]!.lessonList[0]!;
  const play = (address: string) =>
    ask(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH, { id, path: address });
  const online = (await play(path)).payload.data;
  expect(online.questions.length).toBeGreaterThan(0);
  // From here every request is rejected, so an equal answer must come from what the first play
  // left on the device.
  const fetching = jest.spyOn(globalThis, "fetch").mockRejectedValue(new Error("offline"));
  expect((await play(path)).payload.data).toEqual(online);
  // The id is the same but the path is not, so the copy of the lesson must not be handed out for
  // it.
  expect((await play(`${path}0`)).type).toBe(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH_FAILED);
  // Here the network does answer, but not with a lesson: once with a web page, once with valid
  // JSON whose question is null. Neither may replace the stored lesson. The body of a Response can
  // be read only once, hence a new one per round.
  for (const nonsense of ["<html>Wi-Fi</html>", '{"questions":[null]}']) {
    fetching.mockResolvedValue(new Response(nonsense));
    expect((await play(path)).payload.data).toEqual(online);
  }
  // `fetch` is global: left replaced, it would keep the tests below from the server.
  fetching.mockRestore();
});

test("what is downloaded of a course is found without the network", async () => {
  const { ask, getUnits, disconnect, connect } = await startLearner("packer@example.com");
  const unit = (await getUnits(COURSE))[0]!;
  const lesson = unit.lessonList[0]!;
  // `getUnits` has already brought course 101 to the device. Course 7 was never fetched, and is
  // left out of the answer without making the rest fail.
  disconnect();
  const payload = { ids: [String(COURSE), "7"], unit: { [unit.id]: true }, lesson: { [lesson.id]: true } };
  const { courseSaved } = (await ask(ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH, payload)).payload;
  expect([courseSaved.course, courseSaved.unit, courseSaved.lesson].map(Object.keys)).toEqual([
    [String(COURSE)],
    [String(unit.id)],
    [String(lesson.id)],
  ]);
  connect();
});

test("the learner's summary counts the lessons that were saved", async () => {
  const { bus } = await startLearner("commuter@example.com");
  const course = { courseId: COURSE, userId: USER_ID };
  const save = { ...course, courseProgress: {}, unitId: 1, array: [{ id: "a" }], totalLesson: 3 };
  const play = { index: 1, processIndex: 1, point: 60, isFinish: true, percent: 60 };
  // Two different lessons of course 101 are saved, so its count below is 2, whatever `totalLesson`
  // says.
  for (const lessonId of [11, 12])
    await bus.request(ActionType.COURSE_GAME__PROGRESS_SAVE, { ...save, ...play, lessonId });
  expect(await bus.request(ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH, course)).toMatchObject({
    courseProgress: { [COURSE]: 2 },
    sortedCourse: [{ courseId: String(COURSE) }],
  });
});

test("a rating that the form has not taken is no success", async () => {
  const { ask } = await startLearner("critic@example.com");
  // The form cannot be reached, and the learner must be told so by a failed action.
  set("linkGoogleFormRatingLesson", "http://localhost:1/form");
  const names = { courseName: "", unitName: "", lessonName: "" };
  const rating = {
    ...names,
    numberRate: 4,
    courseId: COURSE,
    unitId: 1,
    lessonId: 11,
    userId: USER_ID,
    email: "",
  };
  const { type } = await ask(ActionType.API_GG_SHEET__RATE_LESSION, rating);
  expect(type).toBe(ActionType.API_GG_SHEET__RATE_LESSION_FAILED);
});

test("a lesson has one review term, which keeps its level", async () => {
  const { ask, models, userDb } = await startLearner("reviewer@example.com");
  const lesson = { courseId: "101", unitId: "1", lessonId: "11" };
  const get = async () =>
    (await ask(ActionType.COURSE__REVIEW_GET_BY_ID, { ...lesson, initialInterval: 4 })).payload;
  expect(await get()).toEqual({ vocabulary: null, overDue: false });

  const add = () => ask(ActionType.COURSE__REVIEW_ADD_BY_ID, { ...lesson, grade: Grade.GOOD });
  const { vocabulary, gradeResult } = (await add()).payload;
  expect(gradeResult).toBe(Grade.GOOD);
  const { vocabularyId } = vocabulary;
  // The level is raised to 3 directly in the database. Adding the lesson again must then find the
  // same term: a new one would have another id, and a reset one another level.
  const reviewed = { vocabularyId, level: 3, lastLearnedAt: new Date() };
  await userDb.transaction((transaction) =>
    models.vocabularyModel.updateVocabulary(transaction, reviewed, undefined, "local"),
  );
  await add();
  expect(await get()).toMatchObject({ vocabulary: { vocabularyId, level: 3 }, overDue: true });
  expect(await models.setModel.getSetById(userDb, makeSetCourseReview(USER_ID))).not.toBeNull();
});

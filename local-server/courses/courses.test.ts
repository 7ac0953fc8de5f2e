/*
 * Walks through the course routes of a running test server: from the catalogue to a course's
 * record, then to the units and lessons at the addresses named there, and on to the recordings.
 * Two tests sign up accounts of their own, to see how level and progress reorder the catalogue and
 * how saved progress is read back. The expected ids, levels and counts rest on the course content,
 * so a change there can call for new numbers here.
 */
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import type { Question } from "./Question";

/**
 * One server serves all the tests here, so what one test stores is still there for the next.
 */
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Address and status are compared as a pair so that a failure names the address that gave the
 * wrong answer.
 */
const get = async (address: string) => {
  const { status, body } = await server.call(`GET ${address}`);
  expect([address, status]).toEqual([address, 200]);
  return body;
};

test("every lesson of every course can be played, and together they hold all ten kinds", async () => {
  const games = new Set<string>();
  const files = new Set<string>();
  for (const { id } of (await get("/course/get-course-showcase?mode=live")).list) {
    const listed = await get(`/course/get-showcase-by-course-id?id=${id}&mode=live`);
    const { course, units } = await get(listed.relation_url);
    expect(course).toEqual(listed);
    // A lesson names its contexts as one comma-separated text, so the numeric ids become texts
    // before the two are compared below.
    const common = (await get(course.pathContext)).map((context: { id: number }) => String(context.id));
    const unitIds = units.map((unit: { id: number }) => unit.id);
    // The groups, read one after another, must name the same units in the same order as the units
    // themselves.
    expect(course.groups.flatMap((group: { unitsOrder: number[] }) => group.unitsOrder)).toEqual(unitIds);

    const lessons = units.flatMap((unit: { lessonList: object[] }) => unit.lessonList);
    expect(lessons).toHaveLength(course.numLesson);
    for (const lesson of lessons) {
      const { questions, contexts, context } = await get(lesson.path);
      for (const { audio } of contexts) files.add(audio);
      expect(common).toEqual(expect.arrayContaining(context.split(",")));
      const words = contexts.map(({ wordP }: { wordP: string }) => wordP);
      for (const question of questions as Question[]) {
        games.add(question.game);
        if (question.audio) files.add(question.audio);
        // The gap appears only if the word stands in its sentence exactly as written, so this
        // catches content where the two differ.
        if (question.game === "fillintheblank") expect(question.question).toContain("__");
        if (question.game === "contentpage")
          expect(await get(question.path as string)).toEqual({ text: expect.stringContaining("<p>") });
        // A question about a single word must ask for a word of its own lesson.
        if (question.contextId) expect(words).toContain(question.wordP);
      }
    }
  }
  // A poll is missing from this list because createQuestions sends it as multichoice.
  expect([...games].sort()).toEqual([
    "chatbot",
    "contentpage",
    "fillintheblank",
    "flashcard",
    "matching",
    "multichoice",
    "rearrange",
    "speakFreeStyle",
    "speaking",
    "wordconstruction",
  ]);
  // The set holds each recording once however many questions use it, and HEAD asks for its status
  // without loading the sound.
  const statuses = await Promise.all(
    [...files].map(async (file) => (await fetch(file, { method: "HEAD" })).status),
  );
  // Equal statuses collapse into one, so a single missing recording adds a second value and fails
  // the test. An empty list of files would fail too.
  expect(new Set(statuses)).toEqual(new Set([200]));
});

test("a short cut asks about its group, and the last one about the whole course", async () => {
  const [listed] = (await get("/course/get-course-showcase?tag=Travel&identify=101&identify=102")).list;
  expect(listed).toMatchObject({ id: 102, hasCerfiticate: true, passEx: true });
  const course = await get("/course/get-showcase-by-course-id?id=102");
  const { apiTakeShortCutPlayUrl } = await get("/settings");
  // The address is a template: {0} takes the course id and {1} the index of the group.
  const take = async (group: number) =>
    (await get(apiTakeShortCutPlayUrl.replace("{0}", "102").replace("{1}", group))).group.questions;
  expect(await take(0)).toHaveLength(16);
  const exam = await take(1);
  // The last group's test draws on all units: the 16 questions of the first group and 8 more.
  expect(exam).toHaveLength(24);
  expect(exam).toEqual(course.groups[1].shortcuts);
});

test("the catalogue is filtered and read in parts", async () => {
  const find = async (query: string) => {
    const { list, total } = await get(`/course/get-course-showcase?${query}`);
    return [list.map(({ id }: { id: number }) => id), total];
  };
  const [all, total] = await find("_sort=priority:ASC");
  // Reading backwards with a limit of 2 gives the last two courses in reverse, while the total
  // still counts all that match.
  expect(await find("_sort=priority:DESC&_limit=2&enable=true&public=true")).toEqual([
    all.toReversed().slice(0, 2),
    total,
  ]);
  // Two courses match; skipping one leaves 102, and the total stays 2 because it is counted before
  // the cut.
  expect(await find("feature=true&_start=1&_limit=5")).toEqual([[102], 2]);
  expect(await find("tag=Travel,Food")).toEqual([[101, 102], 2]);
});

test("the catalogue begins with what is nearest to the learner's level, and ends with what they have finished", async () => {
  const { token } = await server.signUp("intermediate@example.com");
  const send = (path: string, body: object) => server.call(`POST ${path}`, { token, body });
  const find = async (query = "") => {
    const path = `/course/get-course-showcase?_sort=priority:ASC${query}`;
    return (await server.call(`GET ${path}`, { token })).body.list as { id: number; level: string }[];
  };
  const level = { dataName: UserExtraDataName.USER_LEVEL, dataValue: 3 };
  await send("/api/upload-user", { user: { extraData: [level] } });
  const courses = await find();
  // For level 3 the distances run 0, 1, 1, 2, 2, 3, and of two equally near levels the higher
  // comes first. The set keeps the order in which levels first appear.
  expect([...new Set(courses.map((course) => course.level))]).toEqual(["3", "4", "2", "5", "1", "6"]);
  // The part is cut after sorting by level, so it is the second course of the full sorted list.
  expect(await find("&_start=1&_limit=1")).toEqual(courses.slice(1, 2));

  const learn = (courseId: number, isFinish: boolean) => {
    const lessonProgress = Object.fromEntries(Array.from({ length: 9 }, (_, id) => [id, { isFinish }]));
    const unitProgress = { 1: { lessonProgress }, courseTime: 90, lastestUpdate: "2025-06-01" };
    return send("/course/update-course-progress", { courseId, unitProgress });
  };
  await learn(103, true);
  await learn(102, false);
  const ids = courses.map(({ id }) => id);
  // Only the finished course 103 moves to the end; 102, started but unfinished, keeps its place.
  expect((await find()).map(({ id }) => id)).toEqual([...ids.filter((id) => id !== 103), 103]);
});

test("progress comes back as it was sent, newest course first, and to nobody else", async () => {
  const { token } = await server.signUp("student@example.com");
  const { token: stranger } = await server.signUp("stranger@example.com");
  const read = async (path: string, by = token) =>
    (await server.call(`GET /course/${path}`, { token: by })).body;
  const unitProgress = {
    "1011": { isStart: true, lessonProgress: { "10101": { isFinish: true }, "10102": { point: 5 } } },
    finishedShortCut: [{ indexGroup: 0, isFinalExam: false }],
    lastestUpdate: "2025-06-01T12:00:00.000Z",
    courseTime: 90,
  };
  const save = (body: object) => server.call("POST /course/update-course-progress", { token, body });
  await save({ courseId: "101", unitProgress });
  // The second save needs a later time. With equal times the query falls back on courseId, which
  // would put 101 before 102.
  server.wait(1);
  await save({ courseId: 102, unitProgress: {} });

  expect(await read("get-course-progress?courseId=101")).toEqual(unitProgress);
  expect(await read("get-course-progress?courseId=103")).toEqual({});
  // Both lessons of unit 1011 count, though only one is finished; the other entries hold no
  // lessonProgress and add nothing. Ids come back as texts, even 102, which was sent as a number.
  expect(await read("get-course-progress-by-user-id")).toMatchObject({
    courseProgress: { 101: 2, 102: 0 },
    sortedCourse: [{ courseId: "102" }, { courseId: "101" }],
  });
  expect(await read("get-all-course-progress")).toContainEqual({ courseId: "101", unitProgress });
  expect(await read("get-all-course-progress", stranger)).toEqual([]);
});

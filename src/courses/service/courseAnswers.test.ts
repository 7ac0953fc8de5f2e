/*
 * Runs the course queries and the progress summary against a faked `fetch` and checks what is left
 * of damaged answers. Each table names an entry of `asks`, queues bodies with `answer` and
 * compares the result, so one case covers the request, the rule and the failure marker together.
 * The later tests follow a course's content into the cache folder and back. Cases share the
 * `fetch` spy, the reporter and that folder, all of which must be emptied between them.
 */
import { set } from "@/core/config/remoteSettings";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { CourseProgressApi } from "./CourseProgressApi";
import { CourseQueries } from "./CourseQueries";
import { getFileNameCourseCache, IOStorageFacade } from "./IOStorageFacade";
import { isFailureMarker } from "./isFailureMarker";

const HOST = "http://localhost/course/";
const PAGE = "<html>Log in to the Wi-Fi</html>";
const course = { id: 1, title: "Tea", priority: 3 };
const translation = { lang: { value: "vi" }, def: "trà" };
const word = { id: 7, wordP: "tea", trans: [translation] };

const report = jest.fn();

/** The service gives these answers, one after the other. */
function answer(...bodies: unknown[]) {
  // Spying again gives back the spy that is already there, so the reset is what drops bodies an
  // earlier case queued but never used.
  const fetch = jest.spyOn(globalThis, "fetch").mockReset();
  // A string is sent as it stands, so PAGE arrives as HTML that is no JSON; anything else is
  // serialised.
  for (const body of bodies)
    fetch.mockResolvedValueOnce(typeof body === "string" ? new Response(body) : Response.json(body));
}

beforeEach(async () => {
  setFailureReporter(report.mockReset());
  set("hostApiCourse", HOST);
  // `words` and `lesson` fall back to the last kept answer. Both tables use the same addresses, so
  // a file left by another case could turn an expected failure into a success.
  await files.delete("cache");
});

const asks = {
  tags: () => CourseQueries.getCourseTagsQuery(),
  courses: () => CourseQueries.getCoursesQuery({}),
  words: () => CourseQueries.getCourseContextsQuery({ pathContext: `${HOST}contexts/1` }),
  lesson: () => CourseQueries.getQuestionQueryToPlayGame(1, `${HOST}lesson/1`),
  // Unlike the entries above, this one rejects when the rule is broken. Undefined counts as a
  // failure for `isFailureMarker`, so one assertion fits all rows.
  summary: () => CourseProgressApi.getCourseProgressByUserId({ token: "token" }).catch(() => undefined),
};

// A list whose only row is wrong must fail as a whole, and not pass for an empty page.
test.each([
  ["tags", PAGE],
  ["tags", {}],
  ["courses", PAGE],
  ["courses", {}],
  ["courses", { list: [null] }],
  ["words", { message: "maintenance" }],
  ["lesson", { questions: "none" }],
  ["summary", { sortedCourse: "101" }],
] as const)("asking for the %s fails when the answer is %j", async (name, body) => {
  answer(body);
  expect(isFailureMarker(await asks[name]())).toBe(true);
});

// `rowCount` stays 3 though one course is left, since it is taken before wrong rows are dropped
// and the next page starts from it. Wrong rows inside a row go alone: the word keeps its third
// translation.
test.each([
  ["tags", ["Food", {}], ["Food"]],
  ["courses", { list: [null, { id: 2, title: {} }, course] }, { list: [course], rowCount: 3 }],
  ["words", [{ ...word, trans: [{ def: "茶" }, { ...translation, def: {} }, translation] }, 5], [word]],
  [
    "lesson",
    { questions: [null, { id: 1, game: "poll", options: [] }], contexts: [word, { id: 8 }] },
    { questions: [{ id: 1, game: "poll", options: [] }], contexts: [word] },
  ],
  ["summary", { sortedCourse: [null, { courseId: "1" }] }, { sortedCourse: [{ courseId: "1" }] }],
] as const)("a wrong row of the %s is reported, and the others are kept whole", async (name, body, kept) => {
  answer(body);
  // The strict comparison also refuses additional keys that hold undefined.
  expect(await asks[name]()).toStrictEqual(kept);
  expect(report).toHaveBeenCalled();
});

test("a wrong answer in place of a course's content is not kept, and one that was kept is fetched anew", async () => {
  const relation_url = `${HOST}content/1`;
  const showcase = { ...course, relation_url };
  const content = { course, units: [{ id: 11, title: "Brewing", lessonList: [] }] };
  const open = () => CourseQueries.getCourseDetailQuery({ id: 1, relation_url: "" });

  answer(showcase, { message: "maintenance" });
  expect(isFailureMarker(await open())).toBe(true);
  expect(await files.list("cache")).toEqual([]);

  // `keep` writes without checking any rule, which is how a wrong file can be planted here.
  // Reading it back is what finds it out and deletes it.
  await new IOStorageFacade().keep(relation_url, { message: "maintenance" });
  answer(showcase, content);
  expect(await open()).toMatchObject(content);

  // Only the showcase is queued, so the content can come from nowhere but the file the previous
  // opening kept.
  answer(showcase);
  expect(await open()).toMatchObject(content);
});

// The underscore is escaped like other signs: "/1" ends as "_2f_1", "_1" as "_5f_1" and "?1" as
// "_3f_1".
test("course data addresses that differ in one sign get files of their own", () => {
  const names = ["https://a.example/u/1", "https://a.example/u_1", "https://a.example/u?1"].map(
    getFileNameCourseCache,
  );
  expect(new Set(names).size).toBe(3);
  for (const name of names) expect(name).toMatch(/^[\w.-]+$/);
});

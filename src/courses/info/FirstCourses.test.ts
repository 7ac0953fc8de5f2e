/*
 * Checks when `FirstCourses` hands out the page it fetched ahead and when it asks again. The fake
 * server counts its requests, so answer 1 is the page fetched ahead and a higher number is a later
 * request.
 */
import type { CourseListParams } from "../service/CourseList";
import { FirstCourses } from "./FirstCourses";

const FIRST_PAGE: CourseListParams = { mode: "live", start: 0, limit: 10, options: { tags: [] } };

/** The server answers with the number of the request. */
function fetchAhead(failsAtFirst = false) {
  let count = 0;
  const courses = new FirstCourses(async () => {
    if (++count === 1 && failsAtFirst) throw new Error("No connection");
    return count;
  });
  courses.fetchAhead("token");
  return courses;
}

afterEach(() => jest.restoreAllMocks());

test("the page that was fetched ahead answers the first request for it, and no other", async () => {
  const courses = fetchAhead();
  const others: CourseListParams[] = [
    { mode: "preview" },
    { start: 10 },
    { limit: -1 },
    { options: { tags: ["Travel"] } },
  ];
  // These requests differ from the first page in one field each, and must not use up the page that
  // is kept for the next line.
  for (const other of others) expect(await courses.fetch({ ...FIRST_PAGE, ...other })).not.toBe(1);
  expect(await courses.fetch(FIRST_PAGE)).toBe(1);
  expect(await courses.fetch(FIRST_PAGE)).not.toBe(1);
});

test("a page that has failed, has waited long, or is another learner's, is fetched again", async () => {
  expect(await fetchAhead(true).fetch(FIRST_PAGE)).toBe(2);

  const foreign = fetchAhead();
  foreign.forget();
  expect(await foreign.fetch(FIRST_PAGE)).toBe(2);

  const old = fetchAhead();
  // A minute is well past the ten seconds for which the page counts as fresh.
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + 60_000);
  expect(await old.fetch(FIRST_PAGE)).toBe(2);
});

/*
 * Checks the news, the video recommendations and the forms through real requests to a test server.
 * All tests share that one server, so an account or a changed clock stays for the tests that
 * follow. They therefore compare answers with each other, or with the content itself, instead of
 * counting on a certain day.
 */
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { newsLevels } from "@/state/news/newsLevels";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { ownVideos } from "../video/ownVideos";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Sends no token, so what it returns is in the order for readers without an account.
 */
const list = async (path: string): Promise<{ _id: string; url: string; cate: string[]; content: string }[]> =>
  (await server.call(`GET ${path}`)).body;

test("news come in pages that begin at 0 or 1, by topic and by level", async () => {
  const first = await list("/news?curPage=0&limit=2");
  expect(first).toHaveLength(2);
  expect(await list("/news?curPage=1&limit=2")).toEqual(first);
  // Page 2 with a limit of 50 starts at the 51st article, which is beyond the last one.
  expect(await list("/news?curPage=2&limit=50")).toEqual([]);
  expect(first.some(({ cate }) => cate.includes("beginner"))).toBe(false);
  const easy = await list(
    "/news-learn?curPage=0&limit=50&cateId=beginner&cateId=intermediate&cateId=science",
  );
  expect(easy.map(({ _id }) => _id)).toContain("why-the-sky-is-blue");
  // Levels and topics narrow the list separately: an article needs one of the two levels and also
  // the topic. One for advanced learners must not slip in because of its topic.
  const isAsked = ({ cate }: { cate: string[] }) => cate.includes("science") && !cate.includes("advanced");
  expect(easy.every(isAsked)).toBe(true);
});

test("articles that are nearest to the learner's level come first, and of those the chosen topics", async () => {
  const { token } = await server.signUp("reader@example.com");
  const settings = {
    [UserExtraDataName.USER_LEVEL]: 7,
    [UserExtraDataName.USER_FAVORITE_TOPIC_READER]: ["business"],
  };
  const extraData = Object.entries(settings).map(([dataName, dataValue]) => ({ dataName, dataValue }));
  await server.call("POST /api/upload-user", { token, body: { user: { extraData } } });
  const levels = "cateId=beginner&cateId=intermediate&cateId=advanced";
  const { body } = await server.call(`GET /news-learn?limit=99&${levels}`, { token });
  const found = (body as { cate: string[] }[]).map(({ cate }) => cate);
  const order = found.map((cate) => newsLevels.findIndex((level) => cate.includes(level)));
  // The places in newsLevels may only fall from one article to the next, as this reader is at the
  // upper end.
  expect(order).toEqual(order.toSorted((a, b) => b - a));
  expect(found[0]).toEqual(expect.arrayContaining(["advanced", "business"]));
  // Settings change the order but hide nothing, so the count is the same as without an account.
  expect(found).toHaveLength((await list(`/news-learn?limit=99&${levels}`)).length);
});

test("whoever comes back the next day finds another article on top, and yesterday's below it", async () => {
  const read = async () => (await list("/news-learn?limit=2&cateId=beginner")).map(({ _id }) => _id);
  const [first] = await read();
  // This is a whole day in seconds, so the number of the day grows by exactly one at whatever hour
  // the test runs.
  server.wait(24 * 60 * 60);
  const [next, previous] = await read();
  expect(previous).toBe(first);
  expect(next).not.toBe(first);
});

test("the newest videos are recommended first", async () => {
  const newest = await server.call("GET /cms/video-recommends?lang=en&_limit=2&_sort=updated_at:DESC");
  const dates = newest.body.map(({ ago }: { ago: string }) => ago);
  // The dates are compared as text, so this holds only while their format sorts by time.
  expect(dates).toEqual(dates.toSorted().reverse());
  expect(newest.body[0].videoId).toBe(ownVideos.at(-1)?.id);
});

test("an article can be opened and read, a foreign page cannot", async () => {
  const [article] = await list("/news?limit=1");
  const url = article?.url ?? "";
  expect((await server.call(`GET ${url}`)).body).toContain(article?.content);
  const read = (url: string) =>
    server.call(`GET /news/getcontent?url=${encodeURIComponent(url)}&saved=false`);
  expect((await read(url)).body.content).toBe(article?.content);
  // The address is only compared with those of the articles, so a foreign one gives 404.
  expect((await read("https://example.com/")).status).toBe(404);
});

test("a filled-in form is kept as it came", async () => {
  const form = new FormData();
  form.append("entry.1151619270", "5");
  // An empty answer must be kept as well, and "5" must come back as text, not as a number.
  form.append("entry.104816687", "");
  expect((await server.call("POST /forms/rating-lesson", { body: form })).status).toBe(200);
  expect((await server.call("GET /forms/rating-lesson")).body).toEqual([
    { "entry.1151619270": "5", "entry.104816687": "" },
  ]);
});

/*
 * Tests how pages of news are fetched, checked and joined into one list by the delegate,
 * getTopicsDetail and the list state together. Requests pass a spy on httpClient that leads them
 * to a local server, unless a test queues or sets an answer of its own. The spy is put in place
 * before each test and removed after it, so its recorded calls belong to one test.
 */
import { env } from "@/core/config/env";
import { ActivityState } from "@/core/enums/ActivityState";
import { httpClient } from "@/core/request/httpClient";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { FavoriteTopicReaderDelegate } from "./FavoriteTopicReaderDelegate";
import { getTopicsDetail } from "./getTopicsDetail";
import { ObservableNewsListState } from "./ObservableNewsListState";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
beforeEach(() => {
  // Taken before the spy replaces it, so that the mock calls the real method and not itself.
  const { request } = httpClient;
  jest
    .spyOn(httpClient, "request")
    .mockImplementation((asked) => request({ ...asked, url: asked.url.replace(env.SERVER_URL, server.url) }));
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => server.close());

const open = () => {
  const state = new ObservableNewsListState();
  return { state, delegate: new FavoriteTopicReaderDelegate(state) };
};
const getTopics = ({ newsListArray }: ObservableNewsListState) => newsListArray.map(({ cate }) => cate);

test("learners get articles of their level, and whoever asks for a topic gets that", async () => {
  const { state, delegate } = open();
  // Levels 1 and 2 both become "beginner", as (1 - 1) / 2 and (2 - 1) / 2 round down to 0, and
  // only one alias is asked for.
  await delegate.fetchNewsByCategory([], [1, 2], 20);
  // Needed because every() is true of an empty list: without articles the next check would pass.
  expect(getTopics(state)).not.toHaveLength(0);
  expect(getTopics(state).every((topics) => topics.includes("beginner"))).toBe(true);
  await delegate.fetchNewsByCategory(["culture"], [], 20);
  expect(getTopics(state).every((topics) => topics.includes("culture"))).toBe(true);
});

const getAsked = () => jest.mocked(httpClient.request).mock.calls.map(([{ params }]) => params);
const answer = (data: unknown) => ({ data, status: 200, headers: {} });
/**
 * Has just the fields that an article cannot do without; the schema fills the others with empty
 * values.
 */
const createArticle = (_id: string, url = "https://example.com") => ({ _id, title: "News", url });

test("pages join from page 0 on, one that was listed already is passed over, and a failure keeps the list", async () => {
  const { state, delegate } = open();
  await delegate.fetchNewsByCategory([], [], 2);
  expect(state.newsListArray).toHaveLength(2);
  await state.fetchMore();
  expect(state.newsListArray).toHaveLength(4);
  // One fetchMore makes two requests here: page 1 repeats page 0, so its articles are all known
  // and page 2 is listed in its place.
  expect(getAsked()).toMatchObject([{ curPage: 0 }, { curPage: 1 }, { curPage: 2 }]);
  jest.mocked(httpClient.request).mockRejectedValueOnce(new Error("offline"));
  await state.fetchMore();
  expect(state.fetchState).toBe(ActivityState.ERROR);
  expect(state.newsListArray).toHaveLength(4);
});

test("a service that only repeats itself has no more", async () => {
  // Each page holds the same article, so page 1 is known, and page 2, asked for in its place, is
  // known too, which sets noMore.
  jest.mocked(httpClient.request).mockResolvedValue(answer([createArticle("1")]));
  const { state, delegate } = open();
  await delegate.fetchFavoriteTopic(["nature"], 1);
  await state.fetchMore();
  expect(state.noMore).toBe(true);
});

test("an article that is not whole, or leads to no web page, costs neither the others nor the next page", async () => {
  const whole = { ...createArticle("1"), cate: "nature", urlToImage: null };
  // The first row lacks a title and an address, and the second's address is not a web page, so
  // only the last is kept.
  const rows = [{ _id: "2" }, createArticle("3", "javascript:alert(1)"), whole];
  jest.mocked(httpClient.request).mockResolvedValueOnce(answer(rows));
  expect(await getTopicsDetail({ cateId: [], curPage: 0, limit: 3 })).toMatchObject({
    news: [{ _id: "1", cate: ["nature"], urlToImage: "" }],
    isLast: false,
  });
});

test("a page that is not full is not the last one", async () => {
  // Pages of two, one and no articles, under a limit of 10. The short ones leave noMore false, and
  // only the empty one ends the list.
  const pages = [["1", "2"], ["3"], []].map((ids) => answer(ids.map((id) => createArticle(id))));
  // The answers are used up in this order, one for each request. Since no id comes twice, no page
  // is passed over and none is asked for in its place.
  for (const page of pages) jest.mocked(httpClient.request).mockResolvedValueOnce(page);
  const { state, delegate } = open();
  await delegate.fetchFavoriteTopic(["nature"], 10);
  await state.fetchMore();
  expect([state.newsListArray.length, state.noMore]).toEqual([3, false]);
  await state.fetchMore();
  expect([state.newsListArray.length, state.noMore]).toEqual([3, true]);
});

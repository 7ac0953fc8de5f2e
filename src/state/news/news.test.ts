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
  const { request } = httpClient;
  jest
    .spyOn(httpClient, "request")
    .mockImplementation((asked) => request({ ...asked, url: asked.url.replace(env.SERVER_URL, server.url) }));
});
afterAll(() => server.close());

const open = () => {
  const state = new ObservableNewsListState();
  return { state, delegate: new FavoriteTopicReaderDelegate(state) };
};
const getTopics = ({ newsListArray }: ObservableNewsListState) => newsListArray.map(({ cate }) => cate);

test("learners get articles of their level, and whoever asks for a topic gets that", async () => {
  const { state, delegate } = open();
  await delegate.getNewsByCategory([], [1, 2], 20);
  expect(getTopics(state)).not.toHaveLength(0);
  expect(getTopics(state).every((topics) => topics.includes("beginner"))).toBe(true);
  await delegate.getNewsByCategory(["culture"], [], 20);
  expect(getTopics(state).every((topics) => topics.includes("culture"))).toBe(true);
});

test("pages join, and a failure keeps what is listed", async () => {
  const { state, delegate } = open();
  await delegate.getNewsByCategory([], [], 2);
  expect(state.newsListArray).toHaveLength(2);
  await state.fetchMore();
  expect(state.newsListArray).toHaveLength(4);
  jest.mocked(httpClient.request).mockRejectedValueOnce(new Error("offline"));
  await state.fetchMore();
  expect(state.fetchState).toBe(ActivityState.ERROR);
  expect(state.newsListArray).toHaveLength(4);
});

test("an article that is not whole does not cost the others", async () => {
  const whole = { _id: "1", title: "News", url: "https://example.com", cate: "nature", urlToImage: null };
  jest.mocked(httpClient.request).mockResolvedValueOnce({ data: [{ _id: "2" }, whole] } as never);
  expect(await getTopicsDetail({})).toMatchObject([{ _id: "1", cate: ["nature"], urlToImage: "" }]);
});

import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { createTestCore } from "@/core/saga/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createLearner } from "@/database/testing/createLearner";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { ImageSearchSaga } from "./ImageSearchSaga";
import { readPreview, searchInfo } from "./searchInfo";

const { IMAGE__SEARCH_IMAGES, IMAGE__UPLOAD_IMAGES } = ActionType;

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
beforeEach(() => setFailureReporter(() => {}));

test("pictures are found page by page, and copies of the chosen ones are kept", async () => {
  const { token } = await server.signUp("pictures@example.com");
  const services = await createLearner();
  const { sessionModel } = services.models;
  await services.sharedDb.transaction((transaction) => sessionModel.upsertAccessToken(transaction, token));
  const core = createTestCore(
    { protectedSagas: [(given) => new ImageSearchSaga(given)] },
    { services, env: { API_URL: `${server.url}/api` } },
  );
  await core.signIn();
  const ask = async (type: ActionType, payload: object) =>
    (await core.request(createAction(type, payload))).payload;
  const list = { q: "dog", image_type: "all", safesearch: true };
  const first = await ask(IMAGE__SEARCH_IMAGES, { list, offset: 0 });
  expect(first.images.length).toBeGreaterThan(0);
  const second = await ask(IMAGE__SEARCH_IMAGES, { list, offset: 1 });
  expect(second.images).not.toContainEqual(first.images[0]);
  expect(await ask(IMAGE__SEARCH_IMAGES, { list, offset: 1000 })).toEqual({ images: [], noMore: true });
  const { urls } = await ask(IMAGE__UPLOAD_IMAGES, { images: first.images.slice(0, 2) });
  expect(urls).toHaveLength(2);
});

test("a page is known by the title and pictures that it names for previews", () => {
  const page = `<html><title>Plain &amp; simple</title><link rel="shortcut icon" href="/i.ico">
    <meta property="og:image" content="a.png?x=1&amp;y=2"><META name='twitter:image' content='https://b.example/b.jpg'>`;
  expect(readPreview(page, "https://a.example/dir/page")).toEqual({
    title: "Plain & simple",
    images: ["https://a.example/dir/a.png?x=1&y=2", "https://b.example/b.jpg"],
    favicons: ["https://a.example/i.ico", "https://a.example/favicon.ico"],
  });
  expect(readPreview("", "https://a.example/")).toMatchObject({ title: "", images: [] });
});

test("a page is read once; one that cannot be read gives nothing, and is tried again", async () => {
  const page = '<title>News</title><meta property="og:image" content="/news.png">';
  const answer = jest.spyOn(globalThis, "fetch").mockRejectedValueOnce(new Error("offline"));
  answer.mockImplementation(async () => new Response(page));
  const url = "https://news.example/1";
  expect(await searchInfo(url, true)).toEqual({});
  expect(answer).not.toHaveBeenCalled();
  expect(await searchInfo(url)).toEqual({});
  expect(await searchInfo(url)).toMatchObject({ title: "News", images: ["https://news.example/news.png"] });
  expect(await searchInfo(url)).toMatchObject({ title: "News" });
  expect(answer).toHaveBeenCalledTimes(2);
  answer.mockRestore();
});

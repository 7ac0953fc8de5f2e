/*
 * Checks the picture search against a local test server, and then what happens when requests fail.
 * The first test signs a learner in, searches and uploads over the event bus, and gives the same
 * bus to the selector's delegate, where a found image is picked. The second makes the HTTP client
 * reject, and so needs no answer from the server.
 */
import { ActionType } from "@/core/actions/ActionType";
import { httpClient } from "@/core/request/httpClient";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createLearner } from "@/database/testing/createLearner";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { ImageSearchSaga } from "./ImageSearchSaga";
import { ImageSelectorScreenDelegate, ObservableImageSelectorScreen } from "./ImageSelectorScreenDelegate";
import { getImages, getSingleImage } from "./imageSearch";

const { IMAGE__SEARCH_IMAGES, IMAGE__UPLOAD_IMAGES } = ActionType;

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
// Keeps the failure that the second test provokes on purpose from being reported.
beforeEach(() => setFailureReporter(() => {}));

test("pictures are found page by page, copies of the chosen ones are kept, and only another text drops the picks", async () => {
  const { token } = await server.signUp("pictures@example.com");
  const services = await createLearner();
  const { sessionModel } = services.models;
  // The token is stored before `signIn`, so that the requests below are made as the learner who
  // has just signed up.
  await services.sharedDb.transaction((transaction) => sessionModel.upsertAccessToken(transaction, token));
  const core = createTestCore(
    { protectedSagas: [(given) => new ImageSearchSaga(given)] },
    { services, env: { API_URL: `${server.url}/api` } },
  );
  await core.signIn();
  const list = { q: "dog", image_type: "all", safesearch: true } as const;
  const first = await core.bus.request(IMAGE__SEARCH_IMAGES, { list, offset: 0 });
  expect(first.images.length).toBeGreaterThan(0);
  const second = await core.bus.request(IMAGE__SEARCH_IMAGES, { list, offset: 1 });
  expect(second.images).not.toContainEqual(first.images[0]);
  // An offset far beyond the results is an ordinary end of the list, not a failure.
  expect(await core.bus.request(IMAGE__SEARCH_IMAGES, { list, offset: 1000 })).toEqual({
    images: [],
    noMore: true,
  });
  const { urls } = await core.bus.request(IMAGE__UPLOAD_IMAGES, { images: first.images.slice(0, 2) });
  expect(urls).toHaveLength(2);

  const model = new ObservableImageSelectorScreen("dog");
  const delegate = new ImageSelectorScreenDelegate(
    createFakeScreen({
      eventBus: core.bus,
      observableScreen: model,
      passedProps: { uploadImages: () => {} },
    }),
  );
  delegate.resetSearch();
  await until(() => model.images.items !== null);
  delegate.toggleSelect(first.images[0]?.id ?? 0);
  // The text is still "dog", so this second reset has to keep the one pick.
  delegate.resetSearch();
  expect(model.selectedImages).toHaveLength(1);
  delegate.onChangeInput("cat");
  // With "cat" as the text, the picks must be gone at once: the next line doesn't wait for the
  // search.
  delegate.resetSearch();
  expect(model.selectedIds.size).toBe(0);
  // Lets the last search finish before the test ends.
  await until(() => model.images.items !== null);
});

test("a search that fails doesn't say that there are no pictures; what only wants to be decorated does without", async () => {
  jest.spyOn(httpClient, "request").mockRejectedValue(new Error("500"));
  await expect(getImages("dog")).rejects.toThrow("500");
  // The same rejection reaches `getSingleImage`, which catches it and answers with an empty text.
  expect(await getSingleImage("dog")).toBe("");
});

/*
 * Runs the video sagas against a real local server and a learner's database, and checks their
 * answers as a screen would get them. Tests send actions with ask and compare what comes back, at
 * times also with the stores. They share one server, but each opens its own app.
 */
import { ActionType } from "@/core/actions/ActionType";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { startTestServer, type TestServer } from "../../local-server/testing/startTestServer";
import { ownVideos } from "../../local-server/video/ownVideos";
import { VideoApi } from "./catalogue/VideoApi";
import { VideoDetailDelegate } from "./catalogue/VideoDetailDelegate";
import { WatchedVideoDelegate } from "./detail/WatchedVideoDelegate";
import { getVideoAddress } from "./links/getVideoAddress";
import { openVideoApp } from "./testing/openVideoApp";

/**
 * Started once for the whole run and closed at the end; tests may read its catalogue but should
 * not count on being alone there.
 */
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * A function, so that it runs inside a test, after beforeAll has set the server.
 */
const openApp = () => openVideoApp(server);

test("a video goes on where the learner left it, and is listed once", async () => {
  const { ask, bus, rootStore } = await openApp();
  const { setStore, userStore } = rootStore;
  const record = await new VideoDetailDelegate(rootStore).fetchVideoById("why-whales-sing");
  const video = convertToObservableVideoDetail(record!);
  // Plays one visit: open, save where it ended, wait for the writing. Each visit has a new
  // delegate, so the place cannot come from a field of the last one.
  const watch = async (end: number) => {
    const watched = new WatchedVideoDelegate(bus, setStore, userStore);
    const start = await watched.open(video.videoId);
    watched.save(video, { seconds: end, duration: video.seconds, isFinished: false });
    // Lists are read beside the writing, but this is answered after it.
    await ask(ActionType.VIDEO__BY_ID_FETCH, { id: "" });
    // Read before this visit saved anything, so it tells where the visit before it ended.
    return start;
  };
  // Nothing is kept yet, so it starts at 0. The 12.7 saved here comes back as 12 in the next
  // visit, in whole seconds.
  expect(await watch(12.7)).toBe(0);
  expect(await watch(30)).toBe(12);
  expect(await watch(0)).toBe(30);
  // Three visits must leave one entry in the set of watched videos, not three.
  const { vocabularyList } = await ask(ActionType.VIDEO__ALL_FETCH, { setId: setStore.watched!.setId });
  expect(vocabularyList).toHaveLength(1);
  expect(
    await ask(ActionType.VIDEO__ALL_VOCABULARY_FETCH, {
      ids: [video.videoId],
      setId: setStore.watched!.setId,
    }),
  ).toEqual(vocabularyList);
});

test("the catalogue is searched by category, and rows go on where they ended", async () => {
  const { ask } = await openApp();
  const search = { text: "", after: "", number: 1, pos: 0 };
  // Without categories the answer is one page with a total; with them, as below, it is a list with
  // a row for each category asked for.
  const whole = await ask(ActionType.GO_VIDEO__SEARCH, { ...search, options: {} });
  expect(whole.data).toMatchObject({
    total: ownVideos.length,
    hasNextPage: true,
    list: [expect.any(Object)],
  });
  const byCategory = await ask(ActionType.GO_VIDEO__SEARCH, {
    ...search,
    options: { categories: ["7", "13"] },
  });
  expect(byCategory.data).toMatchObject([
    { catId: "7", list: [{ _id: "breakfast-at-the-cafe" }] },
    { catId: "13", list: [{ _id: "why-whales-sing" }] },
  ]);
  const { categoryList } = await ask(ActionType.GO_CATEGORY__FETCH);
  // The optional argument tells, by category id, where a row ended, so that the next call goes on
  // from there.
  const rows = (after?: Record<string, string>) =>
    ask(ActionType.GO_VIDEO_BY_CATEGORY__FETCH, {
      settings: { favorite: ["7"], level: [1, 2], after },
      allCategoryList: categoryList,
    });
  const { data, clipsCache } = await rows();
  expect(data).toMatchObject([{ id: "7", more: false, after: "" }]);
  // The cache has the videos of the row by id, in the same order.
  expect(Object.keys(clipsCache)).toEqual(data[0]?.list.map(({ _id }) => _id));
  // Row 7 had no more to give, so going on from the place it returned brings an empty list and not
  // the first videos again.
  expect((await rows({ 7: "" })).data[0]?.list).toEqual([]);

  const open = async (id: string) => (await ask(ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH, { id })).data;
  expect(await open("out-and-about")).toMatchObject({ courseID: "out-and-about", units: expect.any(Array) });
  // An unknown course is answered with an error mark; the ask itself does not fail.
  expect(await open("gone")).toEqual({ error: true });
});

test("a word finds its video again by the address that it keeps", async () => {
  const { ask } = await openApp();
  const find = async (address: string) => (await ask(ActionType.VIDEO__BY_ADDRESS_FETCH, { address })).video;
  const { list } = await VideoApi.findVideos({ text: "whales" });
  // The address made from a found video must lead back to the same video, or a saved word would
  // lose its source.
  expect(await find(getVideoAddress(list[0]!))).toEqual({
    videoId: "why-whales-sing",
    title: "Why whales sing",
  });
  // An address that fits no video gives undefined, while a YouTube one is answered with the id
  // from its "v" parameter.
  expect(await find("https://videos.example/gone.mp4")).toBeUndefined();
  expect(await find("https://www.youtube.com/watch?v=abcdefghijk")).toMatchObject({ videoId: "abcdefghijk" });
});

test("what to watch and to search for comes from the services, and a word from all videos", async () => {
  const { ask } = await openApp();
  const recommended = await ask(ActionType.API_YT__RECOMMEND, {
    lang: "en",
    _limit: 2,
    _sort: "updated_at:DESC",
  });
  expect(recommended.data).toHaveLength(2);
  const suggested = await ask(ActionType.API_YT__SUGGEST, { text: "learn en", hl: "en", gl: "US" });
  expect(suggested.data).toContainEqual(expect.stringContaining("learn en"));
  const hunted = await ask(ActionType.API_VIDEO__SEARCH_WORD, { text: "half past five" });
  // The phrase is looked for in what is said, and the video comes with the one place where it was
  // found.
  expect(hunted.data).toMatchObject([{ _id: "an-umbrella-for-two", hits: [expect.any(Object)] }]);
});

test("games and audio books of a clip are kept apart", async () => {
  const { ask, rootStore } = await openApp();
  const clip = { videoId: "v", cutClipId: "c" };
  const progress = { quiz: { point: 10, timeSpend: 5 } };
  await ask(ActionType.VIDEO_GAME__PROGRESS_SAVE, { ...clip, progress });
  const audioBookItem = { title: "My voice", pathAudioArr: [{ path: "a" }, { path: "b" }] };
  await ask(ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE, { ...clip, hasAudioBook: true, audioBookItem });
  expect(await ask(ActionType.VIDEO_GAME__PROGRESS_FETCH, clip)).toEqual({ ...clip, progress });
  expect(rootStore.setStore.videoGameProgress?.progress).toEqual(progress);
  // Asked for without the clip, the progress is empty: what was saved for clip "c" does not count
  // for the video as a whole.
  expect((await ask(ActionType.VIDEO_GAME__PROGRESS_FETCH, { videoId: "v" })).progress).toEqual({});

  const books = await ask(ActionType.AUDIO__BOOK_ALL_FETCH);
  expect(books).toMatchObject({ totalCategory: 1, totalWord: 1 });
  // The book is listed under its clip's id, and totalCount 2 stands for its two recordings.
  expect(books.categoryList[0]).toMatchObject({ id: "c", categoryName: "My voice", totalCount: 2 });
  // Here "id" is the video's; the clip is named beside it. Its only book gone, the category goes
  // too.
  await ask(ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH, { id: "v", cutClipId: "c" });
  expect((await ask(ActionType.AUDIO__BOOK_ALL_FETCH)).categoryList).toEqual([]);
});

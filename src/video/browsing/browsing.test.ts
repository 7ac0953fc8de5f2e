/*
 * Runs the video browsing screens and their delegates against a local server. One server is shared
 * by the tests, while each test opens an app of its own through openVideoApp, directly or by way
 * of openList or openTab. A test then drives a delegate or publishes an action on the bus, waits
 * until the observable state shows the outcome, and reads the state or the calls recorded by the
 * fake navigator and dialogs. Spies on VideoApi, the bus or fetch stand in where an answer must
 * come late or fail.
 */
import { runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { constants } from "@/core/tables/constants";
import { levels } from "@/core/tables/levels";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { CodedError } from "@/core/utils/CodedError";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { VideoApi } from "../catalogue/VideoApi";
import { WatchedVideoDelegate } from "../detail/WatchedVideoDelegate";
import { openVideoApp } from "../testing/openVideoApp";
import { GoVideoListScreenDelegate, ObservableGoVideoListScreen } from "./category/GoVideoListScreenDelegate";
import { toCollection } from "./collection/CourseDelegate";
import { CourseDetailScreenDelegate } from "./collection/CourseDetailScreenDelegate";
import { describeCollection } from "./collection/describeCollection";
import { ObservableCourseDetailScreen } from "./collection/ObservableCourseDetailScreen";
import { GoVideoDelegate, GoVideoListType } from "./lists/GoVideoDelegate";
import {
  MaterialScreenDelegate,
  MaterialTab,
  ObservableMaterialScreen,
} from "./material/MaterialScreenDelegate";

let server: TestServer;
// Started once for the whole file, so the tests must not rely on the server being untouched by
// earlier ones.
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Gives a list delegate with its state and two helpers. The settle helper waits for the fetch
 * state to leave ACTIVE, so it has to be called after a fetch was begun; with nothing running it
 * resolves at once.
 */
async function openList() {
  const { bus, rootStore } = await openVideoApp(server);
  const state = new ObservableGoVideoListState();
  const delegate = new GoVideoDelegate(bus, rootStore.setStore, state);
  const settle = () => when(() => state.fetchState !== ActivityState.ACTIVE);
  return { state, delegate, settle, getIds: () => [...(state.videoList?.keys() ?? [])] };
}

test("a list grows page by page until its end", async () => {
  const { state, delegate, settle, getIds } = await openList();
  delegate.fetch(GoVideoListType.RECENTLY, { number: 6 });
  await settle();
  expect(getIds()).toHaveLength(6);
  // Goes on until the state itself says that there is no more. The distinct ids must then equal
  // the total count, which fails if a page is skipped or the end is declared too early.
  while (!state.noMore) await state.fetchMore();
  expect(new Set(getIds()).size).toBe(state.totalCount);
});

test("hits of an earlier search do not come among those of the newest", async () => {
  const { delegate, settle, getIds } = await openList();
  // Fetched before the spy is set, and checked not to be empty: with no hits to leak in, the test
  // would prove nothing.
  const late = await VideoApi.findVideos({ text: "whale" });
  expect(late.list).not.toEqual([]);
  // Only the first search gets this slow answer. It is held back until the newer search has put
  // rows in the list, which is the moment when stale hits could be mixed in; the second search
  // reaches the real method.
  jest.spyOn(VideoApi, "findVideos").mockImplementationOnce(async () => {
    await when(() => getIds().length > 0);
    return late;
  });
  delegate.searchVideo({ text: "whale" });
  delegate.reset();
  delegate.searchVideo({ text: "train coast" });
  await settle();
  // The list settles as soon as the newer search is done, while the held answer is released only
  // by its rows. Waiting for idle lets that answer arrive before the ids are read.
  await whenIdle();
  expect(getIds()).toEqual(["last-train-to-the-coast"]);
});

test("a search by topics lists the one with the most hits, and another when it is chosen", async () => {
  const { state, delegate, settle, getIds } = await openList();
  // A page size of 1 keeps the first page short, so that fetchMore has something to add when the
  // topic holds more than one video.
  const search = () => delegate.searchVideo({ text: "", options: { categories: ["3", "11"] }, number: 1 });
  search();
  await settle();
  const counts = state.categoriesFilterLayout;
  // Sorted for the comparison because the order depends on the hits; as strings, "11" comes before
  // "3".
  expect(counts.map(({ catId }) => catId).sort()).toEqual(["11", "3"]);
  expect(state.catId).toBe(counts[0]?.catId);
  await state.fetchMore();
  // Two pages of one video give two rows, or a single row if the topic has only one hit.
  expect(getIds()).toHaveLength(Math.min(counts[0]!.total, 2));
  const other = counts[1]!;
  // The other topic is handed to reset, and the very same search is then repeated. The choice has
  // to outlast the reset and win over the topic with the most hits.
  delegate.reset(other.catId);
  search();
  await settle();
  expect([state.catId, state.totalCount]).toEqual([other.catId, other.total]);
  // Choosing a topic narrows the list but leaves the counts of both topics, and their order, as
  // they were.
  expect(state.categoriesFilterLayout).toEqual(counts);
});

/**
 * Starts the Watch tab without showing it. Tests that need it on screen call onAppear themselves,
 * which lets others check what already works before that.
 */
async function openTab() {
  const app = await openVideoApp(server);
  const model = new ObservableMaterialScreen(MaterialTab.WATCH);
  const navigator = createFakeNavigator();
  const delegate = new MaterialScreenDelegate(
    createFakeScreen({
      eventBus: app.bus,
      rootStore: app.rootStore,
      observableScreen: model,
      navigatorDelegate: navigator,
    }),
  );
  delegate.start();
  return { ...app, feed: model.home, delegate, navigator };
}

/**
 * Records a video as watched for 3 of 30 seconds. Whether it counts as finished is taken from the
 * argument and not worked out from the seconds. The result of openTab can be passed as well, since
 * it spreads the app into itself.
 */
async function watch(
  { bus, rootStore }: Awaited<ReturnType<typeof openVideoApp>>,
  _id: string,
  isFinished: boolean,
) {
  const watched = new WatchedVideoDelegate(bus, rootStore.setStore, rootStore.userStore);
  await watched.open(_id);
  watched.save(convertToObservableVideoDetail({ _id, title: _id }), { seconds: 3, duration: 30, isFinished });
  // It is answered after the saving.
  await watched.open(_id);
}

test("the feed shows what was watched, and follows the topics that are chosen anywhere", async () => {
  const logEvent = jest.spyOn(RemoteLogger, "logEvent");
  const tab = await openTab();
  const { feed, delegate, rootStore } = tab;
  const { videoByCategory, watchedVideos } = feed;
  delegate.onAppear();
  // The random clips are awaited before the rows are read; reading straight after onAppear would
  // catch a feed still being filled.
  await until(() => feed.randomClips.length > 0);
  const rows = feed.listVideoScroll.map(({ _id }) => _id);
  expect(rows.slice(0, 5)).toEqual([
    "highLight",
    "youtubeConnect",
    "courseInHome1",
    "recentlyWatched",
    "category",
  ]);
  expect(rows.filter((id) => id === "videoList")).toHaveLength(4);

  // The tab is left before the video is watched, so the next onAppear is a return to the feed,
  // which must pick up the new record.
  delegate.onDisappear();
  await watch(tab, "why-whales-sing", false);
  // Forgets the events of the first showing, so the load event expected below can only come from
  // the return.
  logEvent.mockClear();
  delegate.onAppear();
  await until(() => watchedVideos.videoList?.has("why-whales-sing"));
  expect(logEvent).toHaveBeenCalledWith("kest_video_recent_watch_load", { duration: expect.any(Number) });

  const times = { createdAt: new Date(), updatedAt: new Date(), firstSyncedAt: null, lastSyncedAt: null };
  // Changes the topics in the user store and not through the tab, as another screen would. No
  // refresh or onAppear follows, so the feed has to react to the store by itself.
  runInAction(() =>
    rootStore.userStore.existingCurrentUser.update({
      extraData: [{ dataName: UserExtraDataName.USER_FAVORITE_TOPIC, dataValue: ["11"], ...times }],
    }),
  );
  await until(() => videoByCategory.videoListArray.length === 1);
  expect(videoByCategory.videoListArray).toMatchObject([{ id: "11" }]);
});

test("the feed is loaded again when the server has heard of a watched video, which goes out after the settings", async () => {
  const { bus, delegate, rootStore } = await openTab();
  const { learningState } = rootStore.learningInfoStore;
  delegate.onAppear();
  // The spy still runs the real refresh and merely counts its calls.
  const refresh = jest.spyOn(delegate.home, "refresh");
  // Publishes the two actions in the order named in the title and notes the running total after
  // each, which shows which of them caused a refresh. The totals are never cleared, so a result of
  // [1, 2] means that the second action added one.
  const sendAll = () => {
    const counts: number[] = [];
    for (const action of [
      createAction(ActionType.USER__UPLOAD_USER_SUCCEEDED, { noMore: true }),
      createAction(ActionType.SYNC__SYNC_COMPLETED, { needUpdateMyLibraryScreen: false, hasFailed: false }),
    ]) {
      bus.publish(action);
      counts.push(refresh.mock.calls.length);
    }
    return counts;
  };
  // In the first round the upload of the user brings one refresh and the completed sync adds none,
  // as no watched video is counted yet.
  expect(sendAll()).toEqual([1, 1]);
  runInAction(() => {
    // The server time is set before the next line reads today, so that the daily entry is filed
    // under the day the state then goes by.
    learningState.setTimeServer(new Date().toISOString());
    learningState.dailyInfos = [{ dayNum: learningState.today, numVideos: 1 }];
  });
  // With a video counted for today, it is now the completed sync that refreshes. The round after
  // it stays at 2: the same video does not load the feed again.
  expect(sendAll()).toEqual([1, 2]);
  expect(sendAll()).toEqual([2, 2]);
});

test("the top of the feed is loaded before the tab is opened, and a failed refresh leaves the rows", async () => {
  const { feed, delegate, bus, rootStore } = await openTab();
  // Published while the tab has not appeared, so the highlights and the courses must come from
  // this task alone.
  bus.publish(createAction(ActionType.TASK__FETCH_WATCH));
  await until(
    () => feed.highLightVideos.videoList?.size && rootStore.categoryStore.featureCourseList.length > 0,
  );

  delegate.onAppear();
  await until(() => feed.randomClips.length > 0);
  const rows = feed.listVideoScroll;
  // Rejects every call until it is restored, so no part of the refresh that uses findVideos can
  // succeed.
  const failing = jest
    .spyOn(VideoApi, "findVideos")
    .mockRejectedValue(new CodedError(ErrorCode.GENERAL__NETWORK_ERROR));
  delegate.home.refresh();
  // Waits for the error to reach the state; comparing earlier would only show that the rows had
  // not changed yet.
  await until(() => feed.videoByCategory.fetchState.get() === ActivityState.ERROR);
  failing.mockRestore();
  expect(feed.listVideoScroll).toEqual(rows);
});

// The first two types are offered videos without any plan, while type3 is offered them only when
// its plan is the home screen.
test.each([
  ["type1", undefined, true],
  ["type2", undefined, true],
  ["type3", undefined, false],
  ["type3", ScreenName.HOME_SCREEN, true],
])(
  "a new learner of %s, with a plan for %s, is offered first videos: %s",
  async (typeLearning, firstMaterial, isOffered) => {
    const { feed, delegate, navigator, rootStore } = await openTab();
    runInAction(() => {
      rootStore.onboardingSettingStore.onboardingSetting = { typeLearning, firstMaterial };
    });
    delegate.onAppear();
    // Once the highlights are in, an offer has had its chance, so a count of 0 is not just a look
    // taken too soon.
    await until(() => feed.highLightVideos.videoList?.size);
    expect(navigator.showLightBox).toHaveBeenCalledTimes(isOffered ? 1 : 0);
  },
);

// For level 6 the difficulties 1, 3, 7 and 5 are 5, 3, 1 and 1 away, which gives 7, 5, 3, 1. Of
// the two at equal distance, 7 also comes first in the input.
test("the first videos begin with those nearest to the learner's level, in whatever order they come", async () => {
  const { delegate, navigator, rootStore } = await openTab();
  runInAction(() => {
    rootStore.onboardingSettingStore.onboardingSetting = { typeLearning: "type1" };
    // The videos are put in the store beforehand, so the offer is made within onAppear and can be
    // read without waiting.
    rootStore.globalVarStore.dataStorage = {
      highLightVideos: [1, 3, 7, 5].map((difficulty) => ({ _id: String(difficulty), difficulty })),
    };
    rootStore.userStore.existingCurrentUser.update({
      extraData: [{ dataName: UserExtraDataName.USER_LEVEL, dataValue: 6 }] as never,
    });
  });
  delegate.onAppear();
  const { videos } = navigator.showLightBox.mock.calls[0]![1] as { videos: { videoId: string }[] };
  expect(videos.map(({ videoId }) => videoId)).toEqual(["7", "5", "3", "1"]);
});

// Never having chosen differs from having chosen nothing: without the setting the learner is asked
// once, but an empty list counts as an answer.
test.each([
  [undefined, 1],
  [[], 0],
  [["11"], 0],
])("a learner with the topics %j is asked for them %d times", async (dataValue, times) => {
  const { delegate, navigator, rootStore } = await openTab();
  if (dataValue)
    runInAction(() =>
      rootStore.userStore.existingCurrentUser.update({
        extraData: [{ dataName: UserExtraDataName.USER_FAVORITE_TOPIC, dataValue }] as never,
      }),
    );
  delegate.onAppear();
  // Other screens may be pushed as well, so only the pushes of the topic screen are counted.
  const asked = navigator.push.mock.calls.filter(([name]) => name === ScreenName.FAVORITE_TOPIC_SCREEN);
  expect(asked).toHaveLength(times);
});

test("a document from another app is imported under its name, but only from the device", async () => {
  const { bus, navigator } = await openTab();
  // The name is decoded and cut at the last separator: "primary%3ADownload%2FNotes.pdf" becomes
  // "primary:Download/Notes.pdf" and then "Notes.pdf", and without a folder the cut falls at the
  // colon. Entries without a name must open nothing, which covers a web address and a path without
  // a scheme.
  const names: [uri: string, name?: string][] = [
    ["file:///Inbox/A%20story.pdf", "A story.pdf"],
    ["content://documents/document/primary%3ADownload%2FNotes.pdf", "Notes.pdf"],
    ["content://documents/document/primary%3ANotes.pdf", "Notes.pdf"],
    ["https://example.com/a.pdf"],
    ["documents/user.db"],
  ];
  for (const [uri, name] of names) {
    // Cleared for each address, so an import opened for an earlier one is not counted again.
    navigator.showLightBox.mockClear();
    bus.publish(createAction(ActionType.UPLOAD_PDF, { data: uri }));
    const opened = navigator.showLightBox.mock.calls.map(([, passed]) => passed);
    // The address is passed on still encoded; only the name is decoded. An empty list matches only
    // if no box was opened.
    expect(opened).toMatchObject(name ? [{ pdf: { name, uri } }] : []);
  }
});

test("a page from another app opens in the reader, though the tab was never shown, but only from the web", async () => {
  const { bus, navigator } = await openTab();
  for (const data of ["javascript:alert(1)", "file:///user.db", "https://example.com/story"])
    bus.publish(createAction(ActionType.OPEN_WEB, { data }));
  // The whole list of calls is compared, so this also proves that the script and file addresses
  // pushed nothing.
  expect(navigator.push.mock.calls).toEqual([
    [ScreenName.READER_SEARCH_SCREEN, { site: { url: "https://example.com/story" } }],
  ]);
});

test("a category is sifted by what was watched, and its levels are counted", async () => {
  const app = await openVideoApp(server);
  const { bus, rootStore } = app;
  const model = new ObservableGoVideoListScreen();
  const passedProps = { type: GoVideoListType.CATEGORY_ID, genre: "11", displayName: "Nature" };
  const delegate = new GoVideoListScreenDelegate(
    createFakeScreen({ eventBus: bus, rootStore, passedProps, observableScreen: model }),
  );
  // Saved before the screen starts, so the record is there when the screen loads what was watched.
  await watch(app, "why-whales-sing", true);
  delegate.start();
  delegate.onAppear();
  delegate.toggleFilter();
  // Three results are needed before the filter makes sense: the level totals, the videos and the
  // watched records. Without the last, a video could still pass for unseen.
  await until(() => model.totals && model.shownVideos && model.watchedVideos.items);
  // Kept while no status is chosen, as the full list against which the totals and the filtered
  // lists are measured.
  const all = model.shownVideos!;
  for (const { id } of levels)
    expect(model.totals![id]).toBe(all.filter(({ difficulty }) => difficulty === id).length);

  const { watched, new: unseen } = constants.statusList;
  model.filter.toggleStatus(watched);
  expect(model.shownVideos).toMatchObject([{ _id: "why-whales-sing" }]);
  // The first status is switched off before the other is switched on, so each is tested alone.
  // Unseen is then the full list less the one watched video.
  model.filter.toggleStatus(watched);
  model.filter.toggleStatus(unseen);
  expect(model.shownVideos).toHaveLength(all.length - 1);
});

describe("a collection", () => {
  // Opens a collection of which only the id and a title are known, and starts loading it without
  // waiting. Each call builds a new screen on the given app, so a test can open the same
  // collection twice and see what was stored.
  function open({ bus, rootStore }: Awaited<ReturnType<typeof openVideoApp>>, courseID: string) {
    const model = new ObservableCourseDetailScreen(toCollection({ courseID, title: "100 % fun" }));
    const navigator = createFakeNavigator();
    const dialogs = createFakeDialogs();
    const delegate = new CourseDetailScreenDelegate(
      createFakeScreen({
        eventBus: bus,
        rootStore,
        observableScreen: model,
        navigatorDelegate: navigator,
        dialogDelegate: dialogs,
      }),
    );
    delegate.initData();
    return { model, delegate, favorite: delegate.favoriteDelegate, navigator, dialogs };
  }

  test("stays at the chosen unit, counts only finished videos, and starts at its beginning", async () => {
    const app = await openVideoApp(server);
    const { model, delegate, navigator } = open(app, "out-and-about");
    await until(() => model.unit);
    const second = model.course.units![1]!;
    // The second unit is chosen because the reload on onAppear must not fall back to the first.
    delegate.onSetUnit(second);
    await watch(app, "breakfast-at-the-cafe", true);
    await watch(app, "last-train-to-the-coast", false);
    delegate.onAppear();
    // Both records have to be there, finished or not; only the count in the details below tells
    // them apart, with 1 of 4 although two were opened.
    await until(() => model.viewing.size === 2);
    expect(model.unit).toBe(second);
    expect(describeCollection(model.course, model.viewing).details).toEqual([
      "2 units · 4 videos · 3 minutes",
      "1 / 4 chapters watched",
    ]);
    // Leads to the breakfast video although it is finished and the second unit is the chosen one.
    delegate.gotoDetailByStatus();
    expect(navigator.push.mock.lastCall?.[1]).toMatchObject({ video: { videoId: "breakfast-at-the-cafe" } });
  });

  test("is kept among the favourites, taken out, and kept again, whatever a second tap does", async () => {
    const app = await openVideoApp(server);
    const { model, favorite } = open(app, "curious-minds");
    for (const isFavorited of [true, false, true]) {
      // The second tap comes while the first is still being saved and must not undo it: each pair
      // of taps changes the state exactly once.
      favorite.toggleAddFavourite();
      favorite.toggleAddFavourite();
      await until(() => model.isFavorited === isFavorited);
    }
    // A fresh screen on the same app has to find the favourite in what was stored, under the same
    // id as the first screen holds.
    const again = open(app, "curious-minds");
    await until(() => again.model.isFavorited);
    expect(again.model.vocabularyId).toBe(model.vocabularyId);
  });

  test("that could not be kept says so, and can be kept at the next try", async () => {
    const app = await openVideoApp(server);
    const { model, favorite, dialogs } = open(app, "curious-minds");
    // Only the next request on the bus fails; the second try goes through to the real one.
    jest.spyOn(app.bus, "request").mockRejectedValueOnce(new Error("The device is full."));
    await favorite.toggleAddFavourite();
    expect(dialogs.showSaveFailedDialog).toHaveBeenCalledTimes(1);
    expect(model.isFavorited).toBe(false);
    await favorite.toggleAddFavourite();
    // Still one call in total, so the successful try showed no dialog.
    expect(dialogs.showSaveFailedDialog).toHaveBeenCalledTimes(1);
    expect(model.isFavorited).toBe(true);
  });

  test("that is gone is told apart from one that could not be fetched", async () => {
    const app = await openVideoApp(server);
    const gone = open(app, "none-such").model;
    await until(() => gone.fetchState === ActivityState.NOT_FOUND);
    // Makes a single fetch fail with 503. That must end in ERROR, which can be tried again, and
    // not in NOT_FOUND.
    jest.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response("", { status: 503 }));
    const { model, delegate } = open(app, "coffee-and-tea");
    await until(() => model.fetchState === ActivityState.ERROR);
    delegate.initData();
    // Works because initData sets the state to ACTIVE before it returns; otherwise the old ERROR
    // would end the wait at once. The retry reaches the server, which does not have this
    // collection.
    await until(() => model.fetchState !== ActivityState.ACTIVE);
    expect(model.fetchState).toBe(ActivityState.NOT_FOUND);
  });

  test("without an id cannot be kept", async () => {
    const { favorite, dialogs } = open(await openVideoApp(server), "");
    // Not awaited: the missing id has to be noticed before anything is saved, so the message is
    // there right after the tap.
    favorite.toggleAddFavourite();
    expect(dialogs.show).toHaveBeenCalledWith(expect.objectContaining({ message: "Course not found" }));
  });
});

import { runInAction, when } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { GoVideoListType } from "@/core/enums/GoVideoListType";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { Observer } from "@/core/observer/Observer";
import { whenIdle } from "@/core/testing/whenIdle";
import { AddVideoDelegate } from "@/dictionary/videos/AddVideoDelegate";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { WatchedVideoDelegate } from "../detail/WatchedVideoDelegate";
import { openVideoApp } from "../testing/openVideoApp";
import { FavoriteCollectionDelegate } from "./collection/FavoriteCollectionDelegate";
import { ObservableCourseDetailScreen } from "./collection/ObservableCourseDetailScreen";
import { toCollection } from "./collection/toCollection";
import { HomeScreenDelegate } from "./home/HomeScreenDelegate";
import { ObservableHomeFeed } from "./home/ObservableHomeFeed";
import { AddPlayListDelegate } from "./lists/AddPlayListDelegate";
import { GoVideoDelegate } from "./lists/GoVideoDelegate";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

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
  await state.fetchMore();
  expect(new Set(getIds()).size).toBe(10);
  expect([state.totalCount, state.noMore]).toEqual([10, true]);
});

test("hits of an earlier search do not come among those of the newest", async () => {
  const { delegate, settle, getIds } = await openList();
  delegate.searchVideo({ text: "whale" });
  delegate.reset();
  delegate.searchVideo({ text: "train" });
  await settle();
  await whenIdle();
  expect(getIds()).toEqual(["last-train-to-the-coast"]);
});

test("a search by topics lists the one with the most hits, and another when it is chosen", async () => {
  const { state, delegate, settle, getIds } = await openList();
  const search = () => delegate.searchVideo({ text: "", options: { categories: ["3", "11"] }, number: 1 });
  search();
  await settle();
  const counts = state.categoriesFilterLayout;
  expect(counts.map(({ catId }) => catId).sort()).toEqual(["11", "3"]);
  expect(state.catId).toBe(counts[0]?.catId);
  await state.fetchMore();
  expect(getIds()).toHaveLength(Math.min(counts[0]!.total, 2));
  const other = counts[1]!;
  delegate.reset(other.catId);
  search();
  await settle();
  expect([state.catId, state.totalCount]).toEqual([other.catId, other.total]);
  expect(state.categoriesFilterLayout).toEqual(counts);
});

test("the feed shows what was watched, and follows the topics that are chosen anywhere", async () => {
  const { bus, rootStore } = await openVideoApp(server);
  const { userStore, setStore, categoryStore } = rootStore;
  const feed = new ObservableHomeFeed();
  const navigator = createFakeNavigator();
  new HomeScreenDelegate(bus, new Observer(), feed, rootStore, navigator).firstGet();
  const { videoByCategory, watchedVideos, recentlyAddedVideos, highLightVideos } = feed;
  await when(() => feed.randomClips.length > 0 && categoryStore.featureCourseList.length > 0);
  expect(highLightVideos.videoList?.size).toBeGreaterThan(0);
  const rows = feed.listVideoScroll.map(({ _id }) => _id);
  expect(rows.slice(0, 5)).toEqual([
    "highLight",
    "youtubeConnect",
    "courseInHome1",
    "recentlyWatched",
    "category",
  ]);
  expect(rows.filter((id) => id === "videoList")).toHaveLength(4);

  await when(() => Boolean(recentlyAddedVideos.videoList));
  const [video] = recentlyAddedVideos.videoList!.values();
  const watched = new WatchedVideoDelegate(bus, setStore, userStore);
  await new Promise((resolve) => watched.open(video!._id, resolve));
  watched.save(convertToObservableVideoDetail(video!), 5);
  await when(() => watchedVideos.videoList?.has(video!._id) === true);

  const topics = { dataName: UserExtraDataName.USER_FAVORITE_TOPIC, dataValue: ["11"] };
  runInAction(() => userStore.currentUser?.update({ extraData: [topics] } as never));
  await when(() => videoByCategory.videoListArray.length === 1);
  expect(videoByCategory.videoListArray).toMatchObject([{ id: "11" }]);
});

test("a collection is kept among the favourites, taken out, and kept again", async () => {
  const { bus, rootStore } = await openVideoApp(server);
  const { setStore, userStore } = rootStore;
  const open = () => {
    const model = new ObservableCourseDetailScreen("c", toCollection({ courseID: "c1", title: "100 % fun" }));
    const playLists = new AddPlayListDelegate(bus, userStore);
    const delegate = new FavoriteCollectionDelegate(
      bus,
      model,
      setStore,
      new AddVideoDelegate(bus),
      playLists,
    );
    delegate.load();
    return { model, delegate };
  };
  const { model, delegate } = open();
  for (const isFavorited of [true, false, true]) {
    delegate.toggleAddFavourite();
    await when(() => model.isFavorited === isFavorited);
  }
  const again = open();
  await when(() => again.model.isFavorited);
  expect(again.model.vocabularyId).toBe(model.vocabularyId);
});

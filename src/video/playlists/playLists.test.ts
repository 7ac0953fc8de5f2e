/*
 * Runs the playlist delegates against a local test server, without drawing any screen. The tests
 * share that server, and open the app anew for each case. Since the delegates start saves and
 * loads without handing back a promise, the tests wait until the observed state has changed before
 * they go on. They cover making and filling playlists, their order, the kept videos, and finding
 * earlier lists again.
 */
import { observable, runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { SetType } from "@/core/enums/SetType";
import { until } from "@/core/testing/until";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { AddPlayListDelegate } from "../browsing/lists/AddPlayListDelegate";
import { GoVideoDelegate } from "../browsing/lists/GoVideoDelegate";
import { openVideoApp } from "../testing/openVideoApp";
import { ObservablePlayListAddScreen, PlayListAddScreenDelegate } from "./add/PlayListAddScreenDelegate";
import { ObservableVideoMyListScreen, VideoMyListScreenDelegate } from "./kept/VideoMyListScreenDelegate";
import { ListedVideoDelegate } from "./ListedVideoDelegate";
import { PlayListDelegate } from "./PlayListDelegate";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Gives a bus and a store, and a way to open several sheets over them, as if the learner added one
 * video after another.
 */
async function open() {
  const { bus, rootStore } = await openVideoApp(server);
  const openSheet = (_id: string, goToPlayList = jest.fn()) => {
    // The title has characters that could suffer when it is packed and read back. The duration of
    // 62 is one minute and two seconds, which a later test expects as "1:02".
    const video = convertToObservableVideoDetail({ _id, title: "100 % fun: [one]", duration: 62 });
    const model = new ObservablePlayListAddScreen();
    const delegate = new PlayListAddScreenDelegate(
      createFakeScreen({
        eventBus: bus,
        rootStore,
        passedProps: { video, goToPlayList },
        observableScreen: model,
      }),
    );
    // Not waited for: each test waits for the state that it needs.
    delegate.loadAllPlayList();
    return { model, delegate, goToPlayList };
  };
  return { bus, rootStore, openSheet };
}

test("a new playlist holds the video at once; a tap takes it out, another puts it back", async () => {
  const { openSheet } = await open();
  const { model, delegate, goToPlayList } = openSheet("v1");
  // A name of blanks counts as empty, so create must not start a save.
  delegate.setName("  ");
  delegate.create();
  expect(delegate.isSaving()).toBe(false);
  delegate.setName(" Travel ");
  delegate.create();
  // The second call comes while the first is still saving. The single "Travel" below shows that it
  // made no second playlist, and that the blanks around the name were cut off.
  delegate.create();
  const { playListDelegate } = delegate;
  await when(
    () => playListDelegate.playLists.length > 0 && delegate.has(playListDelegate.playLists[0]?.setId),
  );
  expect(playListDelegate.playLists).toMatchObject([{ setName: "Travel" }]);
  expect(model.namePlayList).toBeNull();

  const { setId } = playListDelegate.playLists[0]!;
  // The video is in the list at first, so the first round takes it out and the second puts it
  // back.
  for (const isAdded of [false, true]) {
    await when(() => !delegate.isSaving(setId));
    delegate.toggle(setId, "Travel");
    // A double tap: if the second call counted, it would undo the first and the wait below would
    // not end as expected.
    delegate.toggle(setId, "Travel");
    await when(() => delegate.has(setId) === isAdded);
  }
  const other = openSheet("v2").delegate;
  // Undefined means that the videos are not loaded yet, so has would say false too early and prove
  // nothing.
  await when(() => other.playListDelegate.getVideos(setId) !== undefined);
  expect([other.has(setId), other.playListDelegate.getVideos(setId)?.size]).toEqual([false, 1]);

  // Closing shows the message that names the playlist, and its action leads there.
  delegate.close();
  const message = shownMessage.get();
  expect(message?.text).toContain("Travel");
  if (message?.kind === "snackBar") message.onAction?.();
  expect(goToPlayList).toHaveBeenCalledWith(setId, "Travel");
});

test("a playlist is listed and played as it was put together, and a video taken out comes back to its place", async () => {
  const { bus, rootStore, openSheet } = await open();
  const { setStore } = rootStore;
  const { delegate } = openSheet("whales");
  delegate.setName("Mix");
  delegate.create();
  await when(() => delegate.playListDelegate.playLists.length > 0);
  const { setId } = delegate.playListDelegate.playLists[0]!;
  // The first video must be in before the others are added, as the test is about their order.
  await when(() => delegate.has(setId));
  // One at a time, each waited for, so that the order in the playlist is certain.
  for (const id of ["rain", "cafe"]) {
    const other = openSheet(id).delegate;
    await when(() => other.playListDelegate.getVideos(setId) !== undefined);
    other.toggle(setId, "Mix");
    await when(() => other.has(setId));
  }
  const state = new ObservableGoVideoListState(observable.map());
  const played = new GoVideoDelegate(bus, setStore, state);
  const listed = new PlayListDelegate(bus, setStore);
  // Loads the playlist in both ways, for playing and for listing, and checks that they agree on
  // the order.
  const list = async () => {
    // Without clearing, the wait below would end at once with the videos of the earlier load.
    state.clear();
    played.loadPlayList(setId);
    await when(() => state.videoList !== null);
    await listed.loadVideosForPlayList(setId);
    expect([...listed.getVideos(setId)!.keys()]).toEqual([...state.videoList!.keys()]);
    return [...state.videoList!.keys()];
  };
  expect(await list()).toEqual(["whales", "rain", "cafe"]);

  const navigatorDelegate = createFakeNavigator();
  const reload = jest.fn();
  const screen = createFakeScreen({ eventBus: bus, navigatorDelegate });
  new ListedVideoDelegate(screen).showOptions({ id: "rain", title: "Rain" }, setId, reload);
  // The first item of the menu takes the video out.
  navigatorDelegate.showActionMenu.mock.lastCall?.[0].items[0]?.onPress();
  // A jest mock is not observable, so MobX's when would not notice the call.
  await until(() => reload.mock.calls.length === 1);
  expect(await list()).toEqual(["whales", "cafe"]);
  const message = shownMessage.get();
  // The message's action undoes the removal, which reloads a second time.
  if (message?.kind === "snackBar") message.onAction?.();
  await until(() => reload.mock.calls.length === 2);
  // Back in the middle, not at the end, where a video added afresh would stand.
  expect(await list()).toEqual(["whales", "rain", "cafe"]);
});

test("kept videos make their own list, which the screen of kept things shows", async () => {
  const { bus, rootStore, openSheet } = await open();
  const { setStore } = rootStore;
  const { delegate } = openSheet("v1");
  delegate.toggleFavorite();
  // The set of favourites need not exist before the first favourite, hence the optional setId.
  await when(() => delegate.has(setStore.favorite?.setId));
  expect(setStore.favorite?.setType).toBe(SetType.FAVOURITE_LIST);

  const model = new ObservableVideoMyListScreen();
  new VideoMyListScreenDelegate(
    createFakeScreen({ eventBus: bus, rootStore, observableScreen: model }),
  ).loadAllFavouriteData();
  // The two loads end independently, so both are waited for. An empty array is truthy and passes
  // here.
  await when(() => Boolean(model.keptVideos.videoList && model.courseList));
  expect([...model.keptVideos.videoInfoList!.values()]).toMatchObject([
    { videoId: "v1", title: "100 % fun: [one]", timestamp: "1:02" },
  ]);
  // No collection was kept, so the list is empty and no longer null.
  expect(model.courseList).toEqual([]);
});

test("the lists of an earlier run are known again, and making one of them once more is no failure", async () => {
  const { bus, rootStore } = await openVideoApp(server);
  const { setStore, userStore } = rootStore;
  const lists = new AddPlayListDelegate(bus, setStore, userStore);
  // Empties the store but not the server, as a new start of the app would.
  const forget = () => runInAction(() => setStore.sets.clear());
  const favorite = await lists.createFavoriteAdd();
  await lists.saveAdd("Travel");

  forget();
  await bus.request(ActionType.SET__FETCH_ALL, {});
  // The same ID shows that the favourites were recognised among the fetched sets and not made
  // anew.
  expect(setStore.favorite?.setId).toBe(favorite);
  expect(new PlayListDelegate(bus, setStore).playLists.map(({ setName }) => setName)).toContain("Travel");

  forget();
  // Nothing was fetched this time, so the store does not know the set while the server does.
  // Making it again must give the existing ID and put the set back into the store.
  expect(await lists.createFavoriteAdd()).toBe(favorite);
  expect(setStore.favorite).toBeDefined();
});

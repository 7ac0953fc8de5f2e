/*
 * Tests the video search against a local server and the feed filter with a fake screen. The search
 * test drives the real delegate and model, and waits with when for results that arrive later. The
 * filter tests act on the delegate and then check what goBack hands to the opener.
 */
import { when } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { SubType } from "@/core/enums/SubType";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { openVideoApp } from "../testing/openVideoApp";
import { createSubtitleFilter, type SubtitleFilter } from "./filter/SubtitleFilter";
import {
  MaterialFilterScreenDelegate,
  ObservableMaterialFilterScreen,
} from "./material/MaterialFilterScreenDelegate";
import { ObservableVideoSearchScreen, VideoSearchScreenDelegate } from "./search/VideoSearchScreenDelegate";

let server: TestServer;
// One server serves the whole file and is closed after the last test.
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test("the world is searched, narrowed by subtitles and length, and a pasted link opens its video", async () => {
  const { bus, rootStore } = await openVideoApp(server);
  const model = new ObservableVideoSearchScreen();
  const push = jest.fn();
  const navigator = createFakeNavigator({ push });
  const delegate = new VideoSearchScreenDelegate(
    createFakeScreen({ eventBus: bus, rootStore, observableScreen: model, navigatorDelegate: navigator }),
  );

  delegate.onChangeText("apple cake");
  // Suggestions arrive asynchronously; when gives a promise that resolves once the condition
  // holds.
  await when(() => model.suggestList.length > 0);
  delegate.search();
  // Checked without waiting, so the search has to empty the suggestions at once.
  expect(model.suggestList).toEqual([]);
  const getIds = () => model.videoList.items?.map(({ videoId }) => videoId);
  await when(() => model.videoList.items !== null);
  expect(getIds()).toEqual(["breakfast-at-the-cafe"]);
  await when(() => model.subtitled.has("breakfast-at-the-cafe"));
  // Asking for more after the only hit must end the list without adding that hit again.
  await model.videoList.fetchMore();
  expect(model.videoList.noMore).toBe(true);
  expect(getIds()).toHaveLength(1);

  // Each row pairs a change to the default filter with the number of hits that it must leave.
  const filters: [Partial<SubtitleFilter>, number][] = [
    [{ langSub: "vi" }, 1],
    [{ langSub: "fr" }, 0],
    [{ typeSub: [SubType.youtube] }, 0],
    [{ typeDuration: 2 }, 1],
    [{ typeDuration: 3 }, 0],
  ];
  for (const [filter, count] of filters) {
    delegate.openFilter();
    // Calls the callback from the parameters of the screen just pushed, as its "Done" button
    // would. Starting from the defaults keeps one row's filter out of the next.
    push.mock.lastCall[1].saveSetting({ ...createSubtitleFilter(), ...filter });
    // Relies on saveSetting having set the items back to null at once; otherwise the hits of the
    // previous filter would be counted.
    await when(() => model.videoList.items !== null);
    // The filter stands on both sides so that a failure shows which row it was.
    expect([filter, getIds()?.length]).toEqual([filter, count]);
  }

  delegate.searchText("https://youtu.be/yBtMwyQFXwA");
  expect(push).toHaveBeenLastCalledWith(ScreenName.VIDEO_DETAIL_SCREEN, { videoId: "yBtMwyQFXwA" });
  // Lets a fetch that is still running finish before the test ends.
  await when(() => model.videoList.fetchState !== ActivityState.ACTIVE);
});

describe("the filter of a feed", () => {
  // Gives the model and the delegate the same parameters, because goBack compares the one with the
  // other. The topics on offer are "a" and "b".
  const open = (selectedCategories: string[], selectedLevels: number[]) => {
    const onBack = jest.fn();
    const categories = ["a", "b"].map((id) => ({ id, display_name: id }));
    const params = { categories, selectedCategories, selectedLevels, onBack };
    const model = new ObservableMaterialFilterScreen(params);
    const screen = createFakeScreen({ passedProps: params, observableScreen: model });
    const delegate = new MaterialFilterScreenDelegate(screen);
    return { model, delegate, onBack };
  };

  test("hands on only what has changed, with topics that it does not list", () => {
    const { delegate, onBack } = open(["gone", "a"], [3]);
    // Two taps cancel out: "a" is removed and added again, level 1 is added and removed. The first
    // goBack therefore has nothing to report.
    for (let taps = 0; taps < 2; taps++) {
      delegate.chooseCategory("a");
      delegate.chooseLevel(1);
    }
    delegate.goBack();
    expect(onBack).not.toHaveBeenCalled();
    // The set now holds 3 and then 2, yet [2, 3] is expected, since levels are handed over in the
    // order of their table.
    delegate.chooseLevel(2);
    delegate.goBack();
    expect(onBack).toHaveBeenCalledWith(["gone", "a"], [2, 3]);
  });

  test("chooses everything, and then nothing", () => {
    const { model, delegate, onBack } = open([], [3]);
    delegate.chooseAll();
    expect(model.isSelectAll).toBe(true);
    delegate.chooseCategory("b");
    expect(model.isSelectAll).toBe(false);
    // The first call adds "b" again and the second, with everything chosen, clears both sets. The
    // topics then equal the empty start, but level 3 is gone, so the opener is still told.
    delegate.chooseAll();
    delegate.chooseAll();
    delegate.goBack();
    expect(onBack).toHaveBeenCalledWith([], []);
  });
});

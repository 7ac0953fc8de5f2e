/*
 * Checks which topics are ticked at the start, when a choice is stored, and what the asking screen
 * gets back. Each test opens a model and delegate on a fake screen, changes ticks through the
 * delegate and looks at the spied saveAndLeave, the navigator or the model.
 */
import { observable, runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { FavoriteTopicScreenDelegate, ObservableFavoriteTopicScreen } from "./FavoriteTopicScreenDelegate";

/**
 * Four topics, one more than are ticked at the start, so that a test can tell the first three from
 * all.
 */
const categoryList = ["5", "6", "7", "8"].map((id) => ({ id, display_name: `Topic ${id}` }));

/**
 * Leaving out stored means never answered, which differs from an empty list. A given goBack also
 * makes the screen one that was asked by another. The spy sits on the prototype because the
 * delegate makes its own SettingSaveDelegate; calls must be cleared between tests for the counts
 * to hold.
 */
function open(stored?: string[], goBack?: (topics: string[]) => void, categoryStore = { categoryList }) {
  const screen = new ObservableFavoriteTopicScreen(stored ?? [], goBack !== undefined);
  const saveAndLeave = jest.spyOn(SettingSaveDelegate.prototype, "saveAndLeave").mockResolvedValue();
  const navigator = createFakeNavigator();
  const delegate = new FavoriteTopicScreenDelegate(
    createFakeScreen({
      observableScreen: screen,
      rootStore: {
        categoryStore,
        userStore: { currentUser: { getSetting: () => stored } },
      },
      eventBus: { publish: jest.fn() } as never,
      navigatorDelegate: navigator,
      passedProps: { goBack },
    }),
  );
  delegate.init();
  return { screen, delegate, saveAndLeave, navigator };
}

test("a learner without topics starts with the first three, which going back keeps and reports", () => {
  const logEvent = jest.spyOn(RemoteLogger, "logEvent");
  const { delegate, saveAndLeave } = open();
  delegate.save();
  expect(saveAndLeave).toHaveBeenCalledWith({ userFavoriteTopic: ["5", "6", "7"] });
  const topic = ["Topic 5", "Topic 6", "Topic 7"];
  expect(logEvent).toHaveBeenCalledWith("kest_choose_topic", { where: "profile", topic });
});

test("topics that come late are ticked when they come, unless the learner was faster", () => {
  // With deep off the array itself is not made observable; replacing it is what wakes the waiting
  // delegates.
  const store = observable({ categoryList: [] as typeof categoryList }, undefined, { deep: false });
  const [waiting, faster] = [open(undefined, undefined, store), open(undefined, undefined, store)];
  // Ticked while the list is still empty, so the later arrival finds a choice and leaves it alone.
  faster.delegate.setFavoriteTopic("8");
  runInAction(() => {
    store.categoryList = categoryList;
  });
  expect([waiting, faster].map(({ screen }) => screen.favoriteTopic)).toEqual([["5", "6", "7"], ["8"]]);
});

test("who wants no topic has answered, too", () => {
  const { delegate, saveAndLeave } = open();
  // Unticks the three start topics one by one. The empty result still differs from undefined, so
  // it is stored.
  for (const id of ["5", "6", "7"]) delegate.setFavoriteTopic(id);
  delegate.save();
  expect(saveAndLeave).toHaveBeenCalledWith({ userFavoriteTopic: [] });
  // An empty stored list is an answer, so init ticks nothing.
  expect(open([]).screen.favoriteTopic).toEqual([]);
});

test("only a changed choice is stored, and who asked gets the answer in any case", () => {
  const goBack = jest.fn();
  const { screen, delegate, saveAndLeave, navigator } = open(["8", "5"], goBack);
  // Ticking 6 and unticking it goes from ["8", "5"] over ["8", "5", "6"] back to the start, so
  // nothing counts as changed.
  delegate.setFavoriteTopic("6");
  delegate.setFavoriteTopic("6");
  delegate.done();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
  expect(goBack).toHaveBeenCalledWith(["8", "5"]);
  expect(saveAndLeave).not.toHaveBeenCalled();

  // Unticking 8 leaves ["5"] and ticking it again appends it, giving ["5", "8"]. Order counts in
  // the comparison, so this is a change and gets stored.
  delegate.setFavoriteTopic("8");
  delegate.setFavoriteTopic("8");
  expect(screen.favoriteTopic).toEqual(["5", "8"]);
  delegate.done();
  expect(saveAndLeave).toHaveBeenCalledTimes(1);
});

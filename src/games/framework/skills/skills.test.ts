/*
 * Checks the countdown, the saving of game switches and the search for clips by driving their
 * delegates directly, without a screen. The countdown is followed through the commands it leaves
 * in the game state, which the test completes by hand. The other tests go through `createBus`: the
 * delegate publishes a request, the test reads it from the list and plays the server by
 * dispatching an answer. The clip tests also hold the clock, because a walk pauses between two
 * texts.
 */
import { runInAction } from "mobx";
import type { Action } from "@/core/actions/Action";
import { ActionType } from "@/core/actions/ActionType";
import { set } from "@/core/config/remoteSettings";
import { EventBus } from "@/core/events/EventBus";
import { EventFacade } from "@/core/events/EventFacade";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { Observer } from "@/core/observer/Observer";
import { WordHuntDelegate } from "@/exercises/clips/WordHuntDelegate";
import { TimerDelegate } from "@/exercises/play/TimerDelegate";
import { GameDetailSettingsDelegate } from "@/exercises/settings/GameDetailSettingsDelegate";
import { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";
import { ObservableFillInTheBlankGameState } from "../../fill/ObservableFillInTheBlankGameState";

/** A bus whose requests are kept; `answer` gives them an answer. */
function createBus() {
  const facade = new EventFacade();
  const requests: Action[] = [];
  // The facade's middleware wraps a last step that only records. Answers are dispatched the same
  // way as requests and so land in `requests` too, which is why the clip tests filter by type
  // before they count.
  const dispatch = facade.getMiddleware()({} as never)((action) => requests.push(action as Action));
  const bus = new EventBus({ dispatch }, facade);
  const answer = (type: ActionType, payload: object) => dispatch({ type, payload });
  return { bus, requests, answer };
}

test("time is up only when the countdown has run down, and never with countdowns switched off", () => {
  const gameState = new ObservableFillInTheBlankGameState(false, true, false, 9000, false, false);
  const { commands } = gameState.timerCommandList;
  const timer = new TimerDelegate(new Observer(), { gameState });
  const onTimeUp = jest.fn();
  timer.startTimer({ onTimeUp });
  // Resetting to 4000 before the first countdown has ended makes the next start run for 4000
  // instead of the 9000 given to the game state.
  timer.stopAndResetTimer(4000);
  timer.startTimer({ onTimeUp });
  expect(commands).toMatchObject([
    { kind: "scaleX", scale: 0, duration: 9000 },
    { kind: "stopAndReset" },
    { kind: "scaleX", duration: 4000 },
  ]);
  // Being stopped is not running out: the first countdown was broken off, so its callback has to
  // stay silent.
  expect(onTimeUp).not.toHaveBeenCalled();
  // Stands in for the time bar, which would mark its command as completed. Index 2 is the second
  // countdown, the one of 4000.
  runInAction(() => {
    commands[2]!.state = "completed";
  });
  expect(onTimeUp).toHaveBeenCalledTimes(1);

  // Anything but true switches them off.
  set("isCountdownTime", "soon" as never);
  timer.startAndResetTimer(7000, { onTimeUp });
  timer.stopTimer();
  // Both calls together add one command to the three above, and the 7000 is not taken over: the
  // remaining time is still 4000.
  expect([commands.length, gameState.remainingTime]).toEqual([4, 4000]);
});

test("only changed switches are saved, and no change is a success at once", () => {
  const { bus, requests } = createBus();
  // Only one switch is stored. The others come back as undefined, and the settings read below show
  // that they then count as on.
  const stored: Record<string, unknown> = { [SetExtraDataName.PLAY_AUDIO_FILL]: false };
  const currentSet = { setId: "en", getSetting: (name: string) => stored[name] };
  const delegate = new GameDetailSettingsDelegate(bus, { existingCurrentSet: currentSet as never });
  const steps: string[] = [];
  const callbacks = {
    onSaving: () => steps.push("saving"),
    onSaveSucceeded: () => steps.push("saved"),
    onSaveFailed: () => steps.push("failed"),
  };
  const settings = delegate.getCurrentSettings();
  expect(settings).toMatchObject({ playAudioFill: false, playAudioWc: true, playWithDefMulti: true });
  delegate.saveSettings(settings, callbacks);
  // Without a difference nothing is published and "saving" is not reported either: the one step is
  // "saved".
  expect([steps, requests]).toEqual([["saved"], []]);
  delegate.saveSettings({ ...settings, playAudioFill: true, playWithContextMulti: false }, callbacks);
  // The list is compared in order, so the context switch has to come first although it is named
  // last in the call. The unchanged `playAudioWc` is left out.
  expect(requests[0]?.payload).toEqual({
    set: {
      setId: "en",
      extraData: [
        { dataName: "playWithContextMulti", dataValue: false },
        { dataName: "playAudioFill", dataValue: true },
      ],
    },
  });
});

test("clips are looked for one text after the other, and kept under the text", async () => {
  // The fake clock has to be in place before the walk begins, or its pauses would run in real
  // time.
  jest.useFakeTimers();
  const { bus, requests, answer } = createBus();
  const state = new ObservableWordHuntState();
  const onSucceeded = jest.fn();
  const callbacks = { onActioning: () => {}, onSucceeded, onFailed: () => {} };
  new WordHuntDelegate(bus, state).getWordHuntRollBack(["ice", "snow"], 0, callbacks);
  const getSearched = () =>
    requests
      .filter(({ type }) => type === ActionType.API_VIDEO__SEARCH_WORD)
      .map(({ payload }) => (payload as { text: string }).text);
  const hit = { _id: "1" };
  answer(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [hit] });
  // The pause after an answer is 500 ms: at 499 only "ice" has been searched, and one more
  // millisecond brings "snow".
  await jest.advanceTimersByTimeAsync(499);
  expect(getSearched()).toEqual(["ice"]);
  await jest.advanceTimersByTimeAsync(1);
  expect(getSearched()).toEqual(["ice", "snow"]);
  answer(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [] });
  // The last text has its pause as well, so success is reported 500 ms after the last answer and
  // not with it.
  expect(onSucceeded).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(500);
  expect(onSucceeded).toHaveBeenCalledWith();
  // An empty result adds no entry to `wordHunts`, yet asking for "snow" gives an empty list.
  expect([...(state.wordHunts ?? [])]).toEqual([["ice", [hit]]]);
  expect(state.getWordHuntById("snow")).toEqual([]);
  jest.useRealTimers();
});

test("a search that fails does not keep the next texts from their clips, and a walk can be ended", async () => {
  jest.useFakeTimers();
  const { bus, requests, answer } = createBus();
  const delegate = new WordHuntDelegate(bus, new ObservableWordHuntState());
  const callbacks = { onActioning: () => {}, onSucceeded: jest.fn(), onFailed: jest.fn() };
  // Answers the search that is open and lets the pause pass, so that the next search, if there is
  // one, has been sent on return.
  const answerWith = async (type: ActionType, payload: object) => {
    answer(type, payload);
    await jest.advanceTimersByTimeAsync(500);
  };
  const countSearches = () =>
    requests.filter(({ type }) => type === ActionType.API_VIDEO__SEARCH_WORD).length;
  delegate.getWordHuntRollBack(["ice", "snow"], 0, callbacks);
  await answerWith(ActionType.API_VIDEO__SEARCH_WORD_FAILED, { errorCode: "busy" });
  await answerWith(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [] });
  expect(countSearches()).toBe(2);
  // The failure is reported once, for "ice", and the walk still goes on to "snow".
  expect(callbacks.onFailed.mock.calls).toMatchObject([[{ errorCode: "busy" }]]);

  delegate.getWordHuntRollBack(["rain", "hail"], 0, callbacks);
  // The walk is ended while "rain" is still unanswered. Its answer then must not start "hail": the
  // count goes from 2 to 3 and stays there.
  delegate.stopWalk();
  await answerWith(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [] });
  expect(countSearches()).toBe(3);
  // This covers both walks: neither the one with a failed search nor the one that was ended
  // reports success.
  expect(callbacks.onSucceeded).not.toHaveBeenCalled();
  jest.useRealTimers();
});

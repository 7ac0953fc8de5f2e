/*
 * Runs the walk of WordHuntDelegate through several texts against a real EventBus, with fake
 * timers in place of waiting. The code under test sends its requests through the bus, the helper
 * records them, and the tests play the service by dispatching success or failure actions on the
 * same path. Time then moves by hand, since the delegate sends the next search only after its
 * pause.
 */
import type { Action } from "@/core/actions/Action";
import { ActionType } from "@/core/actions/ActionType";
import { EventBus } from "@/core/events/EventBus";
import { EventFacade } from "@/core/events/EventFacade";
import { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";
import { WordHuntDelegate } from "./WordHuntDelegate";

/** A bus whose requests are kept; `answer` gives them an answer. */
function createBus() {
  const facade = new EventFacade();
  const requests: Action[] = [];
  // The last handler of the middleware chain puts actions on the list instead of passing them to a
  // store. The bus and `answer` share this dispatch, so the list may hold more than searches and
  // the tests filter it by type.
  const dispatch = facade.getMiddleware()({} as never)((action) => requests.push(action as Action));
  const bus = new EventBus({ dispatch }, facade);
  const answer = (type: ActionType, payload: object) => dispatch({ type, payload });
  return { bus, requests, answer };
}

test("clips are looked for one text after the other, and kept under the text", async () => {
  jest.useFakeTimers();
  const { bus, requests, answer } = createBus();
  const state = new ObservableWordHuntState();
  const onEnd = jest.fn();
  // The call runs synchronously up to its first request, so the search for "ice" is already
  // waiting when the answer comes below.
  void new WordHuntDelegate(bus, state).fetchWordHuntRollBack(["ice", "snow"]).then(onEnd);
  const getSearched = () =>
    requests
      .filter(({ type }) => type === ActionType.API_VIDEO__SEARCH_WORD)
      .map(({ payload }) => (payload as { text: string }).text);
  const hit = { _id: "1" };
  answer(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [hit] });
  // One millisecond short of the pause of 500, so "snow" must not have been asked for yet.
  await jest.advanceTimersByTimeAsync(499);
  expect(getSearched()).toEqual(["ice"]);
  await jest.advanceTimersByTimeAsync(1);
  expect(getSearched()).toEqual(["ice", "snow"]);
  answer(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [] });
  // The pause follows the last text too: the walk is not over as soon as its last answer is in.
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(500);
  expect(onEnd).toHaveBeenCalledWith(true);
  // Only "ice" has an entry, because the delegate stores nothing for an empty result; asking for
  // "snow" still gives an empty list.
  expect([...(state.wordHunts ?? [])]).toEqual([["ice", [hit]]]);
  expect(state.getWordHuntById("snow")).toEqual([]);
  jest.useRealTimers();
});

test("a search that fails does not keep the next texts from their clips, and a walk can be ended", async () => {
  jest.useFakeTimers();
  const { bus, requests, answer } = createBus();
  const delegate = new WordHuntDelegate(bus, new ObservableWordHuntState());
  const answerWith = async (type: ActionType, payload: object) => {
    answer(type, payload);
    await jest.advanceTimersByTimeAsync(500);
  };
  const countSearches = () =>
    requests.filter(({ type }) => type === ActionType.API_VIDEO__SEARCH_WORD).length;
  // The expectation is attached before the walk can fail. The rejection comes while the timers
  // advance below, and without a handler by then it would count as unhandled.
  const failure = expect(delegate.fetchWordHuntRollBack(["ice", "snow"])).rejects.toMatchObject({
    errorCode: "busy",
  });
  await answerWith(ActionType.API_VIDEO__SEARCH_WORD_FAILED, { errorCode: "busy" });
  await answerWith(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [] });
  expect(countSearches()).toBe(2);
  await failure;

  const walk = delegate.fetchWordHuntRollBack(["rain", "hail"]);
  // The search for "rain" is already out and is not called back. The walk notices the changed
  // counter only after its answer and pause, so the total is 2 + 1 = 3 searches and "hail" is
  // never asked for.
  delegate.stopWalk();
  await answerWith(ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED, { data: [] });
  expect(countSearches()).toBe(3);
  expect(await walk).toBe(false);
  jest.useRealTimers();
});

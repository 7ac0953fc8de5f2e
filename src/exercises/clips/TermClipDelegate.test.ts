/*
 * Follows `showAfterAnswer` through its outcomes with a real player that is driven by hand. `done`
 * is shared by all calls, so each expected count includes those before it.
 */
import { observable } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";
import type { WordHuntHit } from "@/state/word-hunt/WordHuntHit";
import { TermClipDelegate } from "./TermClipDelegate";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Cues are in milliseconds while the player counts in seconds: this line runs from 3 to 5.
 */
const line = { seq: 1, transcript: "Take my umbrella.", cueStart: 3000, cueEnd: 5000 };
const hit = (file: string) => [{ _id: file, title: "Rain", hits: [line], video: { file } }];

test("a term's scene is played once, and never keeps the game waiting", () => {
  const hunts = observable.map<string, readonly WordHuntHit[]>({
    umbrella: hit("/videos/rain.mp4"),
    rain: hit("/videos/rain.mp4"),
    late: hit("/videos/late.mp4"),
    hosted: hit("https://www.youtube.com/watch?v=abcdefghijk"),
  });
  // An empty object will do as the event bus, since no search is started here: the clips come from
  // the map.
  const delegate = new TermClipDelegate({} as EventBus, new ObservableWordHuntState(hunts));
  const { player } = delegate;
  const done = jest.fn();
  for (const term of ["unknown", "hosted"]) delegate.showAfterAnswer(term, done);
  expect(done).toHaveBeenCalledTimes(2);

  delegate.showAfterAnswer("umbrella", done);
  player.onReady(60);
  player.onPlayingChange(true);
  player.onTime(3);
  expect([delegate.clip?.line, done.mock.calls.length]).toEqual([line, 2]);
  // Second 5 is the end of the line, so the player closes the clip and `done` follows.
  player.onTime(5);
  expect([delegate.clip, done.mock.calls.length]).toEqual([undefined, 3]);
  // The term has been shown, so `done` is called at once.
  delegate.showAfterAnswer("umbrella", done);
  expect(done).toHaveBeenCalledTimes(4);

  // On a slow connection the first one is the last one.
  delegate.showAfterAnswer("rain", done);
  expect(done).toHaveBeenCalledTimes(4);
  // The player never became ready for "rain", so the clip is given up after 2000 ms. From then on,
  // "late" is skipped without waiting.
  jest.advanceTimersByTime(2000);
  expect(done).toHaveBeenCalledTimes(5);
  delegate.showAfterAnswer("late", done);
  expect(done).toHaveBeenCalledTimes(6);
  // No timer left from an earlier clip may call `done` again.
  jest.runAllTimers();
  expect(done).toHaveBeenCalledTimes(6);
});

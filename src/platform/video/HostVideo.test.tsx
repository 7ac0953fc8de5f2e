/*
 * Checks the clock that `HostVideo` runs between a host's reports. The frame is replaced by one
 * that draws nothing and hands its `onMessage` to the test, which then speaks as the host would.
 * Fake timers move the date and the interval together, so the times are exact enough to compare.
 */
import { act, render } from "@testing-library/react-native";
import { HostVideo } from "./HostVideo";
import type { HostFrameView } from "./types";

/**
 * Filled when the mocked frame renders, so it can be called only after `render`.
 */
let tell: (message: object) => void;
jest.mock("./HostFrame", () => ({
  HostFrame: (({ onMessage }) => {
    tell = onMessage;
    return null;
  }) satisfies HostFrameView,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the clock stands while a host loads, though the video still plays, and the length may come late", async () => {
  const events = {
    onReady: jest.fn(),
    onTime: jest.fn(),
    onPlayingChange: jest.fn(),
    onLoadingChange: jest.fn(),
    onEnd: jest.fn(),
    onError: jest.fn(),
  };
  await render(<HostVideo host="youtube" id="abcdefghijk" title="Whales" rate={1} {...events} />);
  const play = (milliseconds: number, message: object) =>
    act(async () => {
      tell(message);
      jest.advanceTimersByTime(milliseconds);
    });
  await play(0, { event: "onReady" });
  // The length comes in a later message than the ready event, and must cause a second `onReady`.
  await play(0, { event: "infoDelivery", info: { duration: 60 } });
  expect(events.onReady).toHaveBeenLastCalledWith(60);
  await play(2000, { event: "onStateChange", info: 1 });
  await play(5000, { event: "onStateChange", info: 3 });
  // Two seconds of playing count, the five seconds of loading do not; one more second of playing
  // then gives 3.
  expect(events.onTime.mock.lastCall[0]).toBeCloseTo(2);
  await play(1000, { event: "onStateChange", info: 1 });
  expect(events.onTime.mock.lastCall[0]).toBeCloseTo(3);
  // State 3 says nothing about playing, so playing is told once, while loading is told on and off.
  expect(events.onPlayingChange.mock.calls).toEqual([[true]]);
  expect(events.onLoadingChange.mock.calls).toEqual([[true], [false]]);
});

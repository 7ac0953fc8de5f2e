/*
 * Runs `Arrivals` on fake timers through its ways to end: nothing to wait for, all arrived, waited
 * too long, and called off.
 */
import { Arrivals } from "./arrivals";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("what has pictures enters when the last one is there, or when the wait has been long enough", () => {
  const arrivals = new Arrivals();
  const enter = jest.fn();
  arrivals.whenComplete(enter);
  expect(enter).toHaveBeenCalledTimes(1);

  const [first, second] = [arrivals.expect(), arrivals.expect()];
  arrivals.whenComplete(enter);
  // Reporting twice counts once: the count stays at 1, so `enter` still waits for `second`.
  first();
  first();
  expect(enter).toHaveBeenCalledTimes(1);
  second();
  jest.runAllTimers();
  expect(enter).toHaveBeenCalledTimes(2);

  arrivals.expect();
  arrivals.whenComplete(enter);
  jest.runAllTimers();
  expect(enter).toHaveBeenCalledTimes(3);
  // The unreported picture keeps the count at 1, so this one waits and can be called off.
  arrivals.whenComplete(enter)();
  jest.runAllTimers();
  expect(enter).toHaveBeenCalledTimes(3);
});

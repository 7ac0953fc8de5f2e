/*
 * Checks with fake timers when ReloadQueue runs a reload and when it merges requests.
 */
import { ReloadQueue } from "./ReloadQueue";

test("changes in quick succession reload a list twice at most, and those behind its back once", () => {
  jest.useFakeTimers();
  const queue = new ReloadQueue();
  const reload = jest.fn();
  const request = (times: number) => {
    for (let time = 0; time < times; time++) queue.request(reload);
    return reload.mock.calls.length;
  };
  expect(request(5)).toBe(0);
  queue.onShown();
  expect(reload).toHaveBeenCalledTimes(1);
  expect(request(5)).toBe(1);
  jest.advanceTimersByTime(5000);
  expect(reload).toHaveBeenCalledTimes(2);
  expect(request(1)).toBe(3);
  // This request falls into the pause and waits; the queue is then hidden, so the timer's end runs
  // nothing and only onShown brings the fourth reload.
  expect(request(1)).toBe(3);
  queue.onHidden();
  jest.advanceTimersByTime(5000);
  expect(reload).toHaveBeenCalledTimes(3);
  queue.onShown();
  expect(reload).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});

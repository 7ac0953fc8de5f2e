/*
 * Checks both waiting helpers: one against a real local server that answers late, the other
 * against a condition that never comes true.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { until } from "./until";
import { whenIdle } from "./whenIdle";

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test("being idle takes until a slow server has answered a request and the one that follows from it", async () => {
  const server = createServer((_, response) => setTimeout(() => response.end("late"), 60));
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  // The server listens on port 0, so the system picks a free port, which is read back here.
  const ask = async () => (await fetch(`http://127.0.0.1:${(server.address() as AddressInfo).port}`)).text();
  const answered = jest.fn();
  // The second request starts only once the first is answered, leaving a short gap that must not
  // count as idle.
  void ask().then(ask).then(answered);
  await whenIdle();
  server.close();
  expect(answered).toHaveBeenCalledWith("late");
});

test("waiting in vain fails and names the condition, with fake timers too", async () => {
  jest.useFakeTimers();
  let seconds = 0;
  // Each reading of the clock moves it on by one second, so the wait runs out without real time
  // passing.
  jest.spyOn(process, "uptime").mockImplementation(() => seconds++);
  await expect(until(() => seconds < 0)).rejects.toThrow("seconds < 0");
});

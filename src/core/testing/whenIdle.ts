import { subscribe, unsubscribe } from "node:diagnostics_channel";
import { until } from "./until";

/** One piece of work hands on to the next within a turn or two of the event loop. */
const QUIET_TURNS = 3;
const UNDER_WAY = /^(FSReq|CloseReq|ConnectWrap|GetAddrInfo)/;

const requests = new Set<unknown>();
const getRequest = (message: unknown) => (message as { request: unknown }).request;
const listeners = Object.entries({
  "undici:request:create": (message: unknown) => requests.add(getRequest(message)),
  "undici:request:trailers": (message: unknown) => requests.delete(getRequest(message)),
  "undici:request:error": (message: unknown) => requests.delete(getRequest(message)),
});
for (const [channel, listener] of listeners) subscribe(channel, listener);
// The channels belong to the process, which goes on to other test files.
afterAll(() => {
  for (const [channel, listener] of listeners) unsubscribe(channel, listener);
});

const isBusy = () =>
  requests.size > 0 || process.getActiveResourcesInfo().some((name) => UNDER_WAY.test(name));

/**
 * For tests: waits until all that was set going has run out: promises, files and requests, however slow the
 * machine is. What has not happened by then will not, unless a timer brings it.
 */
export function whenIdle(): Promise<void> {
  let quietTurns = 0;
  return until(() => {
    quietTurns = isBusy() ? 0 : quietTurns + 1;
    return quietTurns > QUIET_TURNS;
  });
}

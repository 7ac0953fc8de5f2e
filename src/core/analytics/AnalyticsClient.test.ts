/*
 * Runs the analytics client against a stubbed `fetch` and reads what it sent out of the request
 * bodies. Each test builds its own client and allows collection before it expects a request;
 * sending is then set off by hand, by the timer or by a change of the app's state. Clients built
 * one after another share the stored unsent events, which is how one test plays several runs.
 */
import { device } from "@/platform/device";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { whenIdle } from "../testing/whenIdle";
import { AnalyticsClient } from "./AnalyticsClient";

const settings = { url: "https://collect.example/batch", writeKey: "key" };
/**
 * Lists event names in the order of the requests, failed attempts included, so an event that is
 * retried appears twice.
 */
const getSent = (fetch: jest.SpyInstance) =>
  fetch.mock.calls.flatMap(([, init]) =>
    JSON.parse(init.body).batch.map(({ event }: { event: string }) => event),
  );

test("events go out in batches, wait while there is no network, and none is sent twice", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockRejectedValueOnce(new Error("no network"));
  fetch.mockImplementation(async () => new Response());
  const client = new AnalyticsClient(settings);
  client.setCollectionEnabled(true);
  client.track("open");
  await client.flush();
  // Forgets the failed attempt but keeps the stubbed answers, so "open" below can only come from
  // the resend.
  fetch.mockClear();
  client.track("look up", { text: "apple" });
  // The failed "open" was put back at the front, so this sends both; the next flush finds nothing
  // waiting and makes no request.
  await client.flush();
  await client.flush();
  expect(getSent(fetch)).toEqual(["open", "look up"]);
  client.track("leave");
  await client.flush();
  expect(JSON.parse(String(fetch.mock.calls.at(-1)?.[1]?.body))).toMatchObject({
    writeKey: "key",
    batch: [{ type: "track", event: "leave", properties: {}, anonymousId: expect.any(String) }],
  });
});

test("a batch that could not be sent is tried again, without a further event", async () => {
  // Must come before `track`, which starts the flush timer.
  jest.useFakeTimers();
  const fetch = jest.spyOn(globalThis, "fetch").mockRejectedValueOnce(new Error("no network"));
  fetch.mockImplementation(async () => new Response());
  const client = new AnalyticsClient(settings);
  client.setCollectionEnabled(true);
  client.track("once");
  // The timer fires after 60 seconds and fails, is set again and succeeds at 120; the remaining
  // three minutes show that nothing follows.
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  jest.useRealTimers();
  expect(getSent(fetch)).toEqual(["once", "once"]);
});

test("the opening arrives once, however late the yes comes; leaving the app sends what waits", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => new Response());
  jest.replaceProperty(device, "platform", "ios");
  const client = new AnalyticsClient(settings);
  client.setUp();
  // The no leaves the opening alone because it is not among the waiting events; the first yes
  // sends it and the second finds it gone.
  for (const isEnabled of [false, true, true]) client.setCollectionEnabled(isEnabled);
  await whenIdle();
  expect(getSent(fetch)).toEqual(["kest_app_open"]);
  lifecycle.setState("foreground");
  client.link("tovi://video/1?token=secret");
  lifecycle.setState("background");
  await whenIdle();
  expect(getSent(fetch)).toEqual([
    "kest_app_open",
    "app_foregrounded",
    "app_link_opened",
    "app_backgrounded",
  ]);
  expect(fetch.mock.calls[1]?.[1]?.body).toContain('{"url":"tovi://video/1"}');
});

test.each([
  ["go out in the next run", true, ["kest_app_open", "offline"]],
  ["are dropped by a no, also for later runs", false, ["kest_app_open"]],
])("events that a run could not send %s", async (_, isEnabled, expected) => {
  const fetch = jest.spyOn(globalThis, "fetch").mockRejectedValueOnce(new Error("no network"));
  fetch.mockImplementation(async () => new Response());
  jest.spyOn(lifecycle, "subscribe").mockReturnValue(() => {});
  const startRun = async (choice: boolean) => {
    const client = new AnalyticsClient(settings);
    client.setUp();
    // Stored events must be back before the choice: a yes then puts the opening ahead of "offline"
    // in one batch, and a no erases them from storage too.
    await whenIdle();
    client.setCollectionEnabled(choice);
    await whenIdle();
  };
  // The failed flush sets a retry timer, which on the fake clock never fires, as in a run that has
  // ended.
  jest.useFakeTimers();
  const ended = new AnalyticsClient(settings);
  ended.setCollectionEnabled(true);
  ended.track("offline");
  await ended.flush();
  jest.useRealTimers();
  fetch.mockClear();
  if (!isEnabled) await startRun(false);
  await startRun(true);
  expect(getSent(fetch)).toEqual(expected);
});

test("a batch that the server refuses does not hold up later events", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response("", { status: 400 }));
  fetch.mockImplementation(async () => new Response());
  const client = new AnalyticsClient(settings);
  client.setCollectionEnabled(true);
  for (const event of ["refused", "later"]) {
    client.track(event);
    await client.flush();
  }
  expect(getSent(fetch)).toEqual(["refused", "later"]);
});

test("without an address nothing is ever collected", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => new Response());
  const client = new AnalyticsClient({ ...settings, url: undefined });
  client.setCollectionEnabled(true);
  client.track("nowhere");
  await client.flush();
  expect(fetch).not.toHaveBeenCalled();
});

import { lifecycle } from "@/platform/lifecycle/index.node";
import { AnalyticsClient } from "./AnalyticsClient";

const settings = { url: "https://collect.example/batch", writeKey: "key" };
const getSent = (fetch: jest.SpyInstance) =>
  fetch.mock.calls.flatMap(([, init]) =>
    JSON.parse(init.body).batch.map(({ event }: { event: string }) => event),
  );

test("events go out in batches, wait while there is no network, and none is sent twice", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockRejectedValueOnce(new Error("no network"));
  fetch.mockImplementation(async () => new Response());
  const client = new AnalyticsClient(settings);
  client.track("open");
  await client.flush();
  fetch.mockClear();
  client.track("look up", { text: "apple" });
  await client.flush();
  await client.flush();
  expect(getSent(fetch)).toEqual(["open", "look up"]);
  client.track("leave");
  lifecycle.setState("background");
  await client.flush();
  expect(JSON.parse(String(fetch.mock.calls.at(-1)?.[1]?.body))).toMatchObject({
    writeKey: "key",
    batch: [{ type: "track", event: "leave", properties: {}, anonymousId: expect.any(String) }],
  });
});

test("after an opt-out nothing is sent, also by the next run; without settings nothing is ever collected", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => new Response());
  const client = new AnalyticsClient(settings);
  client.track("before");
  await client.setCollectionEnabled(false);
  client.track("after");
  await client.flush();
  const nextRun = new AnalyticsClient(settings);
  nextRun.track("next run");
  await nextRun.flush();
  const unset = new AnalyticsClient({ ...settings, url: undefined });
  unset.track("nowhere");
  await unset.flush();
  expect(fetch).not.toHaveBeenCalled();
  await nextRun.setCollectionEnabled(true);
  nextRun.track("agreed");
  await nextRun.flush();
  expect(getSent(fetch)).toEqual(["agreed"]);
});

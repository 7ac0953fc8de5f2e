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
  client.setCollectionEnabled(true);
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

test("without an address nothing is ever collected", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => new Response());
  const client = new AnalyticsClient({ ...settings, url: undefined });
  client.setCollectionEnabled(true);
  client.track("nowhere");
  await client.flush();
  expect(fetch).not.toHaveBeenCalled();
});

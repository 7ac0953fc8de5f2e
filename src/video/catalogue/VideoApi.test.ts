/*
 * Checks how `VideoApi` treats answers of the wrong shape. An answer that is wrong as a whole must
 * reject, while a wrong row within a list is reported and dropped and the good rows stay. Each
 * case goes through `ask`, which fakes one network answer and then calls the real method.
 */
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { VideoApi } from "./VideoApi";

const line = { seq: 1, transcript: "Hello", cueStart: 0, cueEnd: 900 };
const video = { _id: "whale", title: "Whales", dateFirstPublished: "2025-01-10" };
const hit = { ...video, image: "", totalHits: 1, hits: [line] };
const track = { lang: "en", name: "English", auto: false };
const category = { id: "1", display_name: "Nature" };

const report = jest.fn();

const asks = {
  videos: async () => (await VideoApi.findVideos({})).list,
  hunt: async () => (await VideoApi.huntWord({ text: "hello" })).list,
  categories: () => VideoApi.getCategories(),
  tracks: () => VideoApi.getTracks("whale"),
  lines: () => VideoApi.getLines("whale", "en"),
  words: () => VideoApi.getWords("whale"),
};

function ask(name: keyof typeof asks, found: unknown) {
  // The faked body has the `data.found` shape that the API reads. It serves one request only, so a
  // method under test must make no more than one.
  jest.spyOn(globalThis, "fetch").mockResolvedValueOnce(Response.json({ data: { found } }));
  return asks[name]();
}

beforeEach(() => {
  // The reset drops the calls of the case before, so a report seen later belongs to the current
  // case.
  setFailureReporter(report.mockReset());
  ServiceRegistry.registerAll({ rootStore: { networkStore: { isConnected: true } } } as unknown as Services);
});

test.each([
  ["videos", { list: "none" }],
  ["hunt", { total: 3 }],
  ["categories", {}],
  ["tracks", [null]],
  ["words", {}],
] as const)("asking for the %s fails when the answer is %j", async (name, found) => {
  await expect(ask(name, found)).rejects.toMatchObject({ name: "ZodError" });
});

// In the second case the bad row is a dialog line, so only that line goes and its video stays.
test.each([
  ["videos", { list: [{ _id: "cat", title: {} }, null, video] }, video],
  ["videos", { list: [{ ...video, dialogLines: [{ seq: 0 }, line] }] }, { ...video, dialogLines: [line] }],
  ["hunt", { list: [{ ...hit, hits: null }, hit] }, hit],
  ["categories", [null, category], category],
  ["tracks", [null, { name: "French" }, track], track],
  ["lines", [{ ...line, transcript: undefined }, line], line],
] as const)("a wrong row of the %s is reported, and the others are kept whole", async (name, found, kept) => {
  // The arrays must match in length, so a wrong row left in the list would fail here.
  expect(await ask(name, found)).toMatchObject([kept]);
  expect(report).toHaveBeenCalled();
});

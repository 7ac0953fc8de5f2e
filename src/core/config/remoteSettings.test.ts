/*
 * Drives the settings module through a spied httpClient.request, so each test decides what the
 * server answers while the real table and rules judge it. The module keeps its state between
 * tests. Therefore an empty record is loaded before each one, which replaces what the last test
 * had fetched, and the stored copy is removed after that. Defaults changed with set survive this
 * and have to be put back by hand.
 */
import { storage } from "@/platform/storage";
import { httpClient } from "../request/httpClient";
import { baseConstants } from "./baseConstants";
import { env } from "./env";
import {
  get,
  getDefault,
  isReviewMode,
  loadRemoteConfig,
  loadRemoteFavoritedSite,
  set,
} from "./remoteSettings";

let request: jest.SpyInstance;
const answer = (data: unknown) => request.mockResolvedValue({ data, status: 200, headers: {} });
const load = (data: unknown) => {
  answer(data);
  return loadRemoteConfig();
};

beforeEach(async () => {
  request = jest.spyOn(httpClient, "request");
  await load({});
  // Has to come after the load, which writes this key itself.
  await storage.removeItem("devConfigWend");
});

it("serves fetched values, and defaults for what was not fetched", async () => {
  expect(get("numGetPrompt")).toBe(3);
  await load({ numGetPrompt: 5, showDic: null, somethingNewer: 1 });
  expect(get("numGetPrompt")).toBe(5);
  expect(getDefault("numGetPrompt")).toBe(3);
  // The default is true, so false shows that null was taken as a value and not as a missing one.
  expect(get("showDic")).toBe(false);
  expect(get("maxLenShowMore")).toBe(100);
});

it("a value of the wrong type leaves its default in place and the others usable", async () => {
  await load({
    maxGetLimitWord: "many",
    list_trans_dic: [],
    regexGetImgGoogle: { regImg: "(" },
    timeDelayVideo: 9,
  });
  expect(get("maxGetLimitWord")).toBe(10_000);
  expect(get("list_trans_dic").dics).toEqual([]);
  // The unclosed group is no valid expression, and one wrong field costs the whole record.
  expect(get("regexGetImgGoogle").regImg).toContain("<img");
  expect(get("timeDelayVideo")).toBe(9);
});

// In the second address the server's name stands before the @, so the host is elsewhere.example.
it.each([
  "https://elsewhere.example/course/",
  `${env.SERVER_URL}@elsewhere.example/`,
  "http://localhost:1/",
  "javascript:alert(1)",
])("never sends learners' tokens to %s", async (hostApiCourse) => {
  await load({ hostApiCourse });
  expect(get("hostApiCourse")).toBe(env.COURSE_URL);
});

it("accepts other paths on its own servers", async () => {
  const hostApiCourse = `${env.SERVER_URL}/course/v2/`;
  await load({ hostApiCourse, getTimeServer: "../account/time" });
  expect(get("hostApiCourse")).toBe(hostApiCourse);
  // The two dots would leave the service's path, so only this value is refused.
  expect(get("getTimeServer")).toBe("time-server");
});

it.each(["<html>Log in to this Wi-Fi</html>", [], { error: true }, null])(
  "keeps the settings of last time when the answer is %j",
  async (body) => {
    await load({ numGetPrompt: 7 });
    await load(body);
    expect(get("numGetPrompt")).toBe(7);
    // A refused answer must not reach the store either, or a later start would restore it.
    expect(JSON.parse((await storage.getItem("devConfigWend")) ?? "")).toEqual({ numGetPrompt: 7 });
  },
);

it("a failed fetch takes away nothing that is loaded, also when it could not be stored", async () => {
  await load({ numGetPrompt: 7 });
  // Now only the values in memory can answer.
  await storage.removeItem("devConfigWend");
  request.mockRejectedValue(new Error("offline"));
  await loadRemoteConfig();
  expect(get("numGetPrompt")).toBe(7);
});

it("set changes a default, never to nothing, and a fetched value still wins", async () => {
  set("numGetPrompt", 4);
  // Zero is falsy, so set ignores it and 4 stays.
  set("numGetPrompt", 0);
  expect(get("numGetPrompt")).toBe(4);
  await load({ numGetPrompt: 8 });
  expect(get("numGetPrompt")).toBe(8);
  // Puts the built-in value back for the tests that follow.
  set("numGetPrompt", 3);
});

it("hides unreleased features only from the versions that are listed", async () => {
  const { version } = baseConstants;
  expect(isReviewMode()).toBe(false);
  await load({ lv: [version] });
  expect(isReviewMode()).toBe(true);
  await load({ lv: `0.9 ${version}` });
  expect(isReviewMode()).toBe(true);
  // Whole labels are compared, so a longer one that begins with this version does not count.
  await load({ lv: `${version}1` });
  expect(isReviewMode()).toBe(false);
});

it("fetches the favourite sites of a language once, also before any settings have come", async () => {
  request.mockRejectedValue(new Error("offline"));
  await loadRemoteConfig();
  answer([
    { name: "My  Daily\tNews", previewUrl: "https://n.example/i.png", url: "https://n.example/" },
    { name: "Broken", previewUrl: "", url: "javascript:alert(1)" },
  ]);
  const done = jest.fn();
  await loadRemoteFavoritedSite("VI", done);
  expect(get("favoriteSite").vi).toEqual([
    {
      alias: "MyDailyNews",
      title: "My  Daily\tNews",
      image: "https://n.example/i.png",
      url: "https://n.example/",
    },
  ]);
  const calls = request.mock.calls.length;
  await loadRemoteFavoritedSite("vi", done);
  expect(request).toHaveBeenCalledTimes(calls);
  request.mockRejectedValue(new Error("offline"));
  await loadRemoteFavoritedSite(undefined, done);
  expect(request).toHaveBeenLastCalledWith(expect.objectContaining({ params: { lang: "en", _limit: 20 } }));
  expect(get("favoriteSite").en).toBeUndefined();
  // Once for each call: sites fetched, sites already there, and request failed.
  expect(done).toHaveBeenCalledTimes(3);
});

/*
 * Checks the helpers for chart limits, spoken numbers and video details. The last test replaces
 * the HTTP client with a stub, so no request leaves the machine.
 */
import { httpClient } from "@/core/request/httpClient";
import { convertNumberToStr } from "./convertNumberToStr";
import { floorNumber } from "./floorNumber";
import { getYoutubeMeta } from "./youtubeMeta";

// Small values are lifted to 10 and 999 drops to 900, but 12,345 stays as it is.
test.each([
  [3, 10],
  [45, 40],
  [100, 100],
  [101, 100],
  [999, 900],
  [1001, 1000],
  [10_000, 10_000],
  [12_345, 12_345],
])("a chart of %i ends at %i", (value, end) => {
  expect(floorNumber(value)).toBe(end);
});

// Leading zeros stay digits, and so does a number of thirty digits.
test.each([
  ["I am 21.", "I am twenty-one."],
  ["12 of 2", "twelve of two"],
  ["1000115 and 0", "one million one hundred fifteen and zero"],
  ["agent 007", "agent 00seven"],
  ["no digits", "no digits"],
  ["1".repeat(30), "1".repeat(30)],
])("%j is spoken %j", (text, spoken) => {
  expect(convertNumberToStr(text)).toBe(spoken);
});

test("a video's duration is found although its title holds a bare percent sign", async () => {
  const meta = { title: "100% & more" };
  const hits = [{ videoId: "other" }, { videoId: "abc", seconds: 61, timestamp: "1:01" }];
  // The stub tells the two requests apart by URL: title data for oembed, search hits otherwise.
  const request = jest.spyOn(httpClient, "request").mockImplementation(async ({ url }) => {
    const data = url.includes("/oembed") ? meta : hits;
    return { data: data as never, status: 200, headers: {} };
  });
  expect(await getYoutubeMeta("abc", true)).toEqual({ ...meta, seconds: 61, timestamp: "1:01" });
  expect(request.mock.lastCall?.[0].url).toMatch(/\/prod\/search-yt\?query=100%25%20%26%20more$/);
  // No hit has this ID, so only the title data comes back.
  expect(await getYoutubeMeta("unknown", true)).toEqual(meta);
  request.mockRejectedValue(new Error("offline"));
  expect(await getYoutubeMeta("abc")).toEqual({ error: true });
});

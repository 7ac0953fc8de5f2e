/*
 * Runs the lookup of a video's metadata against a faked HTTP client, through a found duration, a
 * video missing from the hits and a failed request.
 */
import { httpClient } from "@/core/request/httpClient";
import { getYoutubeMeta } from "./youtubeMeta";

test("a video's duration is found although its title holds a bare percent sign", async () => {
  const meta = { title: "100% & more" };
  const hits = [{ videoId: "other" }, { videoId: "abc", seconds: 61, timestamp: "1:01" }];
  // Both requests share this fake: an address with `/oembed` gets the metadata, any other the
  // search hits.
  const request = jest.spyOn(httpClient, "request").mockImplementation(async ({ url }) => {
    const data = url.includes("/oembed") ? meta : hits;
    return { data: data as never, status: 200, headers: {} };
  });
  expect(await getYoutubeMeta("abc", true)).toEqual({ ...meta, seconds: 61, timestamp: "1:01" });
  // This must follow the first lookup directly, since it looks at the latest call.
  expect(request.mock.lastCall?.[0].url).toMatch(/\/prod\/search-yt\?query=100%25%20%26%20more$/);
  expect(await getYoutubeMeta("unknown", true)).toEqual(meta);
  request.mockRejectedValue(new Error("offline"));
  expect(await getYoutubeMeta("abc")).toEqual({ error: true });
});

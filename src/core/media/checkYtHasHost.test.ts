/*
 * Checks with a mocked `fetch` how stores are tried in order: a 404 moves on, while a 200 or a
 * timeout settles on that store.
 */
import { set } from "../config/remoteSettings";
import { checkYtHasHost } from "./checkYtHasHost";

test("the first store that has the video, or keeps silent, is taken; no video is fetched", async () => {
  set("listCheckYtHasHost", [
    "https://a.example/{0}.mp4",
    "https://b.example/{0}.mp4",
    "https://c.example/{0}",
  ]);
  set("timeForceOk", 20);
  const fetch = jest.spyOn(globalThis, "fetch");
  fetch.mockResolvedValueOnce(new Response(null, { status: 404 }));
  fetch.mockResolvedValueOnce(new Response(null, { status: 200 }));
  expect(await checkYtHasHost("a/../$&")).toBe("https://b.example/a%2F..%2F%24%26.mp4");
  expect(fetch.mock.calls.map(([, init]) => init?.method)).toEqual(["HEAD", "HEAD"]);

  // Never answers and rejects only on abort, so the 20 ms limit ends it and the first address
  // counts as found.
  fetch.mockImplementationOnce(
    (_, init) => new Promise((_resolve, reject) => init?.signal?.addEventListener("abort", reject)),
  );
  expect(await checkYtHasHost("x")).toBe("https://a.example/x.mp4");
  fetch.mockRejectedValue(new Error("no network"));
  expect(await checkYtHasHost("x")).toBe("");
});

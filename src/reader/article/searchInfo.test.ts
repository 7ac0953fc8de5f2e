/*
 * Checks searchInfo with its storage in use, while the HTTP client and the page parser are
 * replaced. The mocked client answers a page request with an image address, which the mocked
 * parser then reports as the page's og:image. The list returned by serve records each request, so
 * the tests can tell a stored preview from a fresh one.
 */
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { storage } from "@/platform/storage";
import { searchInfo } from "./searchInfo";

// Jest can't load the HTML parser: a page is here no more than the address of its image.
jest.mock("./parsePage", () => ({
  parsePage: async (image: string) => ({
    querySelector: (selector: string) =>
      selector.includes("og:image") ? { getAttribute: () => image } : null,
  }),
}));

const FOUND = "https://pictures.test/found.jpg";

/** Gives what was asked: addresses of pages, and texts of picture searches. */
function serve(image: string): string[] {
  const asked: string[] = [];
  jest.spyOn(httpClient, "request").mockImplementation(async ({ url, params }) => {
    asked.push(String(params?.q ?? url));
    // A request with params counts as a picture search and gets an img tag; one without gets the
    // page.
    return { data: params ? `<img src="${FOUND}">` : image, status: 200, headers: {} };
  });
  return asked;
}

// The first image is resolved against the page and matches despite its capitals and query. The
// second has no picture extension, so a search follows, with ?key=1#top cut from the address.
test.each([
  ["/Cover.JPG?w=9", "https://a.test/page?key=1", "https://a.test/Cover.JPG?w=9", []],
  ["/counter.php", "https://b.test/page?key=1#top", FOUND, ["https://b.test/page"]],
])("a page with the image %s is asked once, and has a picture", async (image, address, picture, searches) => {
  const asked = serve(image);
  // Nothing is stored yet, and a cached-only call doesn't ask for the page.
  expect(await searchInfo(address, true)).toEqual({});
  expect((await searchInfo(address)).images).toEqual([picture]);
  expect((await searchInfo(address, true)).images).toEqual([picture]);
  await searchInfo(address);
  expect(asked).toEqual([address, ...searches]);
});

test("a page that says too much of itself leaves room for others", async () => {
  // At 5,005 characters the path exceeds the limit of 2,000 and is dropped, so the preview falls
  // back to the searched picture.
  serve(`/${"x".repeat(5000)}.png`);
  await KeyValueStorage.saveObj("https://old.test/", { title: "y".repeat(5_000_000) });
  // These are 201 pages for 200 places, so number 0 goes, as does the old entry, which was never
  // on the list of kept addresses.
  for (let number = 0; number <= 200; number++) await searchInfo(`https://c.test/${number}`);
  const addresses = (await storage.getKeys()).filter((key) => key.startsWith("https:"));
  expect(addresses).toHaveLength(200);
  expect(addresses).not.toContain("https://c.test/0");
  expect(await searchInfo("https://c.test/200", true)).toMatchObject({ images: [FOUND] });
});

test("a text that is no web address neither reads nor writes the app's own entries", async () => {
  const asked = serve("/cover.png");
  await KeyValueStorage.saveObj("settings", { title: "mine" });
  expect([await searchInfo("settings"), await searchInfo("file:///etc/hosts")]).toEqual([{}, {}]);
  expect(asked).toEqual([]);
});

/*
 * Tests the library, its search and the picture routes against a running test server, mostly
 * through HTTP. One server and one signed-up account serve all tests; the resolvers that the app
 * uses for answers check the shape of several replies, and further expectations check their
 * content. Only the table of searches calls createSearch directly, with its own small word list.
 */
import {
  GetPublicSetCountResponseResolver,
  SearchPixabayImagesResponseResolver,
  SearchPublicSetsResponseResolver,
  SearchPublicVocabularyResponseResolver,
  UploadPixabayImagesResponseResolver,
} from "@/validation/answers";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { createSearch } from "./createSearch";

/**
 * Assigned in beforeAll, so neither variable may be read while the tests are still being declared.
 */
let server: TestServer;
let token: string;

beforeAll(async () => {
  server = await startTestServer();
  // The parentheses are needed: a statement that begins with a brace would be read as a block.
  ({ token } = await server.signUp("visitor@example.com"));
});
afterAll(() => server.close());

/**
 * Returns the body alone; tests that need the status use server.call themselves.
 */
const get = async (path: string) => (await server.call(`GET /api/${path}`, { token })).body;

test("public sets are counted, paged and searched by title, tag and word", async () => {
  const count = await get("get-public-set-count?languageCodePair=en-vi");
  expect(new GetPublicSetCountResponseResolver().isValid(count, false)).toBe(true);

  const titles: string[] = [];
  // Follows nextOffset in steps of two until it is null, as a client would, so a nextOffset that
  // never became null would hang here.
  for (let offset: number | null = 0; offset !== null; ) {
    const page = await get(`search-public-sets?languageCodePair=en-vi&searchTerm=&offset=${offset}&limit=2`);
    const { word_categories, ...reply } = page;
    expect(new SearchPublicSetsResponseResolver().isValid(reply, false)).toBe(true);
    // Both lists describe the same page and have to agree in order, not just in content.
    expect(word_categories.map(({ name }: { name: string }) => name)).toEqual(
      page.setList.map(({ title }: { title: string }) => title),
    );
    titles.push(...page.setList.map(({ title }: { title: string }) => title));
    offset = page.nextOffset;
  }
  // Comparing distinct titles with the count shows that paging skips no set. It also means that
  // two sets may not share a title.
  expect(new Set(titles).size).toBe(count.count);

  // The upper case checks that case is ignored, and the hit comes from a term, as neither title
  // nor tags mention a turtle.
  const found = await get("search-public-sets?languageCodePair=en-vi&searchTerm=TURTLE&offset=0&limit=9");
  expect(found.setList).toMatchObject([{ title: "Animals around us" }]);
  // The library teaches English, so a pair that starts with another language has no sets.
  expect((await get("get-public-set-count?languageCodePair=de-vi")).count).toBe(0);
});

test("words of the library are found by their meaning too, without its accents", async () => {
  const body = await get(
    "search-public-vocabulary?languageCodePair=en-vi&searchTerm=con%20tho&offset=0&limit=9",
  );
  const { phrase, phrase_ts, ...reply } = body;
  expect(new SearchPublicVocabularyResponseResolver().isValid(reply, false)).toBe(true);
  expect(body).toMatchObject({
    vocabularyList: [
      { vocabularyText: "rabbit", definitions: [{ meaning: "con thỏ", wordClasses: ["NOUN"] }] },
    ],
    nextOffset: null,
  });
  expect(phrase).toMatchObject([{ text: "rabbit", code: "rabbit" }]);
  expect(phrase_ts.zh).toMatchObject([{ script: "兔子", phrase_code: "rabbit" }]);
});

// "cat" is an English word and so does not find "cắt", whereas "con meo" is matched without
// accents. "at" finds nothing, because a match must start at the beginning of a word; Chinese is
// exempt, so "食" is found inside "猫食". "(" must be escaped or the pattern would be invalid.
test.each([
  ["cat", ["cat", "cat food", "catch"]],
  ["CẮT", ["cut", "cut down on"]],
  ["con meo", ["cat"]],
  ["食", ["cat food"]],
  ["at", []],
  ["(", []],
])("a search for %s finds whole words and their beginnings, exact ones first", (typed, expected) => {
  // Deliberately not in the expected order: "cut down on" stands before "cut", so the ranking has
  // to move the exact match up.
  const words = [
    ["cut down on", "cắt giảm", "减少"],
    ["catch", "bắt", "抓住"],
    ["cat food", "thức ăn cho mèo", "猫食"],
    ["cut", "cắt, chặt", "切"],
    ["educate", "giáo dục", "教育"],
    ["cat", "con mèo", "猫"],
  ];
  expect(createSearch(typed)(words, (texts) => texts).map(([word]) => word)).toEqual(expected);
});

test("a set opens with its words", async () => {
  const set = await get("get-public-set-detail?id=healthy-habits");
  expect(set).toMatchObject({ name: "Healthy habits", tags: ["Health"], phraseCount: set.phrases.length });
  expect(set.phrase_ts.vi).toHaveLength(set.phrases.length);
  expect((await server.call("GET /api/get-public-set-detail?id=none", { token })).status).toBe(404);
});

test("pictures are found page by page, and a chosen one is kept", async () => {
  const search = (page: number) =>
    get(`search-pixabay-images?q=dog&image_type=all&safesearch=true&page=${page}`);
  const first = await search(1);
  expect(new SearchPixabayImagesResponseResolver().isValid(first, false)).toBe(true);
  // A page past the end is an empty list, not an error.
  expect((await search(99)).hits).toEqual([]);

  // A copy of a real hit whose address lies elsewhere; the upload has to hand that address back
  // unchanged.
  const foreign = { ...first.hits[0], webformatURL: "https://example.com/dog.jpg" };
  const images = [first.hits[0], foreign];
  const { body } = await server.call("POST /api/upload-pixabay-images", { token, body: { images } });
  expect(new UploadPixabayImagesResponseResolver().isValid(body, false)).toBe(true);
  expect(body.urls[1]).toBe(foreign.webformatURL);
  // Compares contents, since the kept picture may have another address than the one shown in the
  // search.
  const [kept, shown] = await Promise.all(
    [body.urls[0], first.hits[0].webformatURL].map((url) => fetch(url)),
  );
  expect(await kept?.text()).toBe(await shown?.text());
});

test("other picture searches lead to pictures as well", async () => {
  // These routes are called without a token.
  const page = (await server.call("GET /outside/search?source=hp&tbm=isch&q=rabbit&start=0")).body;
  const [, address = ""] = /<img src="([^"]+)">/.exec(page) ?? [];
  const gifs = (await server.call("GET /outside/v1/gifs/search?q=happy&api_key=x&rating=g&limit=3")).body
    .data;
  expect(gifs).toHaveLength(3);
  for (const url of [address, gifs[0].images.original.url]) {
    expect((await fetch(url)).headers.get("content-type")).toBe("image/svg+xml");
  }
});

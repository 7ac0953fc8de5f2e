/*
 * Sends requests to a test server and compares the answers with exact translations, statuses and
 * page contents. One server and one account serve all the tests, and the account's token goes only
 * with the two routes for learners. The expected texts rest on the tables and the dictionary
 * behind the routes, so a change to that data can fail a test though no code has changed.
 */
import { TranslateBidirectionResponseResolver, TranslateResponseResolver } from "@/validation/answers";
import { startTestServer, type TestServer } from "../testing/startTestServer";

let server: TestServer;
let token: string;

beforeAll(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("translator@example.com"));
});
afterAll(() => server.close());

/**
 * The pair is cut at each hyphen, so it takes bare codes: "zh-CN-en" would be sent as "zh" to
 * "CN". The body is returned without a look at the status, which lets a test read an error code
 * from it.
 */
const translateFully = async (sourceText: string, pair = "en-vi") => {
  const [sourceLanguageCode, translatedToLanguageCode] = pair.split("-");
  const body = { sourceText, sourceLanguageCode, translatedToLanguageCode };
  return (await server.call("POST /api/translate-full", { body })).body;
};

// The row with "##" holds two texts in one: the second is unknown, and its empty place after the
// mark keeps the answers matched to the questions by position.
test.each([
  ["a sentence, as it is said", "zh-en", "我不会说英语", "I can't speak English."],
  ["a passage of several sentences", "en-vi", "hello! How are you?", "Xin chào! Bạn khỏe không?"],
  ["a sentence, not the phrase that it seems to be", "en-vi", "Let us go.", "Đi thôi!"],
  ["a word that is called out", "vi-en", "Tại sao?!", "Why?"],
  ["a word with a sign that no sentence has", "en-vi", "Deadline!", "hạn chót"],
  ["between two languages that aren't English", "vi-zh", "Bạn khoẻ không", "你好吗？"],
  ["a word between them", "vi-zh", "con mèo", "猫"],
  ["texts that are asked for together", "en-vi", "How are you?\n##Hello Zorblax", "Bạn khỏe không?\n##"],
  ["the English explanation of a word", "en-vi", "a small soft animal that catches mice", "con mèo, mèo"],
])("what is known is translated: %s", async (_, pair, text, translation) => {
  expect((await translateFully(text, pair)).text).toBe(translation);
});

test("a text that is far too long is refused at once", async () => {
  // 8,000,000 letters, 400 times what checkLength lets through.
  expect(await translateFully("a ".repeat(4_000_000))).toMatchObject({ errorCode: "GENERAL__TOO_LARGE" });
});

test("learners translate one way, or both ways at once", async () => {
  const oneWay = await server.call(
    "GET /api/translate?sourceText=cat&sourceLanguageCode=en&translatedToLanguageCode=vi&translator=google",
    { token },
  );
  expect(new TranslateResponseResolver().isValid(oneWay.body, false)).toBe(true);
  expect(oneWay.body.translations).toMatchObject([{ sourceText: "cat", translatedText: "con mèo" }]);

  const query = new URLSearchParams({ sourceText: "con mèo", languageCodePair: "en-vi" });
  const bothWays = await server.call(`GET /api/translate-bidirection?${query}`, { token });
  expect(new TranslateBidirectionResponseResolver().isValid(bothWays.body, false)).toBe(true);
  // toMatchObject wants arrays of equal length, so this also shows that "con mèo" read as English
  // adds no entry.
  expect(bothWays.body.translations).toMatchObject([
    { sourceLanguageCode: "vi", translatedText: "cat", translatedLanguageCode: "en" },
  ]);
});

test("the outside services about words answer as their readers expect", async () => {
  const translation = await server.call(
    "POST /outside/translate?dir=en%2Fvi&provider=microsoft&text=thank%20you",
  );
  expect(translation.body).toBe("cảm ơn");

  const slang = await server.call("GET /outside/v0/define?term=hangry");
  expect(slang.body.list).toMatchObject([{ word: "hangry", thumbs_up: 502 }]);

  const form = new URLSearchParams({ text_to_transcribe: "<hello> world", submit: "Show transcription" });
  const page = await server.call("POST /outside/ipa", {
    headers: { "content-type": "application/x-www-form-urlencoded" },
    body: new TextEncoder().encode(form.toString()),
  });
  expect(page.body).toContain('<div id="transcr_output">&#60;həˈloʊ&#62; wɜːrld</div>');

  // "learn " is kept and "en" is completed; "english" has to be among the first ten words that
  // fit, as the query gives no limit.
  expect((await server.call("GET /outside/suggest?q=learn%20en&hl=en&gl=US")).body).toContain(
    "learn english",
  );
});

test("speech is answered with a recording, or refused for a language without a voice", async () => {
  // speak looks at the part before the hyphen, so a region that it does not list still gets the
  // English voice.
  const speech = await server.call("GET /outside/translate_tts?tl=en-BR&q=hello");
  expect([speech.status, speech.headers.get("content-type")]).toEqual([200, "audio/wav"]);
  expect((await server.call("GET /outside/translate_tts?tl=xx&q=hello")).status).toBe(404);
});

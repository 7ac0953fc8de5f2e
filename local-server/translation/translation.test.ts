import { TranslateBidirectionResponseResolver, TranslateResponseResolver } from "@/validation/answers";
import { articles } from "../news/articles";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { dialogues } from "../video/dialogues";
import { getTranslations } from "./getTranslations";

const lines = Object.values(dialogues).flat();

let server: TestServer;
let token: string;

beforeAll(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("translator@example.com"));
});
afterAll(() => server.close());

const translateFully = async (sourceText: string, pair = "en-vi", isDefsAll = false) => {
  const [sourceLanguageCode, translatedToLanguageCode] = pair.split("-");
  const body = { sourceText, sourceLanguageCode, translatedToLanguageCode, isDefsAll };
  return (await server.call("POST /api/translate-full", { body })).body;
};

test.each([
  ["the seeded sentences", "en-vi", "We've run out of milk again.", "Nhà mình lại hết sữa rồi."],
  [
    "forms, and what describes a noun",
    "en-vi",
    "My friend bought two red apples.",
    "Bạn của tôi mua hai quả táo đỏ.",
  ],
  [
    "around line breaks, tags and placeholders",
    "en-vi",
    "Hello FIRST_NAME,\n## <b>good morning</b>",
    "Xin chào FIRST_NAME,\n## <b>chào buổi sáng</b>",
  ],
  ["with unknown words as they are", "en-vi", "I love Zorblax", "Tôi yêu Zorblax"],
  ["questions", "en-vi", "Does Anna like coffee?", "Anna thích cà phê không?"],
  ["questions for a place", "en-vi", "Where does your friend live?", "Bạn của bạn sống ở đâu?"],
  ["what goes on", "en-vi", "She is reading my book.", "Cô ấy đang đọc sách của tôi."],
  ["verbs in two parts", "en-vi", "He turned it off.", "Anh ấy tắt nó."],
  ["places in Chinese", "en-zh", "My book is on the table.", "我的书是在桌子上。"],
  ["joined words", "en-vi", "I'm happy. They don’t know.", "Tôi vui. Họ không biết."],
  ["without gaps", "en-vi", "They look at the sea", "Họ nhìn biển"],
  ["into Chinese", "en-zh", "I love this book.", "我爱这书。"],
  ["with the usual Chinese words", "en-zh", "I drink milk and coffee", "我喝牛奶和咖啡"],
  ["from Vietnamese", "vi-en", "tôi thích con chó", "I like dog"],
  ["with the usual English word", "vi-en", "tôi ăn cơm", "I eat rice"],
])("texts are translated: %s", async (_, pair, text, translation) => {
  expect((await translateFully(text, pair)).text).toBe(translation);
});

test("forms of a phrase are translated like the phrase", async () => {
  expect((await translateFully("He ran out of milk")).text).toBe("Anh ấy hết sữa");
});

test("a word comes with what dictionaries say about it, unknown text with nothing", async () => {
  const noun = expect.objectContaining({ example: "the dog barked all night" });
  expect(await translateFully("dogs", "en-vi", true)).toMatchObject({
    text: "con chó",
    sourceText: "dogs",
    word_pl: "dogs",
    source: {
      _id: "dog",
      pronunciation: ["dɔːɡ"],
      definitions: [
        { type: "noun", definitions: expect.arrayContaining([noun]) },
        { type: "verb", definitions: expect.any(Array) },
      ],
    },
    translations: [{ type: "noun", translations: [["con chó", ["dog"]]] }],
    definitionsAllGg: expect.arrayContaining([expect.objectContaining({ POS: "verb" })]),
  });
  expect(await translateFully("zorblax")).toEqual({});
  expect(await translateFully("con mèo", "en-vi")).toEqual({});
  expect(await translateFully("Hund", "de-vi")).toEqual({});
});

test.each([
  ["went", "đi", ["go"]],
  ["are", "là", ["be", "are"]],
  ["saw", "thấy", ["see", "saw"]],
  ["heard", "nghe thấy", ["hear", "heard"]],
  ["building", "tòa nhà", ["building", "build"]],
  ["booked", "đặt trước", ["book", "booked"]],
  ["number", "số", ["number"]],
  ["uses", "dùng", ["use"]],
  ["This", "này", ["this"]],
])("%s means %s, and brings the definitions of %j", async (form, text, headWords) => {
  const answer = await translateFully(form);
  expect(answer).toMatchObject({ text, source: { _id: headWords[0] } });
  const groups: { headWord: string }[] = answer.source.definitions;
  expect([...new Set(groups.map(({ headWord }) => headWord))]).toEqual(headWords);
});

test.each([
  ["even", "adverb", "intensive"],
  ["Oh", "exclamation", "surprise"],
  ["turkey", "noun", "bird"],
  ["Japan", "noun", "islands"],
])("%s opens on its usual sense", async (word, type, definition) => {
  const [group] = (await translateFully(word)).source.definitions;
  expect([group.type, group.definitions[0].definition]).toEqual([type, expect.stringContaining(definition)]);
});

test.each([
  ["en-vi", "polish", "đánh bóng", "polish"],
  ["en-vi", "Polish", "Ba Lan", "Polish"],
  ["en-vi", "lain", "nằm", "lie"],
  ["en-vi", "london", "London", "London"],
  ["en-vi", "cliché", "câu nói sáo rỗng", "cliché"],
  ["en-vi", "naïve", "ngây thơ", "naive"],
  ["en-vi", "ｉｃｅ-cream", "kem", "ice cream"],
  ["en-vi", "picked it up", "nhặt lên", "pick up"],
  ["en-vi", "Sam", "Sam (tên người)", "Sam"],
  ["en-vi", "Mark", "dấu", "mark"],
  ["en-vi", "hot dogs", "bánh mì kẹp xúc xích", "hot dog"],
  ["en-vi", "well-known", "nổi tiếng", "well-known"],
  ["en-vi", "cul-de-sac", "cul-de-sac", "cul-de-sac"],
  ["en-vi", "kick the bucket", "kick the bucket", "kick the bucket"],
  ["en-zh", "high school", "高中", "high school"],
  ["en-zh", "Mr.", "先生", "Mr"],
  ["en-zh", "abacus", "算盘", "abacus"],
])("%s: “%s” is “%s”, and stands under “%s”", async (pair, text, translation, headWord) => {
  expect(await translateFully(text, pair)).toMatchObject({ text: translation, source: { _id: headWord } });
});

test("learners are taught no insult, and no word under another class", async () => {
  const list = (word: string) =>
    getTranslations(word, "zh").flatMap(({ type, translations = [] }) =>
      translations.map(([text]) => `${type} ${text}`),
    );
  expect(list("Taiwanese")).toEqual(["adjective 台湾的", "noun 台湾人"]);
  const all = ["Korean", "Indian", "gay", "Russia", "Japanese", "fucker"].flatMap(list).join();
  expect(all).toContain("韩国人");
  expect(all).not.toMatch(/棒子|阿三|屁精|毛子|小日本|鸟人/);
  expect(list("overrate")).toEqual(expect.arrayContaining(["verb 高估"]));
});

test("the English line below a translation explains that translation, or there is none", () => {
  const getNote = (word: string) => getTranslations(word, "vi")[0]?.definition;
  expect(getNote("river")).toContain("stream of water");
  expect(getNote("table")).toContain("furniture");
  expect(["bear", "body", "point"].map(getNote)).toEqual(Array(3).fill(undefined));
});

test("every word of the videos and the news has a meaning in both languages", () => {
  const texts = [...articles.flatMap(({ paragraphs }) => paragraphs), ...lines.map(({ en }) => en)];
  const words = new Set(texts.flatMap((text) => text.match(/(?<![\p{L}’'-])\p{Ll}[\p{L}’'-]*\p{L}/gu) ?? []));
  expect(words.size).toBeGreaterThan(500);
  const unknown = ["vi", "zh"].flatMap((to) =>
    [...words].filter((word) => getTranslations(word, to).length === 0),
  );
  expect(unknown).toEqual([]);
});

test.each([
  ["open tags", "<", {}],
  ["spaces", " ", {}],
  ["words", "a ", expect.objectContaining({ errorCode: "GENERAL__TOO_LARGE" })],
])("a text full of %s doesn't hold the server up", async (_, unit, answer) => {
  expect(await translateFully(`qzx${unit.repeat(200_000)}qzx`)).toEqual(answer);
});

test("a long Chinese text doesn't hold the server up", async () => {
  expect((await translateFully("晚".repeat(10_000), "zh-en")).text).toMatch(/^evening evening/);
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

  expect((await server.call("GET /outside/suggest?q=learn%20en&hl=en&gl=US")).body).toContain(
    "learn english",
  );
});

test("speech is answered with a recording, or refused for a language without a voice", async () => {
  const speech = await server.call("GET /outside/translate_tts?tl=en-BR&q=hello");
  expect([speech.status, speech.headers.get("content-type")]).toEqual([200, "audio/wav"]);
  expect((await server.call("GET /outside/translate_tts?tl=xx&q=hello")).status).toBe(404);
});

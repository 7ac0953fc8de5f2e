/*
 * Tests what a learner gets on looking up a single word or phrase, by calling translateFully
 * directly without a server. The cases pin down which meaning stands first, which other head words
 * follow, how word classes change the pronunciation, and what happens to words beyond the
 * learner's dictionary.
 */
import { translateFully } from "./translateFully";

/**
 * The source is English throughout, and Vietnamese is the target unless a test names another.
 */
const lookUp = (sourceText: string, translatedToLanguageCode = "vi") =>
  translateFully({ sourceText, sourceLanguageCode: "en", translatedToLanguageCode });

test("a word comes meaning by meaning, unknown text with nothing", async () => {
  // An inflected form in capitals leads to its base word. Fields left out here may hold anything,
  // but the list of translations must have exactly these three meanings in this order.
  expect(await lookUp("Presents")).toMatchObject({
    text: "quà",
    word_pl: "presents",
    word_past: "presented",
    source: { _id: "present", pronunciation: ["ˈprezənt", expect.anything(), expect.anything()] },
    translations: [
      {
        type: "noun",
        headWord: "present",
        pronunciation: "ˈprezənt",
        definition: "something that you give somebody",
        example: "I got a birthday present from Mom.",
        exampleTranslation: "Tôi được mẹ tặng quà sinh nhật.",
        signs: expect.arrayContaining(["birthday _"]),
        translations: [
          ["quà", ["present", "gift"]],
          ["món quà", expect.arrayContaining(["gift"])],
        ],
      },
      { definition: "the time now" },
      { type: "verb", pronunciation: "prɪˈzent" },
    ],
    phrases: expect.arrayContaining(["birthday present", "at present"]),
  });
  // "con mèo" is Vietnamese, so as English text it is as unknown as the invented word.
  for (const text of ["zorblax", "con mèo"]) expect(await lookUp(text)).toEqual({});
});

/** What stands first, as "head word, class: translation", and the other head words. */
test.each([
  ["went", "go verb: đi", []],
  ["saw", "see verb: thấy", ["saw"]],
  ["left", "left adjective: trái", ["leave"]],
  ["used", "use verb: dùng", ["used"]],
  ["building", "building noun: tòa nhà", ["build"]],
  ["booked", "book verb: đặt trước", []],
  ["number", "number noun: số", []],
  ["people", "people noun: người", []],
  ["ones", "one number: một", []],
  ["leaves", "leave verb: rời đi", ["leaf"]],
  ["lain", "lie verb: nằm", []],
  ["men's", "man noun: người đàn ông", []],
  ["policewomen", "policewoman noun: nữ cảnh sát", []],
  ["housewives", "housewife noun: nội trợ", []],
  ["AI", "AI noun: trí tuệ nhân tạo", []],
  ["IT", "IT noun: công nghệ thông tin", ["it"]],
  ["It", "it pronoun: nó", ["IT"]],
  ["polish", "polish verb: đánh bóng", ["Polish"]],
  ["Polish", "Polish adjective: Ba Lan", ["polish"]],
  ["london", "London noun: London", []],
  ["Sam", "Sam noun: Sam (tên người)", []],
  ["Mark", "mark noun: vết", ["Mark"]],
  ["cliché", "cliché noun: câu nói sáo rỗng", []],
  ["naïve", "naive adjective: ngây thơ", []],
  ["ｉｃｅ-cream", "ice cream noun: kem", []],
  ["picked it up", "pick up verb: nhặt lên", []],
  ["well-known", "well-known adjective: nổi tiếng", []],
  ["six-year-old", "six-year-old adjective: sáu tuổi", []],
  ["carbon footprint", "carbon footprint noun: dấu chân carbon", []],
])("%s opens with “%s”", async (text, first, others) => {
  // An empty answer has no translations. The default lets the comparison below fail with a
  // readable text instead of an error.
  const { translations = [] } = await lookUp(text);
  const [meaning] = translations;
  expect(`${meaning?.headWord} ${meaning?.type}: ${meaning?.translations?.[0]?.[0]}`).toBe(first);
  // The set keeps the order of first appearance, so without its first member it holds the other
  // head words. For "left" these are "left" and "leave", and ["leave"] remains. Case counts, which
  // is how "IT" and "it" stay apart.
  const headWords = new Set(translations.map(({ headWord }) => headWord));
  expect([...headWords].slice(1)).toEqual(others);
});

test.each([
  ["live", ["lɪv", "laɪv"]],
  ["record", ["ˈrekərd", "rɪˈkɔːrd"]],
  ["close", ["kloʊz", "kloʊs"]],
])("%s is pronounced by its word class", async (word, pronunciations) => {
  // Meanings that sound alike fall together in the set, and the order left is that of the
  // meanings: for "record" the noun comes before the verb.
  const { translations = [] } = await lookUp(word);
  expect([...new Set(translations.map(({ pronunciation }) => pronunciation))]).toEqual(pronunciations);
});

test("a rare word is explained by the large dictionaries, without insults", async () => {
  // Chinese is asked for here, since it is the language with a large dictionary to fall back on.
  const abacus = await lookUp("abacus", "zh");
  expect(abacus).toMatchObject({ text: "算盘", source: { definitions: [{ headWord: "abacus" }] } });
  const words = ["Taiwanese", "Korean", "Indian", "gay", "Russia", "Japanese", "fucker"];
  const answers = await Promise.all(words.map((word) => lookUp(word, "zh")));
  // Makes sure that there are real answers to search. Empty ones would pass the next check without
  // proving anything.
  expect(JSON.stringify(answers)).toContain("韩国人");
  // Searches the answers as one text, so an unwanted word is caught in whatever field it appears.
  expect(JSON.stringify(answers)).not.toMatch(/棒子|阿三|屁精|毛子|小日本|鸟人/);
});

/*
 * Runs the text tools on short samples in several scripts and compares the exact pieces, spaces
 * included. Cutting into words comes first, then what is done with words and their places: pasted
 * tokens, splits around a word, quiz sentences, contexts and tappable pages. One test hides
 * `Intl.Segmenter` while it cuts, to see the pieces that come without it. Sentences come last,
 * checked both by their number and by looking each one up again.
 */
import { addHtmlTagToText } from "./addHtmlTagToText";
import { cutSentences } from "./cutSentences";
import { cutWords } from "./cutWords";
import { findSentence } from "./findSentence";
import { findWordPosition } from "./findWordPosition";
import { formatSpecialCharacter } from "./formatSpecialCharacter";
import { limitContextWords } from "./limitContextWords";
import { parseTextClipboard } from "./parseTextClipboard";
import { parseWordFromContext } from "./parseWordFromContext";
import { partitionStr } from "./partitionStr";
import { splitTextInSentence } from "./splitTextInSentence";
import { splitTextInSentencePartition } from "./splitTextInSentencePartition";
import { textToArray } from "./textToArray";

// Words keep the form of the text they stand in: the decomposed Vietnamese sentence gives
// decomposed words. The closing marks belong to no word, while the hyphen of "well-known" does.
test.each([
  ["I don't know well-known words.", ["I", "don't", "know", "well-known", "words"]],
  ["Tôi là học sinh.", ["Tôi", "là", "học", "sinh"]],
  ["Tôi là học sinh.".normalize("NFD"), ["Tôi", "là", "học", "sinh"].map((word) => word.normalize("NFD"))],
  ["他们正在讨论明天的会议。", ["他们", "正在", "讨论", "明天", "的", "会议"]],
  ["我love你", ["我", "love", "你"]],
  ["ฉันซื้อหนังสือในห้องน้ำ", ["ฉัน", "ซื้อ", "หนังสือ", "ใน", "ห้องน้ำ"]],
  ["私は学校で日本語を勉強した。", ["私", "は", "学校", "で", "日本語", "を", "勉強", "した"]],
  ["请问洗手间在哪里？", ["请问", "洗手间", "在", "哪里"]],
  ["ខ្ញុំទៅសាលារៀន។", ["ខ្ញុំ", "ទៅ", "សាលារៀន"]],
])("the words of %j are cut where they stand", async (text, words) => {
  const cut = cutWords(text);
  expect(cut.map(({ word }) => word)).toEqual(words);
  // The index has to fit the text as given, since callers slice with it.
  for (const { word, index } of cut) expect(text.startsWith(word, index)).toBe(true);

  // Gaps are pieces too, so all of them joined must give the text back. Words are told from gaps
  // by the presence of `dID`, not by its value.
  const pieces = await textToArray(text, "zh");
  expect(pieces.map(({ word }) => word).join("")).toBe(text);
  expect(pieces.filter(({ dID }) => dID !== undefined).map(({ word }) => word)).toEqual(words);
});

// Rows without a language run as "fr-CA", so a region must not stop the cut. "aujourd’hui" and
// "quelqu’un" stay whole in spite of their apostrophes, as "d’accord" does in English.
test.each<[string, string[], string?]>([
  ["L’homme qu'elle dessine", ["L’", "homme", "qu'", "elle", "dessine"]],
  ["jusqu’aujourd’hui, quelqu’un", ["jusqu’", "aujourd’hui", "quelqu’un"]],
  ["c’est-à-dire peut-être", ["c’est-à-dire", "peut-être"]],
  ["don't", ["don't"]],
  ["dell’arte", ["dell’", "arte"], "it"],
  ["d’accord", ["d’accord"], "en"],
])(
  "a short word before an apostrophe is a word of its own in some languages: %s",
  (text, words, language = "fr-CA") => {
    expect(cutWords(text, language).map(({ word }) => word)).toEqual(words);
  },
);

// Split at each space, the first text gives "don", "'", "t", an empty token and "go". The first
// three become one, and the empty token of the double space is kept.
test.each([
  ["don ' t  go", "en", ["don't", "", "go"]],
  ["我们喝咖啡", "zh", ["我们", "喝", "咖啡"]],
  ["", "en", []],
])("a pasted %j becomes tokens", async (text, languageCode, words) => {
  expect((await parseTextClipboard(text, languageCode)).map(({ word }) => word)).toEqual(words);
});

// A whole word wins over a part ("art" at 13, not at 5 in "party"), the beginning of a word over
// its end (9, not 5) and the same case over another (14, not 5). Lower case makes "İ" longer, yet
// the place counts in the original text.
test.each([
  ["the party of art", "art", 13],
  ["a concat catalogue", "cat", 9],
  ["Tell us about US", "US", 14],
  ["İİ a Dog", "dog", 5],
  ["price (approx.) 5", "(approx.)", 6],
  ["it's", "it’s", 0],
  ["dog", "cat", -1],
])("in %j the word %j stands at %i", (text, word, position) => {
  expect(findWordPosition(text, word)).toBe(position);
});

test.each<[string, string, boolean, ReturnType<typeof splitTextInSentence>]>([
  ["dog bites man", "dog", false, { word: "dog", firstExam: " ", lastExam: " bites man" }],
  ["A Dog bites", "dog", true, { word: "dog", firstExam: "A ", lastExam: " bites" }],
  ["I see a dog.", "dog", false, { word: "dog", firstExam: "I see a ", lastExam: "." }],
  ["It’s a dog", "it's", false, { word: "it's", firstExam: "", lastExam: " a dog" }],
  ["他们去图书馆", "图书馆", false, { word: "图书馆", firstExam: "他们去", lastExam: "" }],
  ["a dog", "cat", true, { word: "", firstExam: "", lastExam: "a dog" }],
])("%j is split around %j", (sentence, word, isLoose, expected) => {
  expect(splitTextInSentence(sentence, word, false, isLoose)).toEqual(expected);
});

// With `keepWhole` false, "dog" takes in the rest up to the next space, comma included, and
// becomes "dogs,". With true, the "s" goes to `lastExam`. The Chinese word is not completed,
// because another word follows it directly.
test.each<[string, string, boolean, ReturnType<typeof splitTextInSentencePartition>]>([
  [
    "two Dogs, a cat",
    "dog",
    false,
    { word: "dogs,", firstExam: "two ", lastExam: " a cat", isCenterText: false },
  ],
  ["two dogs", "dog", true, { word: "dog", firstExam: "two ", lastExam: "s", isCenterText: true }],
  ["他们去图书馆", "去", false, { word: "去", firstExam: "他们", lastExam: "图书馆" }],
  ["a dog", "cat", false, { word: "", firstExam: "", lastExam: "a dog", isCenterText: false }],
])("%j is parted at %j", (sentence, word, keepWhole, expected) => {
  expect(splitTextInSentencePartition(sentence, word, false, keepWhole)).toEqual(expected);
});

// Only one sentence holds the word, so the random pick has a single outcome.
test("a quiz sentence holds the word, and is the word itself when none does", () => {
  expect(partitionStr("dog", ["a cat sat", "my old dog ran off"])).toEqual({
    word: "dog",
    firstExam: "my old",
    lastExam: "ran off",
  });
  expect(partitionStr("dog", ["a cat"])).toEqual({ word: "dog", firstExam: "", lastExam: "" });
});

// A limit of 5 gives three words before and two after. In the second row the blank entry does not
// count: one word after leaves room for three before.
test.each([
  [["a", "b", "c", "d"], ["e", "f", "g", "h"], 5, ["b", "c", "d"], ["e", "f"], "a", "g h"],
  [["a", "b", "c", "d"], ["", "e"], 4, ["b", "c", "d"], ["e"], "a", ""],
  [["a"], ["e", "f", "g", "h"], 4, ["a"], ["e", "f", "g"], "", "h"],
])("%j and %j keep at most %i words", (before, after, limit, ...expected) => {
  // The expected columns follow the order in which the result lists its keys.
  expect(Object.values(limitContextWords(before, after, limit))).toEqual(expected);
});

test("a context is laid out around its words, the first of them active", () => {
  const words = [
    { word: "big", startIndex: 2 },
    { word: "dog", startIndex: 6 },
  ];
  // Gaps have no `active` and come out as bare strings, words as pairs with their flag.
  const layOut = (context?: string) =>
    parseWordFromContext(context, words, 1).map(({ text, active }) =>
      active === undefined ? text : [text, active],
    );
  expect(layOut("a big dog!")).toEqual(["a ", ["big", true], " ", ["dog", false], "!"]);
  expect(layOut()).toEqual([["big", true], " ", ["dog", false], " ", ""]);
});

// The script and the note hold "<" and ">" that open or close no tag, and the text ends within a
// tag; all of these must come out unchanged.
test("words of a page can be tapped, its scripts and styles stay as they are", () => {
  const tap = (word: string) => `<i style="pointer-events: auto; cursor: pointer;">${word}</i>`;
  const code = '<script>if (a < b) run("x")</script><style>p { top: 0 }</style><!-- a > b -->';
  expect(addHtmlTagToText(`<p class="a b">Big dog</p>\n${code}end<br`, "i")).toBe(
    `<p class="a b">${tap("Big")} ${tap("dog")}</p>\n${code}${tap("end")}<br`,
  );
});

test("typographic quotes become plain ones on one line", () => {
  expect(formatSpecialCharacter("\n“It’s”\nA ", true)).toBe(`"it's" a`);
});

// Chinese alone falls into single characters, while in the Japanese row "学校" stays together and
// the cuts fall where the kind of script changes.
test.each([
  ["ខ្ញុំទៅសាលារៀន", "ខ្ញុំ ទៅ សា លា រៀន"],
  ["ຂ້ອຍໄປໂຮງຮຽນ", "ຂ້ອຍ ໄປ ໂຮງ ຮຽນ"],
  ["ကျွန်တော်ကျောင်းသွားပါတယ်", "ကျွန် တော် ကျောင်း သွား ပါ တယ်"],
  ["ห้องน้ำหนังสือ", "ห้อง น้ำ หนัง สือ"],
  ["你好", "你 好"],
  ["学校でパンを食べた", "学校 で パン を 食 べた"],
])("without the system's dictionaries, %s can be touched in pieces", (text, syllables) => {
  const { Segmenter } = Intl;
  Object.assign(Intl, { Segmenter: undefined });
  expect(cutWords(text).map(({ word }) => word)).toEqual(syllables.split(" "));
  Object.assign(Intl, { Segmenter });
});

/**
 * Four sentences: two that run over line ends, the heading and the last paragraph.
 */
const WRAPPED = `The licenses for most software and other practical works are designed
to take away your freedom to share and change the works.  By contrast,
the GNU General Public License is intended to guarantee your freedom to
share and change all versions of a program.

A heading
Another paragraph begins here.`;
/**
 * No line ends with a mark, yet each counts as a sentence.
 */
const POEM = `The river goes, the river comes, and nobody can tell
Where all the water of the hills may go
It takes the boats, it takes the leaves, it takes the sound of bells
And never says how far it has to go`;

test.each([
  ["goes on in the next line of a wrapped text", WRAPPED, 4],
  ["ends with the line of a poem", POEM, 4],
  ["ends with the item of a list", "a long walk by the river\nsome bread\nand a good book", 3],
])("a sentence %s", (_, text, count) => {
  const sentences = cutSentences(text);
  expect(sentences).toHaveLength(count);
  // `end` is exclusive, so the last character of a sentence stands at `end - 1`.
  for (const sentence of sentences)
    for (const offset of [sentence.start, sentence.end - 1])
      expect(findSentence(text, offset)).toEqual(sentence);
});

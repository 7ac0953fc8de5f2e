/*
 * Checks the subtitle helpers on small hand-made tracks: how translated lines are paired with
 * spoken ones by time, which tracks are picked from the wishes and languages, and how a sentence
 * is joined from its lines. Times are in round numbers, so the overlaps can be worked out by hand.
 */
import { chooseTracks, findTrack, toChoice } from "./chooseTracks";
import { findSpokenSentence } from "./LineLookupDelegate";
import { pairLines } from "./pairLines";

/**
 * The start also serves as seq, so lines that begin together share one; pairLines goes by place
 * and time and does not look at it.
 */
const line = (transcript: string, cueStart: number, cueEnd: number) => ({
  seq: cueStart,
  transcript,
  cueStart,
  cueEnd,
});

test("translations cut in another way stand under the line they are said with", () => {
  const lines = [line("One", 0, 1000), line("Two", 1000, 3000), line("Three", 3000, 4000)];
  const translated = [line("Một", 100, 1200), line("Hai", 1200, 2000), line("và ba", 2000, 3200)];
  // "và ba" runs from 2000 to 3200: it shares 1000 with "Two" and 200 with "Three", so it joins
  // "Hai" and leaves the last line empty.
  expect(pairLines(lines, translated).map(({ translation }) => translation)).toEqual([
    "Một",
    "Hai và ba",
    "",
  ]);
  // With no lines nothing is shared, the greatest time is -Infinity, and no line is looked up.
  expect(pairLines([], translated)).toEqual([]);
});

test.each([
  ["two people speak at once", 1000],
  ["a file tells no ends", 0],
])("each line has its own translation where %s", (_, time) => {
  // Two lines start at 2000, so time alone cannot tell which translation is whose. pairLines then
  // gives each to the line that has the fewest so far.
  const starts = [0, 2000, 2000, 4000];
  const say = (language: string) =>
    starts.map((start, index) => line(`${language}${index}`, start, start + time));
  const paired = pairLines(say("en"), say("vi"));
  expect(paired.map(({ translation }) => translation)).toEqual(["vi0", "vi1", "vi2", "vi3"]);
});

test("while a line is said, it has every translation that runs, also one that began before it", () => {
  const lines = [0, 3000, 6000, 9000].map((start) => line("Line", start, start + 3000));
  const heard = (...translated: ReturnType<typeof line>[]) =>
    pairLines(lines, translated).map(({ heardTranslation }) => heardTranslation);
  // "A" fills both of the first two lines, so both hear it, though it stands under just one of
  // them.
  expect(heard(line("A", 0, 6000), line("B", 6000, 9000))).toEqual(["A", "A", "B", ""]);
  // "A" takes 1500 of the second line's 3000, which is half and more than the 0.4 that counts. In
  // the late track below it takes only 500, so that line hears "B" alone.
  expect(heard(line("A", 0, 4500), line("B", 4500, 9000))).toEqual(["A", "A B", "B", ""]);
  // A track that is a little late, and one whose lines stay until the next but one.
  expect(heard(line("A", 500, 3500), line("B", 3500, 6500))).toEqual(["A", "B", "", ""]);
  // These cues overlap, yet the second line hears no "A": its end is taken where "B" starts, not
  // at its own cueEnd.
  expect(heard(line("A", 0, 6000), line("B", 3000, 9000), line("C", 6000, 12000))).toEqual([
    "A",
    "B",
    "C",
    "C",
  ]);
});

test("subtitles that people wrote come first, in whichever country's language", () => {
  const tracks = [
    { lang: "en", name: "English", auto: true },
    { lang: "en-GB", name: "English", auto: false },
    { lang: "zh-TW", name: "中文", auto: true },
  ];
  // Who wrote the track weighs more than the exact code, so "en-GB" wins over the automatic "en".
  // For "zh" there is only an automatic one, which is better than none.
  expect(findTrack(tracks, "en")?.lang).toBe("en-GB");
  expect(findTrack(tracks, "zh")?.lang).toBe("zh-TW");
  expect(findTrack(tracks, "vi")).toBeUndefined();
});

const track = (lang: string, auto = false) => ({ lang, name: lang, auto });
const [en, enAuto, es, vi] = [track("en"), track("en", true), track("es"), track("vi")];
const unchosen = { language: "", languageAuto: "" };

// Each row gives the tracks, the wishes that differ from the defaults, and the expected main
// track, translation track and translation language. The language stays "vi" even where no track
// has it, and is empty only where no translation is wanted.
test.each([
  ["the language that is learned", [vi, en], {}, [en, vi, "vi"]],
  ["the only track, translated by a machine", [es], {}, [es, undefined, "vi"]],
  ["another language that is learned", [en, es], { learningLanguage: "es" }, [es, undefined, "vi"]],
  [
    "the automatic track, when chosen",
    [en, enAuto],
    { mainSub: toChoice(enAuto) },
    [enAuto, undefined, "vi"],
  ],
  ["what is learned, where the chosen track is missing", [vi, en], { mainSub: toChoice(es) }, [en, vi, "vi"]],
  ["no translation into the same language", [en, vi], { nativeLanguage: "en" }, [en, undefined, ""]],
  ["no translation, when chosen", [en, vi], { transSub: toChoice(track("off")) }, [en, undefined, ""]],
])("the player shows %s", (_, tracks, wishes, expected) => {
  // The wishes are spread over these, so a row names only what it changes.
  const wanted = { mainSub: unchosen, transSub: unchosen, learningLanguage: "en", nativeLanguage: "vi" };
  const { main, translation, translationLanguage } = chooseTracks(tracks, { ...wanted, ...wishes });
  expect([main, translation, translationLanguage]).toEqual(expected);
});

test("a sentence is put together from the lines over which it runs", () => {
  const lines = ["Hi.", "If it rains,", "we stay", "at home.", "Good"].map((text, at) => line(text, at, at));
  const sentence = "If it rains, we stay at home.";
  // "we stay" reaches one line back and one ahead, while the lines beside it reach two one way,
  // which is as far as the search goes. "Good" has no full stop, but nothing follows it.
  expect(lines.map((_, index) => findSpokenSentence(lines, index))).toEqual([
    "Hi.",
    sentence,
    sentence,
    sentence,
    "Good",
  ]);
});

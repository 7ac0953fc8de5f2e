/*
 * Pins down the rules of the clip games with worked tables: points for an answer, cleaning of
 * subtitle lines, covering of words, and the ranges of lines that a clip may take. Ranges are
 * pairs of line indexes with both ends included, while cues are in milliseconds. The range tests
 * build their lines with one helper, so a clip's length can be added up from the seconds given
 * there.
 */
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { dragBound, getRangeAround, prepareSub, setEnd, setStart } from "./cut/cutRange";
import { calculatePoint } from "./frame/ClipQuestionDelegate";
import { cleanLines } from "./frame/cleanLines";
import { maskWords } from "./role-play/maskWords";

const { LISTEN, QUIZ, SHADOW, WRITE } = ProgressGameType;

test.each([
  [WRITE, { result: true }, 50],
  [WRITE, { result: true, retry: 1 }, 25],
  [WRITE, { result: true, retry: 2 }, 0],
  [QUIZ, { result: false }, 0],
  [QUIZ, {}, 0],
  [SHADOW, { result: false }, 50],
  [LISTEN, {}, 50],
])("an answer in %s: %j", (type, answer, point) => {
  expect(calculatePoint(answer, 50, type)).toBe(point);
});

test("games ask for what is spoken only", () => {
  const transcripts = [
    "[door closes]",
    "♪ la la ♪",
    "- MINA: Come in (laughs)!",
    "Yes.",
    "I said: go",
    "你好。",
    "- Yes.\n-It comes - at half past five.\nMINA: No!",
    "- Wait. -Why? -5 degrees & snow...",
    "MAN 2: A 5:30 train",
  ];
  // The seq is the place in the list above, so a later check can tell which lines were dropped.
  const lines = transcripts.map((transcript, seq) => ({ seq, transcript, cueStart: 0, cueEnd: 0 }));
  expect(cleanLines(lines).map(({ transcript }) => transcript)).toEqual([
    "la la",
    "Come in!",
    "Yes.",
    "I said: go",
    "你好。",
    "Yes. It comes at half past five. No!",
    "Wait. Why? -5 degrees & snow...",
    "A 5:30 train",
  ]);
  expect(cleanLines(lines, 2).map(({ seq }) => seq)).toEqual([1, 2, 4, 6, 7, 8]);
});

test.each([
  [{ hideAll: true }, "It's me!", "____ ___"],
  [{ hideNouns: true }, "Open the door", "Open the ____"],
  [{ hideNouns: true }, "It's here with me and my dog.", "It's here with me and my ___."],
  [{ hidePrepositions: true }, "Sing in the rain", "Sing __ the rain"],
  [{ hideVerbs: true, hideNouns: true }, "We saw a dog. Go home!", "We ___ a ___. __ ____!"],
  [{}, "It's me!", "It's me!"],
])("covered with %j: %s", async (settings, text, covered) => {
  // Hiding everything covers punctuation as well, so "me!" becomes three strokes; hiding by kind
  // of word keeps it, so "home!" becomes "____!".
  expect(await maskWords([text], settings)).toEqual([covered]);
});

/** Lines without pauses, by the seconds that they last. */
function toLines(...seconds: number[]) {
  let time = 0;
  return seconds.map((length) => {
    const cueStart = time;
    time += length * 1000;
    return { cueStart, cueEnd: time };
  });
}

test("a clip begins with half a minute, and two lines at least", () => {
  // Seven lines of 4 seconds make 28; an eighth would make 32.
  expect(prepareSub(toLines(...Array(10).fill(4)))).toEqual({ start: 0, end: 6 });
  expect(prepareSub(toLines(20, 20, 20))).toEqual({ start: 0, end: 1 });
  expect(prepareSub(toLines(20))).toEqual({ start: 0, end: 0 });
  expect(prepareSub([])).toEqual({ start: 0, end: 0 });
});

test("one end of a clip moves within it, the whole clip elsewhere", () => {
  const lines = toLines(3, 3, 3, 3, 3, 3, 3, 3, 5, 5, 5, 5, 100, 100);
  expect(setStart(lines, { start: 2, end: 5 }, 8)).toEqual({ start: 8, end: 9 });
  expect(setStart(lines, { start: 2, end: 5 }, 4)).toEqual({ start: 4, end: 5 });
  // Only two lines fit before the new end, so the clip gets shorter.
  expect(setEnd(lines, { start: 4, end: 6 }, 1)).toEqual({ start: 0, end: 1 });
  expect(setEnd(lines, { start: 4, end: 6 }, 7)).toEqual({ start: 5, end: 7 });
  expect(setEnd(lines, { start: 4, end: 6 }, 5)).toEqual({ start: 4, end: 5 });
});

test.each([
  ["end", 6, { start: 3, end: 6 }],
  ["start", 0, { start: 0, end: 4 }],
  ["start", 7, { start: 7, end: 8 }],
  ["end", 1, { start: 0, end: 1 }],
  // Three minutes are the most.
  ["end", 9, { start: 4, end: 9 }],
] as const)("the %s is dragged to line %i", (bound, index, range) => {
  expect(dragBound(toLines(...Array(10).fill(30)), { start: 3, end: 4 }, bound, index)).toEqual(range);
});

test("the minute around a moment stays a minute at either end of the video", () => {
  const lines = toLines(...Array(20).fill(10));
  expect([0, 200_000].map((time) => getRangeAround(lines, time, 60_000))).toEqual([
    { start: 0, end: 5 },
    { start: 14, end: 19 },
  ]);
});

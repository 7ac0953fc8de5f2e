import type { DialogLine } from "@/state/video/VideoRecord";
import { getDataForRolePlay } from "./getDataForRolePlay";
import { getDataForWriteGame } from "./getDataForWriteGame";
import { partitionStrQuiz } from "./partitionStrQuiz";
import { pickQuestionWords } from "./pickQuestionWords";

/** Lines of one second each; a number is a pause in seconds. */
function toLines(...script: (string | number)[]): DialogLine[] {
  let time = 0;
  const lines: DialogLine[] = [];
  for (const part of script) {
    const cueStart = time;
    time += typeof part === "number" ? part * 1000 : 1000;
    if (typeof part === "string")
      lines.push({ seq: 10 + lines.length, transcript: part, cueStart, cueEnd: time });
  }
  return lines;
}

test.each([
  ["the tree", 4, "", "under the tree now", ""],
  [
    "Tree",
    2,
    "we sat and talked all day long under the big",
    "old tree beside",
    "the small river near the house",
  ],
])("the window around %s with %d neighbours", (term, limit, firstExam, word, lastExam) => {
  const long = "we sat and talked all day long under the big old tree beside the small river near the house";
  const context = limit === 4 ? "under the tree now" : long;
  const window = partitionStrQuiz(term, ["no such word", context], "", limit);
  expect(window).toMatchObject({ isVideo: false, context, firstExam, word, lastExam });
  expect(window.data?.map(({ text }) => text).join(" ")).toBe(word);
});

test("a term that no sentence holds is looked for in the subtitles, or nowhere", () => {
  expect(partitionStrQuiz("tree", ["a house"], "♪ a tall tree ♪")).toMatchObject({
    isVideo: true,
    word: "a tall tree",
  });
  expect(partitionStrQuiz("tree", ["a house"])).toEqual({});
});

test("every question of the writing game can be put back into its line", () => {
  const lines = toLines(
    "Well, that's what I thought yesterday.",
    "Oh no!",
    "So we went home again",
    "♪♪",
    "Là où il est né",
  );
  const items = getDataForWriteGame([], lines, "0", lines.length);
  expect(items.map(({ index }) => index)).toEqual([10, 12, 14]);
  for (const { partitionContext, transcript, word, seq } of items) {
    const { firstExam = "", lastExam = "" } = partitionContext;
    expect([firstExam, word, lastExam].filter((part) => part).join(" ")).toBe(transcript);
    expect(seq).toBe(firstExam.length);
  }
  expect(getDataForWriteGame([], toLines("Oh no", "Yes"), "0")).toEqual([]);
});

test("the learner's own words come first, each in the line where it was met", () => {
  const lines = toLines("So we went home again", "It was very late then", "Nobody was there at all");
  const definition = (context = "") => [{ content: "clip:7", context }];
  const items = getDataForWriteGame(
    [
      { word: "late", definitions: definition("It was very late then") },
      { word: "home", subtitle: "So we went home again", definitions: definition(), isNotAdd: true },
      { word: "lost", subtitle: "A line of another clip", definitions: definition() },
    ],
    lines,
    "7",
    2,
  );
  expect(items).toMatchObject([
    { index: 10, subtitle: "So we went home again", word: expect.stringContaining("home") },
    { index: 11, subtitle: "It was very late then", word: expect.stringContaining("late") },
  ]);
});

test("words of the word book and others share the questions", () => {
  const make = (...words: string[]) =>
    words.map((word) => ({ word, definitions: [{ content: "", context: "" }] }));
  const pick = (...choice: Parameters<typeof pickQuestionWords>) =>
    pickQuestionWords(...choice)
      .map(({ word }) => word)
      .join("");
  expect(pick(make("a", "b", "c", "d"), make("x", "y", "z"))).toBe("xya");
  expect(pick(make("a", "b", "c", "d"), make("x", "y", "z"), true)).toBe("abc");
  expect(pick(make("a"), make("x", "y", "z"))).toBe("axy");
  expect(pick(make("a", "b", "c"), make("x"))).toBe("xab");
  expect(pick(make("a"), [{ word: "x", definitions: [] }])).toBe("ax");
});

test("a role play changes turns at long pauses, and between lines when a turn is too long", () => {
  const turns = (...script: (string | number)[]) =>
    getDataForRolePlay(toLines(...script)).map(({ seq, cueStart, cueEnd, transcriptArr }) => [
      seq,
      cueStart,
      cueEnd,
      transcriptArr.length,
    ]);
  expect(turns("a", "b", "c")).toEqual([[0, 0, 3000, 3]]);
  expect(turns("a", "b", "c", 2, "d", "e", "f")).toEqual([
    [0, 0, 3000, 3],
    [1, 5000, 8000, 3],
  ]);
  const long = "word ".repeat(40);
  expect(turns(long, "a", long, "b")).toEqual([
    [0, 0, 2000, 2],
    [1, 2000, 4000, 2],
  ]);
  expect(turns()).toEqual([]);
});

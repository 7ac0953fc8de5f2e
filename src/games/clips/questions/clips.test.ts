/*
 * Checks how clip lines become questions: the window of words around a drawn word, the hidden
 * words of the writing game and the turns of a role play. The last two take their lines from
 * toLines, which lays a script out on a timeline.
 */
import type { DialogLine } from "@/state/video/VideoRecord";
import { getDataForWriteGame, partitionStrQuiz } from "../writing/WritingVideoGameScreenDelegate";
import { getDataForRolePlay } from "./getDataForRolePlay";

/** Lines of one second each; a number is a pause in seconds. */
function toLines(...script: (string | number)[]): DialogLine[] {
  let time = 0;
  const lines: DialogLine[] = [];
  for (const part of script) {
    const cueStart = time;
    // A number only moves the clock, so the next line starts later and no seq is used up: "c", 2,
    // "d" puts 2000 ms between the two lines.
    time += typeof part === "number" ? part * 1000 : 1000;
    if (typeof part === "string")
      lines.push({ seq: 10 + lines.length, transcript: part, cueStart, cueEnd: time });
  }
  return lines;
}

// At either end of the sentence all four neighbours come from the one side that has words.
test.each([
  [0, 4, "", "we sat under the big", "old tree beside the river"],
  [9, 4, "we sat under the big", "old tree beside the river", ""],
])("the window around word %i with %i neighbours", (index, limit, firstExam, word, lastExam) => {
  const words = "we sat under the big old tree beside the river".split(" ");
  expect(partitionStrQuiz(words, index, limit)).toEqual({ firstExam, word, lastExam });
});

test("a line of the writing game keeps a word, and can be put together again", () => {
  const lines = toLines("Well, that's what I thought yesterday.", "So we went home again", "Là où il");
  const items = getDataForWriteGame(lines);
  // Lines of six, five and three words hide five, four and two. Only the counts are fixed, as the
  // drawn word is random.
  expect(items.map(({ index, word }) => [index, word.split(" ").length])).toEqual([
    [10, 5],
    [11, 4],
    [12, 2],
  ]);
  for (const { partitionContext, transcript } of items) {
    const { firstExam, word, lastExam } = partitionContext;
    expect([firstExam, word, lastExam].filter(Boolean).join(" ")).toBe(transcript);
  }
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
  const words = (count: number) => "word ".repeat(count).trim();
  // 15 + 10 just reaches the limit of 25 and stays together; 15 + 15 exceeds it. The line of 40
  // stays whole, and "a" starts anew after it.
  expect(turns(words(15), words(10), words(15), words(15), words(40), "a")).toEqual([
    [0, 0, 2000, 2],
    [1, 2000, 3000, 1],
    [2, 3000, 4000, 1],
    [3, 4000, 5000, 1],
    [4, 5000, 6000, 1],
  ]);
  expect(turns()).toEqual([]);
});

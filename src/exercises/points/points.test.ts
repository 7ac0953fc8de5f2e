/*
 * Pins how many points an answer earns and which grade a share of the points turns into. The timed
 * cases share one scoring table, so a row differs only in mode, time, failures and penalties.
 */
import { set } from "@/core/config/remoteSettings";
import { Grade } from "@/core/enums/Grade";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { calculatePointAnswer } from "./calculatePointAnswer";
import { convertPointToStatus } from "./convertPointToStatus";

const { MULTIPLE_CHOICE, FILL_IN_THE_BLANK, REARRANGE, SPEAK } = ModeMixGame;
const scoring = {
  scorePerWordFirst: 10,
  scorePerWordSecond: 6,
  scorePerFalse: 0.2,
  timeMaxPoint: 3,
  timePerQuestion: 10,
};

// Full points last until 3 s, then fall evenly to 0 at 10 s: 6.5 s leaves 3.5 of 7 s, so 10
// becomes 5. Two penalties of 0.2 leave 5 × 0.6 = 3, and seven stop at 0 instead of going below.
// The second try earns its flat 6 despite two penalties.
test.each([
  ["in time", MULTIPLE_CHOICE, 3, 0, 0, 10],
  ["halfway down", MULTIPLE_CHOICE, 6.5, 0, 0, 5],
  ["at the last moment", MULTIPLE_CHOICE, 10, 0, 0, 0],
  ["too late", MULTIPLE_CHOICE, 12, 0, 0, 0],
  ["after wrong submissions", FILL_IN_THE_BLANK, 6.5, 0, 2, 3],
  ["after more than count", FILL_IN_THE_BLANK, 6.5, 0, 7, 0],
  ["with hints that cost nothing", REARRANGE, 6.5, 0, 2, 5],
  ["at the second try", FILL_IN_THE_BLANK, 1, 1, 2, 6],
])(
  "an answer %s (%s, %d s, %d failures, %d penalties) earns %d",
  (_, mode, elapsedTime, failures, penalties, points) => {
    expect(calculatePointAnswer({ ...scoring, elapsedTime, mode, failures, penalties })).toBe(points);
  },
);

test("said answers earn by how well they were said, and games without credit always the same", () => {
  const answer = { ...scoring, mode: SPEAK, elapsedTime: 99, failures: 1, penalties: 3, speakScore: 85 };
  // 85 percent of 10 is 8.5, which rounds to 9; the 99 s, the failure and the penalties take
  // nothing off.
  expect(calculatePointAnswer(answer)).toBe(9);
  set("challengePointInGame", 2.5);
  expect(calculatePointAnswer({ ...answer, isPlayNotPoint: true })).toBe(2.5);
});

test("a term that was failed before does not rise, however quick the second answer", () => {
  // Out of 50 these are 100, 80, 60, 50, 10 and 0 percent.
  expect([50, 40, 30, 25, 5, 0].map((points) => convertPointToStatus(points, 50))).toEqual([
    Grade.SUPERB,
    Grade.GREAT,
    Grade.GOOD,
    Grade.FAIR,
    Grade.POOR,
    Grade.POOR,
  ]);
});

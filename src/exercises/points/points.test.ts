import { set } from "@/core/config/remoteSettings";
import { Grade } from "@/core/enums/Grade";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { calculatePointAnswer } from "./calculatePointAnswer";
import { convertPointToStatus } from "./convertPointToStatus";

const { MULTIPLE_CHOICE, FILL_IN_THE_BLANK, REARRANGE, SPEAK } = ModeMixGame;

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
  (_, mode, elapsed, failures, penalties, points) => {
    expect(calculatePointAnswer(elapsed, 10, 6, 0.2, 3, 10, mode, failures, penalties)).toBe(points);
  },
);

test("said answers earn by how well they were said, and games without credit always the same", () => {
  expect(calculatePointAnswer(99, 10, 6, 0.2, 3, 10, SPEAK, 1, 3, false, 85)).toBe(9);
  set("challengePointInGame", 2.5);
  expect(calculatePointAnswer(99, 10, 6, 0.2, 3, 10, SPEAK, 1, 3, true, 85)).toBe(2.5);
});

test("a term that was failed before does not rise, however quick the second answer", () => {
  expect([50, 40, 30, 25, 5, 0].map((points) => convertPointToStatus(points, 50))).toEqual([
    Grade.SUPERB,
    Grade.GREAT,
    Grade.GOOD,
    Grade.FAIR,
    Grade.POOR,
    Grade.POOR,
  ]);
});

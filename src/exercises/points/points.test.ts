import { set } from "@/core/config/remoteSettings";
import { Feedback } from "@/core/enums/Feedback";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { calculatePointAnswer } from "./calculatePointAnswer";
import { convertPointToStatus } from "./convertPointToStatus";

const { MULTIABLE_CHOICE, FILL_IN_THE_BLANK, REARRANGE, SPEAK } = ModeMixGame;

test.each([
  ["in time", MULTIABLE_CHOICE, 3, 0, 0, 10],
  ["halfway down", MULTIABLE_CHOICE, 6.5, 0, 0, 5],
  ["at the last moment", MULTIABLE_CHOICE, 10, 0, 0, 0],
  ["too late", MULTIABLE_CHOICE, 12, 0, 0, 0],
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
    Feedback.SUPERB,
    Feedback.GREAT,
    Feedback.GOOD,
    Feedback.FAIR,
    Feedback.POOR,
    Feedback.POOR,
  ]);
});

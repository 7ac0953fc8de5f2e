/*
 * Sets up a day in the learning store and checks which points and which bonus getOpenGoal still
 * finds.
 */
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { createTestCore } from "@/core/testing/createTestCore";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { stateStores } from "@/state/stateStores";
import { getOpenGoal } from "./getOpenGoal";

const lesson = { isBonusLession: true };
/**
 * With these flags set no unpaid bonus is found, and the result falls back to lessons.
 */
const all = { ...lesson, isBonusWord: true, isBonusVideo: true, isBonusGame: true };

// Points are the goal less those of the day, 1500 - 900 = 600; at 1500 nothing is left and the
// result is undefined.
test.each<[string, Partial<DailyInfo>, ReturnType<typeof getOpenGoal>]>([
  ["an empty day begins with a lesson", {}, { points: 1500, next: KeyLearningType.numLessions }],
  ["then come new words", { point: 900, ...lesson }, { points: 600, next: KeyLearningType.numWords }],
  [
    "lessons go on where every bonus is paid",
    { point: 1400, ...all },
    { points: 100, next: KeyLearningType.numLessions },
  ],
  ["a reached goal takes nothing more", { point: 1500 }, undefined],
])("%s", (_, day, expected) => {
  const { rootStore } = createTestCore({ stores: stateStores });
  const { learningState } = rootStore.learningInfoStore;
  // The same date as dayNum below, so that the entry counts as today's.
  learningState.setTimeServer("2025-06-02 10:00:00");
  learningState.dailyInfos = [{ dayNum: "2025-06-02", goalPoint: 1500, ...day }];
  expect(getOpenGoal(rootStore)).toEqual(expected);
});

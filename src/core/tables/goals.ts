import { KeyLearningType } from "../enums/KeyLearningType";

/** What completes each daily goal: minutes of learning and points. */
const GOALS = [
  { time: 10, point: 1500 },
  { time: 20, point: 3000 },
  { time: 30, point: 4500 },
] as const;

export const GOAL_SETTING = [
  {
    _id: 0,
    title: "riceBowl",
    description: "goalStreakFirst",
    bigTitle: "titleGoalStreakFirst",
    time: GOALS[0].time,
    limit: "dayLimit",
    mins: 10,
    colorFinish: "#FFA24A",
    icon: "STREAK_BADGE_LV1",
    image: "STREAK_LV1",
    target: { energy: GOALS[0].point, addWord: 3, watch: 1, play: 3 },
    reward: {},
  },
  {
    _id: 1,
    title: "riceCake",
    description: "goalStreakSecond",
    bigTitle: "titleGoalStreakSecond",
    time: GOALS[1].time,
    limit: "dayLimit",
    mins: 20,
    colorFinish: "#EA5D5E",
    icon: "STREAK_BADGE_LV2",
    image: "STREAK_LV2",
    target: { energy: GOALS[1].point, addWord: 3, watch: 2, play: 5 },
    reward: {},
  },
  {
    _id: 2,
    title: "sashimi",
    description: "goalStreakThird",
    bigTitle: "titleGoalStreakThird",
    time: GOALS[2].time,
    limit: "dayLimit",
    mins: 30,
    colorFinish: "#9165EB",
    icon: "STREAK_BADGE_LV3",
    image: "STREAK_LV3",
    target: { energy: GOALS[2].point, addWord: 3, watch: 3, play: 6 },
    reward: {},
  },
] as const;

export type DailyGoal = (typeof GOAL_SETTING)[number];

export const DEFAULT_GOAL_POINT = GOAL_SETTING[0].target.energy;

export const goalAt = (index: number): DailyGoal => GOAL_SETTING[index] ?? GOAL_SETTING[0];

const getGoalConfig = (index: number): DailyGoal["target"] => goalAt(index).target;

export interface GoalBonus {
  /** The daily counter that earns the bonus. */
  key: KeyLearningType;
  quantity: number;
  pointBonus: number;
  /** The flag of the day's record that is set once the bonus was paid. */
  keyCheckIsBonus: KeyLearningType;
}

/** Together they are the smallest goal, so that one round of everything reaches it on any day. */
export function getGoalBonus(index: number): GoalBonus[] {
  const { addWord, watch, play } = getGoalConfig(index);
  const bonus = (
    key: KeyLearningType,
    quantity: number,
    pointBonus: number,
    keyCheckIsBonus: KeyLearningType,
  ): GoalBonus => ({ key, quantity, pointBonus, keyCheckIsBonus });
  return [
    bonus(KeyLearningType.numLessions, 1, 500, KeyLearningType.isBonusLession),
    bonus(KeyLearningType.numWords, addWord, 300, KeyLearningType.isBonusWord),
    bonus(KeyLearningType.numVideos, watch, 200, KeyLearningType.isBonusVideo),
    bonus(KeyLearningType.numGames, play, 500, KeyLearningType.isBonusGame),
  ];
}

/** The highest goal that the day's points have reached, if any. */
export const getGoalByPoint = (point: number): DailyGoal | undefined =>
  GOAL_SETTING.findLast((goal) => point >= goal.target.energy);

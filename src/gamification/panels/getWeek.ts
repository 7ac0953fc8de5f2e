import dayjs from "dayjs";
import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { isDayReached } from "@/state/learning-info/isDayKept";
import type { LearningInfo } from "@/state/learning-info/LearningInfo";
import { gamificationStrings } from "../gamificationStrings";

export interface WeekDay {
  dayNum: string;
  /** "Mon", in the learner's language. */
  label: string;
  isToday: boolean;
  isFrozen: boolean;
  point: number;
  /** The share of the day's goal, in percent. */
  value: number;
  words: number;
  /** In seconds. */
  input: number;
  speak: number;
  writing: number;
}

const DAYS = 7;

/** The last seven days, today's last. Days without a record are there as empty ones. */
export function getWeek({
  dailyInfos,
  timeServer,
}: Pick<LearningInfo, "dailyInfos" | "timeServer">): WeekDay[] {
  const today = convertTimeToDate(timeServer) || dayjs().format("YYYY-MM-DD");
  const weekdays = gamificationStrings.weekdays.split(" ");
  return Array.from({ length: DAYS }, (_, index) => {
    const dayNum = getIdByLeftDay(today, index - DAYS + 1);
    const day = dailyInfos.find((info) => info.dayNum === dayNum);
    const { point = 0, goalPoint } = day ?? {};
    return {
      dayNum,
      label: weekdays[new Date(dayNum).getUTCDay()] ?? "",
      isToday: dayNum === today,
      // A day that was learned offline got its freeze back.
      isFrozen: day?.isFrozen === true && !isDayReached(day),
      point,
      value: (point / (goalPoint || DEFAULT_GOAL_POINT)) * 100,
      words: Math.max(day?.numWords ?? 0, day?.dWords ?? 0),
      input: day?.inputLearningTime ?? 0,
      speak: day?.speakLearningTime ?? 0,
      writing: day?.writingLearningTime ?? 0,
    };
  });
}

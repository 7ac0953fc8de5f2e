import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";

/** The first day of the streak that goes on today, or nothing when there is none or its days are not known. */
export function getStreakStart(kept: ReadonlySet<string>, today: string): string | undefined {
  let start: string | undefined;
  let day = kept.has(today) ? today : getIdByLeftDay(today, -1);
  for (; kept.has(day); day = getIdByLeftDay(day, -1)) start = day;
  return start;
}

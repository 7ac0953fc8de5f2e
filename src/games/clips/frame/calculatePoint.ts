import { ProgressGameType } from "@/core/enums/ProgressGameType";

export interface ClipAnswer {
  /** Whether it is right. */
  result?: boolean;
  /** The wrong tries before it. */
  retry?: number;
}

const JUDGED: readonly ProgressGameType[] = [ProgressGameType.QUIZ, ProgressGameType.WRITE];

/** The points of an answer: all of them at the first try, half at the second. Listening and speaking always count. */
export function calculatePoint(
  { result, retry = 0 }: ClipAnswer,
  point: number,
  type: ProgressGameType,
): number {
  if (!JUDGED.includes(type)) return point;
  if (result !== true || retry > 1) return 0;
  return retry === 1 ? point / 2 : point;
}

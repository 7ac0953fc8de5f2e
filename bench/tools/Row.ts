/** A line of the bench's report. */
export interface Row {
  name: string;
  ms: number;
  /** Against what the bench's name says, measured in the same run: it holds on any machine. */
  ratio?: number;
  /** The most that each figure may be. */
  goal?: { ms?: number; ratio?: number };
  /** What was counted beside the time, such as the queries. */
  note?: string;
  /** A goal that is no time, such as "nothing is written", has been missed. */
  isMissed?: boolean;
}

export const FRAME = 16;

export const isMiss = ({ ms, ratio = 0, goal = {}, isMissed = false }: Row): boolean =>
  isMissed || ms > (goal.ms ?? Infinity) || ratio > (goal.ratio ?? Infinity);

export function formatRow(row: Row): string {
  const { name, ms, ratio, goal = {}, note = "" } = row;
  const limits = [goal.ms && `${goal.ms} ms`, goal.ratio && `${goal.ratio} x`].filter(Boolean).join(", ");
  return [
    isMiss(row) ? "MISS" : "    ",
    name.padEnd(62),
    `${ms.toFixed(2)} ms`.padStart(11),
    (ratio === undefined ? "" : `${ratio.toFixed(2)} x`).padStart(8),
    (limits && `goal ${limits}`).padEnd(18),
    note,
  ]
    .join(" ")
    .trimEnd();
}

import { diffChars } from "diff";

/** Whether all that was typed belongs there: then nothing can be marked in it. */
export const lacksOnly = (text: string, textCorrect: string): boolean =>
  diffChars(text.trim(), textCorrect, { ignoreCase: true }).every(({ removed }) => !removed);

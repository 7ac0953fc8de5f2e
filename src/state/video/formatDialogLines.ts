import type { DialogLine } from "./VideoRecord";

/** Subtitles as the player and the clip games count on them: in the order of time, without empty lines. */
export const formatDialogLines = (lines: readonly DialogLine[] | null | undefined): DialogLine[] =>
  (lines ?? [])
    .filter(({ transcript }) => transcript.trim())
    .sort((first, second) => first.cueStart - second.cueStart);

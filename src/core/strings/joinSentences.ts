import { getSigns } from "./getSigns";

/** Sentences one after the other. Those that are missing are left out. */
export const joinSentences = (...sentences: readonly (string | undefined)[]): string =>
  sentences.filter(Boolean).join(getSigns().space);

import type { SavedTerm } from "./SavedTerm";

const TOP_LEVEL = 10;

/** How well a term is known, for the bars of its row: percentages of the top level. */
export const getFluency = ({
  level,
  speaking,
  writing,
}: Pick<SavedTerm, "level" | "speaking" | "writing">) => ({
  listening: (level / TOP_LEVEL) * 100,
  reading: ((speaking?.level ?? 0) / TOP_LEVEL) * 100,
  writing: ((writing?.level ?? 0) / TOP_LEVEL) * 100,
});

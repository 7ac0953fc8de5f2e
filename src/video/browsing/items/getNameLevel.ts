import { levels } from "@/core/tables/levels";

/** In the language of the app; empty for what has no level. */
export const getNameLevel = (level: number | null = 1): string =>
  levels.find(({ id }) => id === level)?.displayName ?? "";

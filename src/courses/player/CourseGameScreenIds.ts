import { gameIds } from "@/exercises/stage/gameIds";

/** The lesson player is driven like the games. */
export const CourseGameScreenIds = {
  ...gameIds,
  SCREEN: "MIX_GAME_SCREEN",
} as const;

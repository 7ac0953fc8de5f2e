import { gameIds } from "@/games/framework/views/gameIds";

/** The lesson player is driven like the games. */
export const CourseGameScreenIds = {
  ...gameIds,
  SCREEN: "MIX_GAME_SCREEN",
  TOP_BAR: "MIX_GAME_TOP_BAR",
} as const;

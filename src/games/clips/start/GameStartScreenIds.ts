/**
 * Fixes two identifiers as literal types, so a misspelt key fails to compile.
 */
export const GameStartScreenIds = {
  SCREEN: "GAME_START_SCREEN",
  STAT_PLAYING_GAME: "STAT_PLAYING_GAME",
} as const;

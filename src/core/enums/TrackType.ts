/**
 * Kinds of track; GAME_VIDEO is one of its own beside GAME.
 */
export enum TrackType {
  LESSON = "LESSON",
  GAME = "GAME",
  GAME_VIDEO = "GAME_VIDEO",
}

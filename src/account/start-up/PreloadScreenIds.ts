/**
 * Fixed string ids for a preload screen, a retry and a bug report.
 */
export enum PreloadScreenIds {
  SCREEN = "PRELOAD_SCREEN",
  RETRY = "RETRY",
  FEEDBACK_BUG = "FEEDBACK_BUG",
}

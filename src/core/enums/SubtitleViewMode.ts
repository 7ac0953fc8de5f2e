/**
 * Subtitles are shown either the normal way or scrolling.
 */
export enum SubtitleViewMode {
  normal = "normal",
  scroll = "scroll",
}

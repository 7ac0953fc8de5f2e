/**
 * Positions for subtitles, each with its member name as value.
 */
export enum SubtitlePos {
  topBottom = "topBottom",
  bothBottom = "bothBottom",
  bothTop = "bothTop",
  bothCenter = "bothCenter",
  bothAround = "bothAround",
}

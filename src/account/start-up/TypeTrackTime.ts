/**
 * Tells the measured load times apart by string values, which stay readable in a log.
 */
export enum TypeTrackTime {
  timeLoadOpenApp = "timeLoadOpenApp",
  timeLoadMaterial = "timeLoadMaterial",
  timeLoadCourse = "timeLoadCourse",
  timeLoadPractice = "timeLoadPratice",
  timeLoadRecentWatch = "timeLoadRecentWatch",
  timeLoadVideo = "timeLoadVideo",
  timeLoadArticle = "timeLoadArticle",
}

/**
 * Names of the loading times that are tracked, each value equal to its member.
 */
export enum TypeTrackTime {
  timeLoadOpenApp = "timeLoadOpenApp",
  timeLoadMaterial = "timeLoadMaterial",
  timeLoadCourse = "timeLoadCourse",
  timeLoadPratice = "timeLoadPratice",
  timeLoadRecentWatch = "timeLoadRecentWatch",
  timeLoadVideo = "timeLoadVideo",
  timeLoadArticle = "timeLoadArticle",
}

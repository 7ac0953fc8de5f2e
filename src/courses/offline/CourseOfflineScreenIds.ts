export enum CourseOfflineScreenIds {
  SCREEN = "COURSE_OFFLINE_SCREEN",
  TOP_BAR = "COURSE_OFFLINE_TOP_BAR",
}

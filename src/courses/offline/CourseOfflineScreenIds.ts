/**
 * Holds the id that the list of downloaded courses carries as its `testID`.
 */
export enum CourseOfflineScreenIds {
  SCREEN = "COURSE_OFFLINE_SCREEN",
}

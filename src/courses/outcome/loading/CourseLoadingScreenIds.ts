/**
 * Holds the test ID that the loading screen's root carries.
 */
export enum CourseLoadingScreenIds {
  SCREEN = "COURSE_LOADING_SCREEN",
}

/**
 * Kinds of course list; the values differ from the member names.
 */
export enum GoCourseListType {
  FEATURE = "feature",
  COURSES = "courses",
  COURSE_DETAIL = "coursesDetail",
  COURSE_DETAIL_BY_IDS = "coursesDetailByIds",
}

/**
 * A single course review value, which says more than its member name.
 */
export enum CourseReview {
  SET = "course_review_set",
}

/** The id, and the name, of the set in which a learner reviews the lessons of courses. */
export const makeSetCourseReview = (userId: string): string => `${userId}_course_review`;

/** The name of the word book that holds the review terms of a course. */
export const makeCourseReviewId = (courseId: string): string => `course_review_${courseId}`;

export const makeCourseLessonReviewId = (courseId: string, unitId: string, lessonId: string): string =>
  `course_review_${courseId}_${unitId}_${lessonId}`;

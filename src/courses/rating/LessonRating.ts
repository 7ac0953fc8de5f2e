/** What a learner thinks of a lesson, as the course's authors read it. */
export interface LessonRating {
  /** The number of stars. */
  numberRate: number;
  courseId: string | number;
  /** Empty for a lesson without a unit, as is its name. */
  unitId: string | number;
  lessonId: string | number;
  userId: string;
  email: string;
  courseName: string;
  unitName: string;
  lessonName: string;
}

/** The share of a course's lessons, in percent, that the learner has finished. */
export const getCoursePercent = (lessons = 0, total = 0): number =>
  total ? Math.min(Math.round((lessons / total) * 100), 100) : 0;

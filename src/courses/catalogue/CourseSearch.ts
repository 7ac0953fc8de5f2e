/** What the catalogue is narrowed by. */
export interface CourseSearch {
  tags: readonly string[];
  /** Part of a course's title or description. */
  text: string;
}

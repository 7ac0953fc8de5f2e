/** A question as the service gives it. What else it holds depends on `game`. */
export interface CourseQuestion {
  id: number | string;
  /** The kind, by its name on the service. */
  game: string;
  /** The variant within the kind. */
  questionType?: string;
  name?: string;
  audio?: string;
  /** The word or phrase that is asked for. */
  wordP?: string;
  /** The sentence around it. */
  context?: string;
  [field: string]: unknown;
}

/** A word that a course teaches. */
export interface CourseContext {
  id: number | string;
  wordP: string;
  def?: string;
  trans?: readonly { lang: { value: string }; def: string }[];
  /** Left out of the word list beside lesson videos. */
  hidden?: boolean;
  /** A sentence that shows the word. */
  context?: string;
  pronun?: string;
  image?: string;
  /** A recording of the word. */
  audio?: string;
}

export interface CourseGroup {
  title: string;
  image?: string | null;
  /** The ids of the units in order; absent while the course's content is not loaded. */
  unitsOrder?: number[] | null;
  /** The group offers a test that lets the learner skip its units. */
  isShortcut?: boolean | null;
  /** The questions of that test. */
  shortcuts?: unknown[] | null;
}

/** What a course and its record on the server have alike. */
export interface CourseFields<Group = CourseGroup> {
  title: string;
  description?: string;
  image?: string;
  background?: string;
  groups: Group[];
  /** Shown as HTML. */
  outcome?: string;
  outcome_vi?: string;
  level?: string;
  englishLevel?: string;
  numLesson?: number;
  trans?: unknown;
  /** The course goes on to grow: its last unit says so. */
  isContinue?: boolean;
  version?: string | number;
  /** Where the units and lessons are; new content has a new address. */
  relation_url?: string;
  pathContext?: string;
  hasCerfiticate?: boolean;
  /** What the certificate asks for: every lesson finished, the final test passed ... */
  finishLesson?: boolean;
  passEx?: boolean;
  /** ... and `lessonPercent` of the lessons on review level `levelPass`. */
  isUseCriteria?: boolean;
  lessonPercent?: number;
  levelPass?: number;
}

/** A course as the service answers it. */
export interface CourseShowcase extends Omit<CourseFields, "groups"> {
  id: number;
  /** The id by which the course is asked for among others. */
  identify?: string | number;
  created_at?: string;
  updated_at?: string;
  groups?: CourseGroup[] | null;
}

export interface LessonProgress {
  isFinish: boolean;
  point: number;
  isStart: boolean;
  /** The questions of the lesson in the order in which they were played. */
  questionArray: { id: number | string }[];
  /** How many of them the learner has passed. */
  currentIndex: number;
  processIndex?: number;
  /** The best score with which the lesson was finished. */
  percent: number;
}

export interface UnitProgress {
  isFinish: boolean;
  point: number;
  isStart: boolean;
  /** By lesson id. */
  lessonProgress: Record<string, LessonProgress>;
  currentIndex?: number;
  processIndex?: number;
  percent?: number;
}

export interface FinishedShortCut {
  /** The position of the group whose test was passed. */
  indexGroup: number;
  isFinalExam: boolean;
}

interface CourseFacts {
  finishedShortCut?: FinishedShortCut[];
  /** When the learner last went on with the course, in ISO 8601. */
  lastestUpdate?: string;
  totalLesson?: number;
  /** Seconds. */
  courseTime?: number;
}

/** What a learner has done of a course: some facts of the whole, and beside them each unit under its id. */
export type CourseProgressRecord = CourseFacts & {
  [unitId: string]: UnitProgress | CourseFacts[keyof CourseFacts];
};

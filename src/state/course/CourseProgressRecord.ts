import type { Grade } from "@/core/enums/Grade";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";

/** How well a word of a lesson was known in one answer. */
export interface WordGrade {
  word: string;
  skill: TypeSkillGame;
  feedback: Grade;
  /** In ISO 8601. */
  gradedAt: string;
}

/** The question at which a learner has stopped, and what lowers its points already. */
export interface OpenQuestion {
  id: string;
  /** Wrong answers. */
  failures: number;
  /** Within an answer. */
  mistakes: number;
}

export interface LessonProgress {
  isFinish: boolean;
  point: number;
  isStart: boolean;
  /** The questions of the lesson in the order in which they were played. */
  questionArray: { id: number | string }[];
  /** How many of them the learner has passed. */
  currentIndex: number;
  /** The steps done, as the player counts them: each flash card is one. */
  processIndex?: number;
  /** How many steps the lesson has. */
  processTotal?: number;
  /** What of `point` was a bonus, which doesn't count for the score. */
  bonus?: number;
  /** Absent while it has no wrong answer. */
  openQuestion?: OpenQuestion;
  /** Of a lesson that was left: those of words that are not in the word book, and may still be saved. */
  grades?: readonly WordGrade[];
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

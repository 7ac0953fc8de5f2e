import type { CourseQuestion } from "../../records/CourseQuestion";
import type { ModeCourseGame } from "../ModeCourseGame";
import type { QuestionPrompt } from "./QuestionPrompt";

/** One question of the play, with what its kind made of it. */
export interface ObservableCourseGameQuestions {
  id: string;
  question: CourseQuestion;
  mode: ModeCourseGame;
  prompt: QuestionPrompt;
  model: unknown;
  /** How many steps of the lesson's progress it takes. */
  steps: number;
}

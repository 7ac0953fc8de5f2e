import type { CourseQuestion } from "../../records/CourseQuestion";
import type { ModeCourseGame } from "../ModeCourseGame";
import type { QuestionPrompt } from "./QuestionPrompt";

/** One question of the play, with what its kind made of it. */
export class ObservableCourseGameQuestions {
  constructor(
    readonly question: CourseQuestion,
    readonly mode: ModeCourseGame,
    readonly prompt: QuestionPrompt,
    readonly model: unknown,
    /** How many steps of the lesson's progress it takes. */
    readonly steps: number,
  ) {}

  get id(): string {
    return String(this.question.id);
  }
}

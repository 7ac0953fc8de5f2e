import type { ComponentType } from "react";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { CourseQuestion } from "../../records/CourseQuestion";
import type { LessonMaterial } from "../list/LessonMaterial";
import type { QuestionPrompt } from "../list/QuestionPrompt";
import type { QuestionPlayer } from "../QuestionPlayer";

/** As the build configuration has them for every kind. */
export interface CoursePoints {
  /** By the number of failures before the right answer. */
  scores: readonly number[];
  /** The share that a first try earns in addition. */
  bonus?: number;
  /** The share that each mistake within an answer costs. */
  scorePerFalse?: number;
}

export interface QuestionViewProps<Delegate> {
  prompt: QuestionPrompt;
  delegate: Delegate;
  player: QuestionPlayer;
  layout: Layout;
}

/** How the player asks one kind of question. `Model` is what a question says, `Delegate` one showing of it. */
export interface QuestionKind<Model, Delegate> {
  /** Absent where nothing is answered. */
  points?: CoursePoints;
  /** What its answer shows of the word that it asks for. */
  skill?: TypeSkillGame;
  /** Learners who can't speak now may leave it out. */
  isSpoken?: boolean;
  needsNetwork?: boolean;
  /** Nothing when the question lacks what the kind needs: it is then left out. */
  createModel(question: CourseQuestion, material: LessonMaterial): Model | undefined;
  /** How many steps of the lesson's progress it takes; 1 unless it says otherwise. */
  countSteps?(model: Model): number;
  /** What it says beside the prompt, for learners to have it translated. */
  getTexts?(model: Model): readonly string[];
  /** Called anew each time the question is shown, also after a wrong answer. */
  createDelegate(model: Model, player: QuestionPlayer): Delegate;
  /**
   * The time is up: a right answer that stands there, and was only not handed in, was there in time. Answers whether
   * there is one.
   */
  takeWaiting?(delegate: Delegate): boolean;
  view: ComponentType<QuestionViewProps<Delegate>>;
}

/** A row of the table: its types are checked where the kind is defined. */
export type AnyQuestionKind = QuestionKind<unknown, unknown>;

export const defineQuestionKind = <Model, Delegate>(kind: QuestionKind<Model, Delegate>): AnyQuestionKind =>
  kind as unknown as AnyQuestionKind;

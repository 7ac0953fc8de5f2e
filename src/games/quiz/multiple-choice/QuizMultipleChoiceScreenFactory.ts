import type { ScreenName } from "@/core/enums/ScreenName";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { QuizTerm } from "../formatQuizTerms";
import { MultipleChoiceFormDelegate } from "./MultipleChoiceFormDelegate";
import { MultipleChoiceQuestionIterator } from "./MultipleChoiceQuestionIterator";
import {
  type QuizMultipleChoiceModel,
  QuizMultipleChoiceScreenDelegate,
} from "./QuizMultipleChoiceScreenDelegate";

interface QuizMultipleChoiceParams {
  vocabularyList: readonly QuizTerm[];
  /** Are not asked for, but fill up wrong answers that are missing. */
  others: readonly QuizTerm[];
  /** Draws the terms of the next quiz, and opens it. */
  startMultipleChoiceQuiz(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN]: QuizMultipleChoiceParams;
  }
}

export class QuizMultipleChoiceScreenFactory extends ScreenFactory<QuizMultipleChoiceParams> {
  /** The model starts with the first of them, the delegate goes on. */
  readonly questions = new MultipleChoiceQuestionIterator(
    this.props.passedProps.vocabularyList,
    this.props.passedProps.others,
  );

  createScreenDelegate(screen: QuizMultipleChoiceModel): QuizMultipleChoiceScreenDelegate {
    const { observer, questions } = this;
    const { multipleChoiceFormState, multipleChoiceResult } = screen;
    return new QuizMultipleChoiceScreenDelegate(
      observer,
      questions,
      screen,
      new MultipleChoiceFormDelegate(observer, multipleChoiceFormState, multipleChoiceResult),
      this.createNavigatorDelegate(),
      this.props.passedProps.startMultipleChoiceQuiz,
    );
  }
}

import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import { startOver } from "../../framework/play/startOver";
import type { ObservableQuizMultipleChoiceScreen } from "../models/ObservableQuizMultipleChoiceScreen";
import type { MultipleChoiceFormDelegate } from "./MultipleChoiceFormDelegate";
import type { MultipleChoiceQuestionIterator } from "./MultipleChoiceQuestionIterator";
import type { ObservableMultipleChoiceFormState } from "./ObservableMultipleChoiceFormState";

export type QuizMultipleChoiceModel = ObservableQuizMultipleChoiceScreen<
  ObservableMultipleChoiceFormState,
  ObservableGradedResult
>;

/** Nothing of the quiz is stored: its result goes with the screen. */
export class QuizMultipleChoiceScreenDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly questions: MultipleChoiceQuestionIterator,
    private readonly screen: QuizMultipleChoiceModel,
    private readonly formDelegate: MultipleChoiceFormDelegate,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly startMultipleChoiceQuiz: () => void,
  ) {}

  readonly handleSelectAnswer = (answer: string): void =>
    this.formDelegate.checkAnswer(answer, {
      onAnswerCorrect: this.nextQuestion,
      onAnswerIncorrect: () => {},
    });

  readonly nextQuestion = (): void => {
    const { questions, screen } = this;
    if (questions.isDone()) runInAction(() => screen.shouldShowResult.set(true));
    else screen.multipleChoiceFormState.setUpNextQuestion(questions.next());
  };

  readonly takeAnotherQuiz = (): void =>
    startOver(this.screen, this.observer, this.navigatorDelegate, this.startMultipleChoiceQuiz);

  readonly quit = (): void => this.navigatorDelegate.dismissScreen();
}

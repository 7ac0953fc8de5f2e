import type { ScreenName } from "@/core/enums/ScreenName";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { GameSpeaker } from "../../framework/play/GameSpeaker";
import { TimerDelegate } from "../../framework/skills/TimerDelegate";
import type { QuizTerm } from "../formatQuizTerms";
import { QuizSettingsDelegate } from "../settings/QuizSettingsDelegate";
import { type QuizWritingModel, QuizWritingScreenDelegate } from "./QuizWritingScreenDelegate";
import { WritingFormDelegate } from "./WritingFormDelegate";
import { WritingQuestionIterator } from "./WritingQuestionIterator";

interface QuizWritingParams {
  vocabularyList: readonly QuizTerm[];
  /** Draws the terms of the next quiz, and opens it. */
  startWritingQuiz(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.QUIZ_WRITING_SCREEN]: QuizWritingParams;
  }
}

export class QuizWritingScreenFactory extends ScreenFactory<QuizWritingParams> {
  /** The model starts with the first of them, the delegate goes on. */
  readonly questions = new WritingQuestionIterator(this.props.passedProps.vocabularyList);

  createQuizSettingsDelegate(): QuizSettingsDelegate {
    return new QuizSettingsDelegate(this.eventBus, this.props.rootStore.setStore);
  }

  createScreenDelegate(screen: QuizWritingModel): QuizWritingScreenDelegate {
    const { observer, eventBus, props } = this;
    const { writingFormState: gameState, writingResult, speakState } = screen;
    const speakDelegate = props.createSpeakDelegate?.(eventBus);
    const formDelegate = new WritingFormDelegate(observer, gameState, writingResult);
    return new QuizWritingScreenDelegate(screen, this.questions, formDelegate, {
      observer,
      timerDelegate: new TimerDelegate(observer, { gameState }),
      speaker: new GameSpeaker(speakDelegate, props.rootStore.setStore, speakState),
      navigatorDelegate: this.createNavigatorDelegate(),
      startWritingQuiz: props.passedProps.startWritingQuiz,
    });
  }
}

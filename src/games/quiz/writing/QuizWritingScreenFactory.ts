/*
 * Builds the parts of a writing quiz around a single question iterator, made from the terms in the
 * passed props. The settings delegate is needed before the model exists, the screen delegate after
 * it, so the latter takes the finished model as its argument. It joins the form state, the results
 * and the speaking state of that model to the form delegate, the timer and the speaker.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import { GameFactory } from "@/exercises/play/GameFactory";
import { fetchSynonyms } from "../../framework/fetching/fetchSynonyms";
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

/**
 * One instance serves one quiz, as it owns the iterator. The field initializer can read this.props
 * because the base constructor has run before it.
 */
export class QuizWritingScreenFactory extends GameFactory<QuizWritingParams> {
  /** The model starts with the first of them, the delegate goes on. */
  readonly questions = new WritingQuestionIterator(this.props.passedProps.vocabularyList);

  createQuizSettingsDelegate(): QuizSettingsDelegate {
    return new QuizSettingsDelegate(this.eventBus, this.props.rootStore.setStore);
  }

  /**
   * The model has to be built from the questions of this same factory: the delegate gets form
   * state and iterator separately, and they must agree on the current question.
   */
  createScreenDelegate(screen: QuizWritingModel): QuizWritingScreenDelegate {
    const { observer, props, eventBus } = this;
    // Read once, so synonyms are looked up in the set that was current when the delegate was made.
    const { existingCurrentSetId } = props.rootStore.setStore;
    const { writingFormState: gameState, writingResult, speakState } = screen;

    const formDelegate = new WritingFormDelegate(observer, gameState, writingResult, (term, meanings) =>
      fetchSynonyms(eventBus, existingCurrentSetId, term, meanings),
    );
    return new QuizWritingScreenDelegate(screen, this.questions, formDelegate, {
      observer,
      timerDelegate: this.createTimerDelegate({ gameState }),
      speaker: this.createSpeaker(speakState),
      navigatorDelegate: this.createNavigatorDelegate(),
      startWritingQuiz: props.passedProps.startWritingQuiz,
    });
  }
}

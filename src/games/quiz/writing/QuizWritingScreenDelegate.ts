/*
 * Runs the writing quiz from question to question. A right answer or a skip sets the verdict, goes
 * to the form delegate, stops the timer and has the term spoken; then the form fades out and next
 * sets up another question or shows the result. The observable screen holds the state that these
 * steps share, and its isOver keeps a question from ending twice. The owner calls startTimer for
 * the first question and close when the screen is left.
 */
import { observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { createGameTimer, type TimerDelegate } from "@/exercises/play/TimerDelegate";
import { findNearestForm } from "@/exercises/writing/findNearestForm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { fetchSynonyms } from "../../framework/fetching/fetchSynonyms";
import { startOver } from "../../framework/play/startOver";
import type { QuizTerm } from "../formatQuizTerms";
import type { QuizSettings } from "../settings/QuizSettingsDelegate";
import { ObservableWritingFormState } from "./ObservableWritingFormState";
import { ObservableWritingResult } from "./ObservableWritingResult";
import { WritingFormDelegate } from "./WritingFormDelegate";
import { WritingQuestionIterator } from "./WritingQuestionIterator";

export interface QuizWritingParams {
  vocabularyList: readonly QuizTerm[];
  /** Draws the terms of the next quiz, and opens it. */
  startWritingQuiz(): void;
}

/**
 * Keeps one form state for the whole quiz, reset for a new question and not replaced, so the timer
 * and the form delegate can hold on to it.
 */
export class ObservableQuizWritingScreen extends ObservableScreen {
  readonly questions: WritingQuestionIterator;
  readonly writingFormState: ObservableWritingFormState;
  readonly writingResult = new ObservableWritingResult();
  readonly shouldHighlightOnError: boolean;
  /** In place of the questions. */
  readonly shouldShowResult = observable.box(false);
  readonly speakState = observable.box(ActivityState.INACTIVE);

  /**
   * Expects at least one term, since the current question is read at once. The start screen opens
   * no quiz for an empty list.
   */
  constructor(
    vocabularyList: readonly QuizTerm[],
    settings: Pick<QuizSettings, "writingAutoShowKeyboard" | "writingHighlightOnError">,
  ) {
    super();
    this.questions = new WritingQuestionIterator(vocabularyList);
    this.writingFormState = new ObservableWritingFormState(
      this.questions.current(),
      this.questions.getNumberOfQuestions(),
      settings.writingAutoShowKeyboard,
    );
    this.shouldHighlightOnError = settings.writingHighlightOnError;
  }
}

/** How long an answer stays in view at least. */
const ANSWER = { right: 600, shown: 1800 };

/** A wrong answer may be mended until the time is up. Nothing of the quiz is stored. */
export class QuizWritingScreenDelegate {
  readonly formDelegate: WritingFormDelegate;
  private readonly timerDelegate: TimerDelegate;
  /**
   * Looked at when the speaker reports back, which can be after the screen was left.
   */
  private isClosed = false;

  constructor(
    private readonly screen: OpenScreen<QuizWritingParams, ObservableQuizWritingScreen>,
    private readonly speaker: GameSpeaker,
  ) {
    const { eventBus, observableScreen, observer, rootStore } = screen;
    const { writingFormState: gameState, writingResult } = observableScreen;
    // The set id is read when synonyms are looked up, not when the delegate is built.
    this.formDelegate = new WritingFormDelegate(observer, gameState, writingResult, (term, meanings) =>
      fetchSynonyms(eventBus, rootStore.setStore.existingCurrentSetId, term, meanings),
    );
    this.timerDelegate = createGameTimer(screen, { gameState });
  }

  get hasCountdown(): boolean {
    return this.timerDelegate.hasCountdown();
  }

  readonly speak = (): void => this.speaker.speakTerm(this.term);

  /**
   * Resets before it starts, so a question gets the full time and inherits nothing from the one
   * before.
   */
  readonly startTimer = (): void => {
    const { timerDelegate } = this;
    timerDelegate.stopAndResetTimer(config.multi.timePerQuestion);
    timerDelegate.startTimer({ onTimeUp: this.handleTimeUp });
  };

  /**
   * Takes a judged answer. Once the question is over, further calls do nothing, so a term can't be
   * recorded twice. A wrong answer leaves the timer running and the question open, and gets the
   * sheet just where it runs over several lines.
   */
  readonly setAnswer = (isCorrect: boolean, text: string): void => {
    const { writingFormState: formState } = this.screen.observableScreen;
    if (formState.isOver) return;
    formState.judge(isCorrect, text);
    if (isCorrect) {
      this.formDelegate.recordWhetherHintUsed();
      this.endQuestion(ANSWER.right);
    } else if (formState.multiLine) this.openResultFalse(text);
  };

  /** Shows the answer before it goes on: the learner has not seen it yet. */
  readonly skip = (): void => {
    const { writingFormState: formState } = this.screen.observableScreen;
    if (formState.isOver) return;
    runInAction(() => {
      formState.verdict = "shown";
    });
    this.formDelegate.skip();
    this.endQuestion(ANSWER.shown);
  };

  readonly takeAnotherQuiz = (): void => startOver(this.screen, this.screen.passedProps.startWritingQuiz);

  readonly quit = (): void => this.screen.navigatorDelegate.dismissScreen();

  /** Nothing goes on once the screen is left. */
  close(): void {
    // Set before the speaker is stopped: should stopping make it report back, the callback in
    // endQuestion already finds the screen closed.
    this.isClosed = true;
    this.speaker.stop();
  }

  private get term() {
    return this.screen.observableScreen.writingFormState.currentQuestion.testingVocabulary;
  }

  /** The sheet of a wrong answer must not stay over the next question. */
  private readonly handleTimeUp = (): void => {
    // Dismissed without a follow-up, so neither choice of the sheet is carried out. A right answer
    // that stands in the field but was not handed in still counts, and the term itself is passed
    // as its text; otherwise the question is skipped.
    this.screen.navigatorDelegate.dismissLightBox();
    if (this.screen.observableScreen.writingFormState.isAnswered)
      this.setAnswer(true, this.term.vocabularyTerm);
    else this.skip();
  };

  /**
   * Skipping from the sheet takes the same path as the skip button, so the term is shown and
   * spoken before the quiz goes on.
   */
  private openResultFalse(text: string): void {
    const { learningLanguageCode } = this.screen.rootStore.setStore.existingCurrentSet;
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_ANSWER_RESULT_SHEET, {
      text,
      textCorrect: findNearestForm(text, this.term.vocabularyTerm, learningLanguageCode),
      marksMistakes: this.screen.observableScreen.shouldHighlightOnError,
      onTryAgain: this.formDelegate.setFocus,
      onSkip: this.skip,
    });
  }

  /**
   * The timer stops first, or the time could run out while the answer is spoken. The speaker is
   * given 600 ms as the shortest stay for a right answer and 1800 ms for one that had to be shown.
   */
  private endQuestion(shortest: number): void {
    this.timerDelegate.stopTimer();
    this.speaker.speakAnswer(this.term, shortest, () => {
      if (!this.isClosed) this.formDelegate.fadeOut(this.next);
    });
  }

  /**
   * Asks isDone before it moves the iterator on. The state is reset before the timer starts: with
   * the old verdict isOver would still be true, and running out of time would do nothing.
   */
  private readonly next = (): void => {
    const { questions, shouldShowResult, writingFormState } = this.screen.observableScreen;
    if (questions.isDone()) {
      runInAction(() => shouldShowResult.set(true));
      return;
    }
    writingFormState.setUpNextQuestion(questions.next());
    this.startTimer();
  };
}

import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { TimerDelegate } from "@/exercises/play/TimerDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { startOver } from "../../framework/play/startOver";
import type { ObservableQuizWritingScreen } from "../models/ObservableQuizWritingScreen";
import type { ObservableWritingFormState } from "./ObservableWritingFormState";
import type { ObservableWritingResult } from "./ObservableWritingResult";
import type { WritingFormDelegate } from "./WritingFormDelegate";
import type { WritingQuestionIterator } from "./WritingQuestionIterator";

export type QuizWritingModel = ObservableQuizWritingScreen<
  ObservableWritingFormState,
  ObservableWritingResult
>;

interface Tools {
  observer: Observer;
  timerDelegate: TimerDelegate;
  speaker: GameSpeaker;
  navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen" | "showLightBox" | "dismissLightBox">;
  startWritingQuiz(): void;
}

/** How long an answer stays in view at least. */
const ANSWER = { right: 600, shown: 1800 };

/** A wrong answer may be mended until the time is up. Nothing of the quiz is stored. */
export class QuizWritingScreenDelegate {
  private isClosed = false;

  constructor(
    private readonly screen: QuizWritingModel,
    private readonly questions: WritingQuestionIterator,
    readonly formDelegate: WritingFormDelegate,
    private readonly tools: Tools,
  ) {}

  get hasCountdown(): boolean {
    return this.tools.timerDelegate.hasCountdown();
  }

  readonly speak = (): void => this.tools.speaker.speakTerm(this.term);

  readonly startTimer = (): void => {
    const { timerDelegate } = this.tools;
    timerDelegate.stopAndResetTimer(config.multi.timePerQuestion);
    timerDelegate.startTimer({ onTimeUp: this.handleTimeUp });
  };

  readonly setAnswer = (isCorrect: boolean, text: string): void => {
    const { writingFormState: formState } = this.screen;
    if (formState.isOver) return;
    formState.judge(isCorrect, text);
    if (isCorrect) {
      this.formDelegate.recordWhetherHintUsed();
      this.endQuestion(ANSWER.right);
    } else if (formState.multiLine) this.openResultFalse(text);
  };

  /** Shows the answer before it goes on: the learner has not seen it yet. */
  readonly skip = (): void => {
    const { writingFormState: formState } = this.screen;
    if (formState.isOver) return;
    runInAction(() => {
      formState.verdict = "shown";
    });
    this.formDelegate.skip();
    this.endQuestion(ANSWER.shown);
  };

  readonly takeAnotherQuiz = (): void => {
    const { observer, navigatorDelegate, startWritingQuiz } = this.tools;
    startOver(this.screen, observer, navigatorDelegate, startWritingQuiz);
  };

  readonly quit = (): void => this.tools.navigatorDelegate.dismissScreen();

  /** Nothing goes on once the screen is left. */
  close(): void {
    this.isClosed = true;
    this.tools.speaker.stop();
  }

  private get term() {
    return this.screen.writingFormState.currentQuestion.testingVocabulary;
  }

  /** The sheet of a wrong answer must not stay over the next question. */
  private readonly handleTimeUp = (): void => {
    this.tools.navigatorDelegate.dismissLightBox();
    if (this.screen.writingFormState.isAnswered) this.setAnswer(true, this.term.vocabularyTerm);
    else this.skip();
  };

  private openResultFalse(text: string): void {
    this.tools.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_ANSWER_RESULT_SHEET, {
      text,
      textCorrect: this.term.vocabularyTerm,
      marksMistakes: this.screen.shouldHighlightOnError,
      onTryAgain: this.formDelegate.setFocus,
      onSkip: this.skip,
    });
  }

  private endQuestion(shortest: number): void {
    const { timerDelegate, speaker } = this.tools;
    timerDelegate.stopTimer();
    speaker.speakAnswer(this.term, shortest, () => {
      if (!this.isClosed) this.formDelegate.fadeOut(this.next);
    });
  }

  private readonly next = (): void => {
    const { questions, screen } = this;
    if (questions.isDone()) {
      runInAction(() => screen.shouldShowResult.set(true));
      return;
    }
    screen.writingFormState.setUpNextQuestion(questions.next());
    this.startTimer();
  };
}

import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { Feedback } from "@/core/enums/Feedback";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { calculatePointAnswer } from "../../framework/points/calculatePointAnswer";
import { convertPointToStatus } from "../../framework/points/convertPointToStatus";
import type { TimerDelegate } from "../../framework/skills/TimerDelegate";
import type { WritingFormDelegate } from "../../quiz/writing/WritingFormDelegate";
import type { WritingQuestion, WritingQuestionIterator } from "../../quiz/writing/WritingQuestionIterator";
import { ReviewLessonDelegate } from "../lesson/ReviewLessonDelegate";
import type { ReviewLessonTools } from "../lesson/ReviewLessonTools";
import type { ObservableWritingLessonScreen } from "./ObservableWritingLessonScreen";

export interface WritingLessonTools extends ReviewLessonTools {
  questions: WritingQuestionIterator;
  formDelegate: WritingFormDelegate;
  timerDelegate: TimerDelegate;
}

/** How long an answer stays in view at least, when the lesson goes on by itself. */
const SHORTEST = 600;

/** The learner types one term after the other. Time, hints and mistakes decide on the grade. */
export class WritingLessonScreenDelegate extends ReviewLessonDelegate<ObservableWritingLessonScreen> {
  readonly formDelegate: WritingFormDelegate;
  /** Wrong answers to the current question. */
  private mistakes = 0;
  private isClosed = false;

  constructor(
    screen: ObservableWritingLessonScreen,
    protected override readonly tools: WritingLessonTools,
    /** The answer is read aloud, and the lesson goes on by itself. */
    readonly autoplayAudio: boolean,
  ) {
    super(screen, tools, {
      lessonType: "writing",
      isOnlyPractice: false,
      pointsPerAnswer: config.writing.scorePerWordFirst,
      names: { finish: "writing", points: "writing" },
    });
    this.formDelegate = tools.formDelegate;
  }

  readonly startQuestion = (): void => {
    const { timerDelegate, learningTimerDelegate } = this.tools;
    this.mistakes = 0;
    timerDelegate.stopAndResetTimer(config.writing.timePerQuestion);
    timerDelegate.startTimer({ onTimeUp: this.skip });
    learningTimerDelegate.startTimer();
  };

  readonly setAnswer = (isCorrect: boolean, text: string): void => {
    const { writingFormState: formState } = this.screen;
    if (formState.isOver) return;
    const isBeginning = this.term.vocabularyTerm.toLowerCase().startsWith(text.trim().toLowerCase());
    runInAction(() => {
      formState.verdict = isCorrect ? "correct" : isBeginning ? "partial" : "incorrect";
    });
    if (!isCorrect) {
      this.mistakes++;
      return;
    }
    this.formDelegate.recordWhetherHintUsed();
    this.reward();
    this.endQuestion();
  };

  /** Shows the answer. Only who has tried in vain has forgotten the term. */
  readonly skip = (): void => {
    const { writingFormState: formState } = this.screen;
    if (formState.isOver) return;
    runInAction(() => {
      formState.verdict = "shown";
    });
    this.formDelegate.skip();
    if (this.penalties > 0) this.keepAnswer(this.term.vocabularyId, Feedback.POOR);
    this.endQuestion();
  };

  readonly nextQuestion = (): void => {
    const { questions } = this.tools;
    if (questions.isDone()) this.endLesson();
    else this.leaveQuestion(() => this.ask(questions.next(), 1));
  };

  readonly previousQuestion = (): void => {
    if (this.screen.writingFormState.currentQuestionIndex === 0) return;
    this.leaveQuestion(() => this.ask(this.tools.questions.previous(), -1));
  };

  override close(): void {
    this.isClosed = true;
    super.close();
  }

  private get term() {
    return this.screen.writingFormState.currentQuestion.testingVocabulary;
  }

  private get penalties(): number {
    return this.mistakes + this.screen.writingFormState.numOfHintsUsedForCurrentQuestion;
  }

  private reward(): void {
    const { screen, penalties } = this;
    const { scorePerWordFirst } = config.writing;
    const points = this.calculatePoints(0);
    runInAction(() => {
      screen.score += screen.isPlayNotPoint ? Math.min(points, 1) : points;
    });
    this.keepAnswer(
      this.term.vocabularyId,
      convertPointToStatus(this.calculatePoints(penalties), scorePerWordFirst),
    );
  }

  private calculatePoints(penalties: number): number {
    const { scorePerWordFirst, scorePerWordSecond, scorePerFalse, timeMaxPoint, timePerQuestion } =
      config.writing;
    return calculatePointAnswer(
      timePerQuestion - this.screen.writingFormState.remainingTime,
      scorePerWordFirst,
      scorePerWordSecond,
      scorePerFalse,
      timeMaxPoint,
      timePerQuestion,
      ModeMixGame.FILL_IN_THE_BLANK,
      0,
      penalties,
    );
  }

  private endQuestion(): void {
    const { timerDelegate, speaker } = this.tools;
    const { currentQuestion } = this.screen.writingFormState;
    timerDelegate.stopTimer();
    if (!this.autoplayAudio) return;
    speaker.speakAnswer(this.term, SHORTEST, () => {
      const isCurrent = this.screen.writingFormState.currentQuestion === currentQuestion;
      if (!this.isClosed && isCurrent) this.nextQuestion();
    });
  }

  /** Two quick touches lead on by one question. */
  private leaveQuestion(goOn: () => void): void {
    if (!this.screen.writingFormState.shouldRunFadeOutAnimation) this.formDelegate.fadeOut(goOn);
  }

  private ask(question: WritingQuestion, step: 1 | -1): void {
    this.screen.writingFormState.setUpNextQuestion(question, step);
    this.startQuestion();
  }
}

/*
 * Runs a writing lesson: it judges answers, turns time, hints and mistakes into points and grades,
 * and moves between questions. A question begins in startQuestion and ends in endQuestion, by way
 * of setAnswer or skip. To leave it, nextQuestion and previousQuestion let the form fade out, and
 * ask then sets up the new question and starts it. The writingResult remembers which terms are
 * settled. Such a term can be visited and written again, but earns no further points and no new
 * computed grade.
 */
import { observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { Grade } from "@/core/enums/Grade";
import { LearningType } from "@/core/enums/LearningType";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { createGameTimer, type TimerDelegate } from "@/exercises/play/TimerDelegate";
import { calculatePointAnswer } from "@/exercises/points/calculatePointAnswer";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { fetchSynonyms } from "../../framework/fetching/fetchSynonyms";
import { ReviewGradeDataDelegate } from "../../grades/sheet/ReviewGradeDataDelegate";
import { formatQuizTerms } from "../../quiz/formatQuizTerms";
import { ObservableWritingFormState } from "../../quiz/writing/ObservableWritingFormState";
import { ObservableWritingResult } from "../../quiz/writing/ObservableWritingResult";
import { WritingFormDelegate } from "../../quiz/writing/WritingFormDelegate";
import { type WritingQuestion, WritingQuestionIterator } from "../../quiz/writing/WritingQuestionIterator";
import type { WritingSettings } from "../../settings/writing/WritingSettingsDelegate";
import { ReviewGradeBarDelegate } from "../card/ReviewGradeBarDelegate";
import type { ReviewLessonTools } from "../lesson/createReviewTools";
import { ObservableReviewLesson, type ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import { ReviewLessonDelegate } from "../lesson/ReviewLessonDelegate";

type ShownSettings = Pick<WritingSettings, "autoShowKeyboard" | "highlightOnError">;

export class ObservableWritingLessonScreen extends ObservableReviewLesson {
  readonly questions: WritingQuestionIterator;
  readonly writingFormState: ObservableWritingFormState;
  readonly writingResult = new ObservableWritingResult();
  readonly shouldHighlightOnError: boolean;

  constructor(params: ReviewLessonParams, { autoShowKeyboard, highlightOnError }: ShownSettings) {
    super(params, LearningType.WRITING);
    // The delegate moves this same iterator. The form state keeps an index of its own, so ask
    // passes it a step of 1 or -1 to match each move.
    this.questions = new WritingQuestionIterator(formatQuizTerms(params.vocabularyList));
    this.writingFormState = new ObservableWritingFormState(
      this.questions.current(),
      this.questions.getNumberOfQuestions(),
      autoShowKeyboard,
    );
    this.shouldHighlightOnError = highlightOnError;
  }

  /** Where the countdown looks for its time. */
  get gameState(): ObservableWritingFormState {
    return this.writingFormState;
  }
}

/** How long an answer stays in view at least, when the lesson goes on by itself: enough to change its grade. */
const SHORTEST = 2000;

/** The learner types one term after the other. Time, hints and mistakes decide on the grade. */
export class WritingLessonScreenDelegate extends ReviewLessonDelegate<ObservableWritingLessonScreen> {
  readonly formDelegate: WritingFormDelegate;
  private readonly settings: WritingSettings;
  private readonly timerDelegate: TimerDelegate;
  private readonly gradeBarDelegate: ReviewGradeBarDelegate;
  /** By term: leaving a question and coming back wipes out neither. */
  private readonly mistakes = new Map<string, number>();
  /**
   * Filled when a question is left, with a heard term counted as one more hint. Mistakes are
   * counted as they happen.
   */
  private readonly hints = new Map<string, number>();
  /**
   * Speech can end after the screen is gone, and its callback checks this before it moves on.
   */
  private isClosed = false;
  /** The lesson is about to go on by itself. A touch on a grade holds it. */
  @observable accessor goesOnByItself = false;

  constructor(
    screen: OpenScreen<ReviewLessonParams, ObservableWritingLessonScreen>,
    tools: ReviewLessonTools<WritingSettings>,
  ) {
    super(screen, tools, {
      skill: TypeSkillGame.WRITING,
      isOnlyPractice: false,
      pointsPerAnswer: config.writing.scorePerWordFirst,
      names: { points: "writing", place: "review_video" },
    });
    const { eventBus, observer, rootStore } = screen;
    const { reviewGradeBarState, writingFormState, writingResult } = this.model;
    this.settings = tools.settingsDelegate.getCurrentSettings();
    // The id of the set is read when synonyms are asked for and not when the lesson opens.
    this.formDelegate = new WritingFormDelegate(observer, writingFormState, writingResult, (term, meanings) =>
      fetchSynonyms(eventBus, rootStore.setStore.existingCurrentSetId, term, meanings),
    );
    this.timerDelegate = createGameTimer(screen, this.model);
    this.gradeBarDelegate = new ReviewGradeBarDelegate(
      reviewGradeBarState,
      new ReviewGradeDataDelegate(TypeSkillGame.WRITING, rootStore),
    );
  }

  get hasCountdown(): boolean {
    return this.timerDelegate.hasCountdown();
  }

  /** The term was written or shown, now or before the learner went back. Writing it again changes nothing. */
  get isSettled(): boolean {
    return this.model.writingResult.has(this.term.vocabularyId);
  }

  /** A term whose answer was shown does not rise in this lesson. */
  get highestLevel(): number | undefined {
    const { vocabularyId } = this.term;
    // Undefined sets no limit. For a skipped term the limit is the level it has: one at level 3
    // can stay at 3 at most, and one never written stays at 0.
    if (!this.model.writingResult.skippedVocabularyIds.includes(vocabularyId)) return undefined;
    return this.model.vocabularyList.get(vocabularyId)?.writing?.level ?? 0;
  }

  /** The learner's own grade, in place of the computed one. */
  readonly setGrade = (grade: Grade): void => {
    if (!this.isSettled) return;
    soundEffects.playTab();
    // The callback given to speakAnswer is still to come. It finds the flag lowered and leaves the
    // question standing.
    this.setGoesOn(false);
    this.keepAnswer(this.term.vocabularyId, grade);
  };

  readonly speak = (): void => this.tools.speaker.speakTerm(this.term);

  /**
   * Also runs when the learner comes back to an earlier question. The countdown is then set to its
   * full time but not started, so a settled term cannot run out of time. The learning timer starts
   * in both cases.
   */
  readonly startQuestion = (): void => {
    const { timerDelegate } = this;
    this.setGoesOn(false);
    this.calculateNextReviewData();
    timerDelegate.stopAndResetTimer(config.writing.timePerQuestion);
    if (!this.isSettled) timerDelegate.startTimer({ onTimeUp: this.handleTimeUp });
    this.tools.learningTimerDelegate.startTimer();
  };

  /** An answer that stands there in time counts. */
  private readonly handleTimeUp = (): void => {
    // The term itself is handed over in place of what was typed.
    if (this.model.writingFormState.isAnswered) this.setAnswer(true, this.term.vocabularyTerm);
    else this.skip();
  };

  readonly setAnswer = (isCorrect: boolean, text: string): void => {
    const { writingFormState: formState } = this.model;
    // Once a question is over, a second right answer or a late call from the countdown changes
    // nothing.
    if (formState.isOver) return;
    formState.judge(isCorrect, text);
    if (!isCorrect) {
      const { vocabularyId } = this.term;
      // A wrong answer does not end the question: the count goes from 0 to 1, the clock runs on,
      // and the learner may try again.
      this.mistakes.set(vocabularyId, (this.mistakes.get(vocabularyId) ?? 0) + 1);
      return;
    }
    // Has to be asked before the result is recorded, because recording it settles the term. The
    // other way round, no answer would be rewarded.
    if (!this.isSettled) {
      this.formDelegate.recordWhetherHintUsed();
      this.reward();
    }
    this.endQuestion();
  };

  /** Shows the answer. Only who has tried in vain has forgotten the term. */
  readonly skip = (): void => {
    const { writingFormState: formState } = this.model;
    if (formState.isOver) return;
    runInAction(() => {
      // Set for settled terms too, so that the question is over and endQuestion can follow.
      formState.verdict = "shown";
    });
    if (!this.isSettled) {
      this.formDelegate.skip();
      // A single hint, a listen or a mistake is enough for Poor. Without any of them the term gets
      // no grade at all.
      if (this.penalties > 0) this.keepAnswer(this.term.vocabularyId, Grade.POOR);
    }
    this.endQuestion();
  };

  readonly nextQuestion = (): void => {
    const { questions } = this.model;
    // The iterator moves inside the callback, after the fade-out. A touch that leaveQuestion turns
    // away therefore does not use up a question.
    if (questions.isDone()) this.endLesson();
    else this.leaveQuestion(() => this.ask(questions.next(), 1));
  };

  readonly previousQuestion = (): void => {
    if (this.model.writingFormState.currentQuestionIndex === 0) return;
    this.leaveQuestion(() => this.ask(this.model.questions.previous(), -1));
  };

  override close(): void {
    this.isClosed = true;
    super.close();
  }

  private get term() {
    return this.model.writingFormState.currentQuestion.testingVocabulary;
  }

  /**
   * Each mistake and each hint counts one, and having heard the term counts one more: two
   * mistakes, one hint and a listen make 4.
   */
  private get penalties(): number {
    const mistakes = this.mistakes.get(this.term.vocabularyId) ?? 0;
    const { numOfHintsUsedForCurrentQuestion, wasHeard } = this.model.writingFormState;
    return mistakes + numOfHintsUsedForCurrentQuestion + (wasHeard ? 1 : 0);
  }

  /**
   * Points and grade are worked out apart. The points leave penalties out and depend on time
   * alone, while the grade is the score with penalties, measured against the full score for a
   * word. A hint thus lowers the grade but not the points.
   */
  private reward(): void {
    const { vocabularyId } = this.term;
    const { scorePerWordFirst } = config.writing;
    this.keepPoints(vocabularyId, this.calculatePoints(0));
    this.keepAnswer(
      vocabularyId,
      convertPointToStatus(this.calculatePoints(this.penalties), scorePerWordFirst),
    );
  }

  /**
   * Runs at the start of a question and again at its end, when a grade may have been given. That
   * grade is passed along, and is undefined for a term that has none.
   */
  private calculateNextReviewData(): void {
    const { vocabularyList, gradeListState } = this.model;
    const { vocabularyId } = this.term;
    const term = vocabularyList.get(vocabularyId);
    const given = gradeListState.gradeList.get(vocabularyId);
    if (term) this.gradeBarDelegate.calculateNextReviewData(term, this.settings.feedbackButtons, given);
  }

  private calculatePoints(penalties: number): number {
    const { scorePerWordFirst, scorePerWordSecond, scorePerFalse, timeMaxPoint, timePerQuestion } =
      config.writing;
    // The time used is what is missing from the full time: with 30 per question and 22 left, it is
    // 8.
    return calculatePointAnswer({
      mode: ModeMixGame.FILL_IN_THE_BLANK,
      elapsedTime: timePerQuestion - this.model.writingFormState.remainingTime,
      scorePerWordFirst,
      scorePerWordSecond,
      scorePerFalse,
      timeMaxPoint,
      timePerQuestion,
      penalties,
    });
  }

  private endQuestion(): void {
    // Kept for the callback below, since the learner may have moved to another question before the
    // speech ends.
    const { currentQuestion } = this.model.writingFormState;
    // Otherwise time could still run out while the answer is in view.
    this.timerDelegate.stopTimer();
    this.calculateNextReviewData();
    if (!this.settings.autoplayAudio) return;
    this.setGoesOn(true);
    // The lesson moves on only if the screen is still open, the same question is in view and no
    // grade was touched. Without the second check, a learner who had already gone on would be
    // carried one question too far.
    this.tools.speaker.speakAnswer(this.term, SHORTEST, () => {
      const isCurrent = this.model.writingFormState.currentQuestion === currentQuestion;
      if (!this.isClosed && isCurrent && this.goesOnByItself) this.nextQuestion();
    });
  }

  private setGoesOn(goesOnByItself: boolean): void {
    runInAction(() => {
      this.goesOnByItself = goesOnByItself;
    });
  }

  /** Two quick touches lead on by one question. */
  private leaveQuestion(goOn: () => void): void {
    // While the form fades out, further touches are dropped, both forward and back.
    if (!this.model.writingFormState.shouldRunFadeOutAnimation) this.formDelegate.fadeOut(goOn);
  }

  private ask(question: WritingQuestion, step: 1 | -1): void {
    const { writingFormState: formState } = this.model;
    const { numOfHintsUsedForCurrentQuestion: hints, wasHeard } = formState;
    // Must come before setUpNextQuestion, as term still means the question being left. One hint
    // and a listen are stored as 2.
    this.hints.set(this.term.vocabularyId, hints + (wasHeard ? 1 : 0));
    runInAction(() => {
      formState.setUpNextQuestion(question, step);
      // Now term means the new question. One seen before gets its count back, and a new one starts
      // at 0, so going back does not wipe out penalties.
      formState.numOfHintsUsedForCurrentQuestion = this.hints.get(this.term.vocabularyId) ?? 0;
    });
    this.startQuestion();
  }
}

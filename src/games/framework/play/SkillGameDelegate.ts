import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import type { Grade } from "@/core/enums/Grade";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { letLeave } from "@/exercises/play/letLeave";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { calculatePointAnswer } from "@/exercises/points/calculatePointAnswer";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";
import type { GameCommonSettings } from "@/exercises/settings/GameCommonSettingsDelegate";
import { gameStrings } from "@/state/games/gameStrings";
import { getMeanings } from "@/state/terms/meanings";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import type { GameTerm } from "../fetching/formatGameTerms";
import { frameworkStrings } from "../frameworkStrings";
import type { SkillGameTools } from "./createSkillGameTools";
import { GameEndDelegate } from "./GameEndDelegate";
import type { QuestionQueue, TermQueue } from "./TermQueue";

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** Games show all about the term after each answer. */
    isShowAfter?: boolean;
    /** Seconds until they go on by themselves; 0: they wait for the learner. */
    timeShowAfter?: number;
  }
}

/** So many other words are enough to choose from. */
const OTHERS = 20;
/** How long an answer stays in view at least. */
const ANSWER = { right: 900, wrong: 1800, unread: 800 };

/**
 * Plays a game that reviews a skill: it asks for one term after the other against a countdown, gives points and
 * grades, and takes hearts. A game says how it asks, with `askNext`, and calls one of the two `handleAnswer…`.
 */
export abstract class SkillGameDelegate<
  Question extends SkillQuestion,
  Screen extends SkillGameModel<Question> = SkillGameModel<Question>,
  Queue extends QuestionQueue = TermQueue<Question>,
> extends GameEndDelegate<Question, Screen> {
  readonly termClipDelegate = this.tools.termClipDelegate;
  private isPaused = false;
  /** What goes on when the pause, or the note after an answer, is over. */
  private afterPause: (() => void) | undefined;
  private cbAfterShowNot: (() => void) | undefined;

  constructor(
    screen: Screen,
    tools: SkillGameTools,
    rules: SkillGameRules,
    protected readonly questions: Queue,
  ) {
    super(screen, tools, rules);
  }

  /** From looking through the terms to the first question. */
  readonly goPlayGame = async (): Promise<void> => {
    const { questions, screen, tools } = this;
    const terms = this.vocabularyList;
    const { play } = this;
    await this.prepareQuestions(terms);
    if (play !== this.play) return;
    runInAction(() => {
      screen.vocabularyList.replace(terms.map((term) => [term.vocabularyId, term]));
      Object.assign(screen.gameStats, { total: questions.getNumberOfQuestionLeft(), indexQuestion: 0 });
    });
    if (questions.getNumberOfQuestionLeft() === 0) {
      this.showNoVocabularyLightBox(frameworkStrings.tooFew);
      return;
    }
    if (this.showsClips)
      this.termClipDelegate.fetchWordHuntByText(
        (questions.upcomingTerms ?? terms).map(({ wordPhrase }) => wordPhrase),
      );
    tools.dialogDelegate.dismiss(() => {
      // A swipe that was meant for an answer must not end the game.
      tools.navigatorDelegate.mergeOptions({ popGesture: false });
      runInAction(() => {
        screen.gameState.isReview = false;
        screen.gameState.started = true;
      });
      this.next();
    });
  };

  /** Asks the next question, or the last one again after a wrong answer; after the last one the play is over. */
  next(isRetry = false): void {
    const { gameState, gameStats } = this.screen;
    if (gameStats.indexQuestion >= gameStats.total) this.finish();
    else if (!gameState.currentQuestion) this.ask(isRetry);
    else
      letLeave(
        gameState,
        this.keepForPlay(() => this.ask(isRetry)),
      );
  }

  private ask(isRetry: boolean): void {
    const { gameState } = this.screen;
    this.tools.learningTimerDelegate.startTimer();
    runInAction(() => {
      gameState.checking = false;
      gameState.indexSelect = undefined;
      gameState.indexCorrectAnswer = -1;
      gameState.showCorrectAnswer = false;
      gameState.currentQuestion = this.askNext(isRetry);
    });
    this.onQuestion();
    this.restartCountdown();
  }

  /** On to the next question, without points, a grade or a mistake: skipping is not forgetting. */
  readonly skip = (): void => {
    if (!this.takeAnswer()) return;
    this.showAnswer();
    runInAction(() => {
      this.screen.gameStats.indexQuestion++;
    });
    this.playCorrect(ANSWER.wrong, () => this.next());
  };

  /** Reads the sentence aloud, with a pause for what is missing. */
  readonly speakContext = (): void => {
    const { transcript = "" } = this.screen.gameState.currentQuestion ?? {};
    if (!transcript) return;
    this.termClipDelegate.pauseVideo();
    this.tools.speaker.speakText(transcript.replace(/_+/g, "…"));
  };

  /** Gives points and a grade, and goes on. Further answers to the same question do nothing. */
  handleAnswerCorrect(): void {
    if (!this.takeAnswer()) return;
    this.reward();
    this.playCorrect(ANSWER.right, () => this.next());
  }

  /**
   * Takes a heart, and asks again; without any left the game is over.
   * @param isOnlyCounted the question goes on
   */
  handleAnswerInCorrect(isOnlyCounted = false): void {
    if (isOnlyCounted) {
      runInAction(() => this.countIncorrect());
      return;
    }
    if (!this.takeAnswer()) return;
    this.showAnswer();
    if (this.takeHeart(strings.Game_stopped)) this.playCorrect(ANSWER.wrong, () => this.next(true));
  }

  /** Those that the game's own kind of question goes by. */
  get settings(): GameCommonSettings {
    return this.tools.gameCommonSettingsDelegate.getCurrentSettings();
  }

  get hasCountdown(): boolean {
    return this.tools.timerDelegate.hasCountdown();
  }

  /** The note after an answer was read. */
  readonly closeNote = (): void => {
    const goOn = this.cbAfterShowNot;
    this.cbAfterShowNot = undefined;
    runInAction(() => {
      this.screen.gameState.showNoteAfter = false;
    });
    goOn?.();
  };

  readonly pause = (): void => {
    if (this.isPaused) return;
    const { timerDelegate, learningTimerDelegate, navigatorDelegate, speaker } = this.tools;
    this.isPaused = true;
    timerDelegate.stopTimer();
    learningTimerDelegate.pauseTimer();
    speaker.stop();
    this.termClipDelegate.pauseVideo();
    this.onPause();
    navigatorDelegate.showLightBox(ScreenName.PAUSE_GAME, {
      continue: this.resume,
      restart: this.restart,
      quit: () => this.quit(),
      hideRestart: false,
    });
  };

  /** The place to stop what a game plays beside the speaker. */
  protected onPause(): void {}

  /** Gives the current term its points and grade. */
  protected reward(): void {
    const { gameState, gameStats } = this.screen;
    const { currentQuestion } = gameState;
    if (!currentQuestion) return;
    const points = this.calculatePoints();
    runInAction(() => {
      gameStats.score += points;
      gameStats.indexQuestion++;
      this.countCorrect();
    });
    const grade = convertPointToStatus(points, config[this.scoring.section].scorePerWordFirst);
    this.gradeQuestion(currentQuestion, grade);
  }

  protected gradeQuestion({ questionId }: Question, grade: Grade): void {
    this.giveGrade(this.rules.skill, this.screen.gradeListState.gradeList, questionId, grade);
  }

  /**
   * False: it was the last one, and the game is over.
   * @param isMistake also counts one with the current term
   */
  protected takeHeart(gameOverTitle: string, isMistake = true): boolean {
    const { gameStats } = this.screen;
    if (isMistake) runInAction(() => this.countIncorrect());
    if (gameStats.heart >= config[this.rules.section].heart - 1) {
      this.gameOver(gameOverTitle, isMistake ? this.describeAnswer() : undefined);
      return false;
    }
    runInAction(() => {
      gameStats.heart++;
      if (isMistake) this.updateFail();
    });
    return true;
  }

  /** Says what the current question is worth, and how long it takes. */
  protected get scoring(): Pick<SkillGameRules, "section" | "mode"> {
    return this.rules;
  }

  /** What an answer is worth now. */
  protected calculatePoints(): number {
    const { section, mode } = this.scoring;
    const { scorePerWordFirst, scorePerWordSecond, scorePerFalse } = config[section];
    const { timePerQuestion, timeMaxPoint } = this.getTimeToPlay();
    const { gameState, gameStats } = this.screen;
    const penalties = this.getPenalties();
    return calculatePointAnswer({
      mode,
      elapsedTime: timePerQuestion - gameState.remainingTime,
      scorePerWordFirst,
      scorePerWordSecond,
      scorePerFalse: scorePerFalse * penalties.weight,
      timeMaxPoint,
      timePerQuestion,
      failures: penalties.failures ?? this.getCurFalse(),
      penalties: penalties.count,
      isPlayNotPoint: gameStats.isPlayNotPoint,
    });
  }

  /** Hints and small mistakes that lower the points of an answer. `failures`: in place of those of the term. */
  protected getPenalties(): { count: number; weight: number; failures?: number } {
    return { count: 0, weight: 1 };
  }

  getTimeToPlay(): { timeMaxPoint: number; timePerQuestion: number } {
    const { timeMaxPoint, timePerQuestion } = config[this.scoring.section];
    return { timeMaxPoint, timePerQuestion };
  }

  /** The wrong answers given to the current term in this play. */
  getCurFalse(): number {
    const { currentQuestion, numFalseForCurrentQuestion } = this.screen.gameState;
    return numFalseForCurrentQuestion.get(currentQuestion?.questionId ?? "") ?? 0;
  }

  protected abstract askNext(isRetry: boolean): Question | undefined;

  /** Fills the queue. */
  protected async prepareQuestions(terms: readonly GameTerm[]): Promise<void> {
    const { questions } = this;
    if (questions.setAllAnswer) questions.setAllAnswer([...terms, ...(await this.fetchOtherTerms())]);
    questions.addVocabularyToQueueAndShuffle(terms);
  }

  /** Some words of the learner, whether due or not, to choose from. Without them a game goes on with its own. */
  protected fetchOtherTerms(): Promise<readonly GameTerm[]> {
    return this.tools.fetchVocabularyDelegate.allFetch({ limit: OTHERS }).catch(() => []);
  }

  /** The question is in view: the place to read it aloud. */
  protected onQuestion(): void {}

  /** Lets the question be heard: in its term's video where clips are shown, else its sentence, if that is wanted. */
  protected presentQuestion(readsSentence: boolean): void {
    const { vocabularyTerm = "" } = this.screen.gameState.currentQuestion ?? {};
    if (this.showsClips) this.termClipDelegate.showWithQuestion(vocabularyTerm);
    else if (readsSentence && this.tools.speaker.readsAloud()) this.speakContext();
  }

  protected get showsClips(): boolean {
    return this.rules.hasClips === true && this.settings.autoplayVideo;
  }

  protected handleTimeUp(): void {
    this.handleAnswerInCorrect();
  }

  /** Whether the right answer stands there, handed in or not. */
  protected get isAnswered(): boolean {
    return false;
  }

  private countCorrect(): void {
    const { result } = this.screen;
    if (this.isFirstAnswer()) result.rightAtFirstTry++;
    if (this.isFirstAnswer() || this.rules.countsEveryAnswer) result.correctAttempts++;
  }

  private countIncorrect(): void {
    if (this.isFirstAnswer() || this.rules.countsEveryAnswer) this.screen.result.incorrectAttempts++;
  }

  protected isFirstAnswer(): boolean {
    return this.getCurFalse() === 0;
  }

  /** The full time again, for the next part of a question. */
  protected restartCountdown(): void {
    this.tools.timerDelegate.stopAndResetTimer(this.getTimeToPlay().timePerQuestion);
    this.startCountdown();
  }

  /** The grades given so far count; the points of a lost play do not, for the day. */
  protected gameOver(title: string, answer?: string): void {
    this.close();
    this.tools.timerDelegate.stopTimer();
    this.tools.learningTimerDelegate.stopTimer();
    this.countPlay();
    this.showGameOverLightBox(title, answer);
  }

  /** The word that was asked for last, and what it means. */
  protected describeAnswer(): string {
    const { currentQuestion } = this.screen.gameState;
    const { questionId = "", vocabularyId = questionId, askedMeaning } = currentQuestion ?? {};
    const term = this.screen.vocabularyList.get(vocabularyId);
    if (!term) return "";
    const { vocabularyTerm } = new ObservableVocabulary(term);
    const meaning = askedMeaning || getMeanings(term)[0];
    return meaning ? formatString(gameStrings.wordMeans, vocabularyTerm, meaning) : `“${vocabularyTerm}”`;
  }

  protected override reset(): void {
    super.reset();
    this.questions.reset();
  }

  override close(): void {
    super.close();
    this.termClipDelegate.stop();
    this.isPaused = false;
    this.afterPause = undefined;
    this.cbAfterShowNot = undefined;
    runInAction(() => {
      this.screen.gameState.showNoteAfter = false;
    });
  }

  /** Says the term, or shows its note, and goes on. */
  protected playCorrect(shortest: number, done: () => void): void {
    const goOn = this.keepForPlay(done);
    if (this.tools.rootStore.globalVarStore.dataStorage.isShowAfter === true) {
      // The note covers the mark of the answer: that is seen first.
      setTimeout(
        this.keepForPlay(() => this.showNote(goOn)),
        ANSWER.right,
      );
      return;
    }
    if (this.scoring.mode === ModeMixGame.SPEAK && !get("autoPlayCorrect")) {
      this.tools.speaker.speakAnswer(undefined, ANSWER.unread, goOn);
      return;
    }
    const spoken = this.settings.autoplayAudio ? this.screen.gameState.currentQuestion : undefined;
    this.tools.speaker.speakAnswer(spoken, shortest, goOn);
  }

  private showNote(goOn: () => void): void {
    const { timeShowAfter } = this.tools.rootStore.globalVarStore.dataStorage;
    this.cbAfterShowNot = goOn;
    runInAction(() => {
      this.screen.gameState.showNoteAfter = true;
    });
    const closeThisNote = () => {
      if (this.cbAfterShowNot === goOn) this.closeNote();
    };
    if (timeShowAfter) setTimeout(closeThisNote, timeShowAfter * 1000);
  }

  /** What goes on later goes on only in the same play, and not before a pause is over. */
  protected keepForPlay(done: () => void): () => void {
    const { play } = this;
    return () => {
      if (play !== this.play) return;
      if (this.isPaused) this.afterPause = done;
      else done();
    };
  }

  private showAnswer(): void {
    runInAction(() => {
      this.screen.gameState.showCorrectAnswer = true;
    });
  }

  private readonly resume = (): void => {
    const goOn = this.afterPause;
    this.isPaused = false;
    this.afterPause = undefined;
    this.tools.learningTimerDelegate.resumeTimer();
    if (goOn) goOn();
    else if (!this.screen.gameState.checking) this.startCountdown();
  };

  /** False when the question has its answer already. */
  protected takeAnswer(): boolean {
    const { gameState } = this.screen;
    if (gameState.checking || gameState.showResult) return false;
    runInAction(() => {
      gameState.checking = true;
    });
    this.termClipDelegate.pauseVideo();
    // Also tells the time that is left, which the points depend on.
    this.tools.timerDelegate.stopTimer();
    return true;
  }

  private startCountdown(): void {
    const { play, tools } = this;
    const { gameState } = this.screen;
    let leftWhenAnswered = 0;
    tools.observer.when(
      () => this.isAnswered,
      () => {
        leftWhenAnswered = gameState.remainingTime;
      },
    );
    tools.timerDelegate.startTimer({
      onTimeUp: () => {
        if (play !== this.play) return;
        if (!this.isAnswered) {
          this.handleTimeUp();
          return;
        }
        // It was there in time.
        runInAction(() => {
          gameState.remainingTime = leftWhenAnswered;
        });
        this.handleAnswerCorrect();
      },
    });
  }

  private updateFail(): void {
    const { currentQuestion, numFalseForCurrentQuestion } = this.screen.gameState;
    if (currentQuestion) numFalseForCurrentQuestion.set(currentQuestion.questionId, this.getCurFalse() + 1);
  }

  private finish(): void {
    const { screen, tools, rules } = this;
    tools.timerDelegate.stopTimer();
    tools.learningTimerDelegate.stopTimer(true);
    this.termClipDelegate.stop();
    soundEffects.playGameWin();
    this.saveResult();
    tools.params.onPlayFinished?.();
    runInAction(() => {
      screen.gameState.showResult = true;
    });
    RemoteLogger.logEvent("kest_game_finish", {
      where: "review",
      game: rules.names.finish,
      totalPoint: tools.rootStore.learningInfoStore.learningState.totalPoint,
      point: screen.gameStats.score,
    });
  }
}

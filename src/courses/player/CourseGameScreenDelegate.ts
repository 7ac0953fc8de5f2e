import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { RequestError } from "@/core/actions/RequestError";
import { setInfoToTrack } from "@/core/analytics/infoToTrack";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { letLeave } from "@/exercises/play/letLeave";
import { isSpeechSkipped } from "@/exercises/speaking/skip/isSpeechSkipped";
import { isGoalCheckDue } from "@/gamification/goal-check/getGoalNews";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { ReviewGame } from "../outcome/words/ObservableCourseGameReview";
import { AnswerDelegate } from "./AnswerDelegate";
import type { CourseGameParams } from "./CourseGameParams";
import type { PlayerTools } from "./createPlayerTools";
import type { FinalExamDelegate } from "./FinalExamDelegate";
import { questionKinds } from "./kinds/questionKinds";
import { type Lesson, LessonFetcher } from "./LessonFetcher";
import { createQuestions } from "./list/createQuestions";
import { getTextsToTranslate } from "./list/getTextsToTranslate";
import type { ObservableCourseGameQuestions } from "./list/ObservableCourseGameQuestions";
import { resumeLesson } from "./list/resumeLesson";
import type { ObservableCourseGameScreen, PlayerScreen, PlayPhase } from "./ObservableCourseGameScreen";
import { playerStrings } from "./playerStrings";
import { SpeakFreeStyleDelegate } from "./speaking/SpeakFreeStyleDelegate";

/** Whether any word book has due or new words, in any skill. */
const checkHasWordToPlay = ({ categories }: RootStores["categoryStore"]): boolean =>
  [...(categories?.values() ?? [])].some(({ spacedRepetitionCounts, writingCounts, speakingCounts }) =>
    [spacedRepetitionCounts, writingCounts, speakingCounts].some(
      (counts) => counts && counts.due + counts.new > 0,
    ),
  );

/** Content that cannot be read must not leave the learner waiting. */
function toLessonFailure(caught: unknown): Failure {
  if (caught instanceof RequestError) return caught.failure;
  reportFailure(caught, "The content of a lesson");
  return { error: { message: playerStrings.nothingToPlay } };
}

/** Plays a lesson, or the test of a group, one question after the other. Each kind of question plays itself. */
export class CourseGameScreenDelegate {
  readonly answers: AnswerDelegate;
  /** Counts the plays: a lesson that arrives for an earlier one comes too late. */
  private play = 0;
  /** A play that is not the first one begins at the first question. */
  private isAgain = false;
  private showings = 0;
  /** The learner is being asked whether to leave. */
  private isPaused = false;
  /** There is an answer to look at, or something to read. */
  private isHeld = false;
  private readonly model: ObservableCourseGameScreen;

  constructor(
    private readonly screen: PlayerScreen,
    private readonly tools: PlayerTools,
  ) {
    this.model = screen.observableScreen;
    this.answers = new AnswerDelegate(screen, tools, {
      next: this.next,
      stopTest: this.stopTest,
      setSkipSpeak: this.setSkipSpeak,
      leaveOut: this.leaveOut,
      startCountdown: this.startCountdown,
      holdClock: this.holdClock,
      keepProgress: this.keepProgress,
    });
  }

  readonly startGame = async (): Promise<void> => {
    const { model, tools } = this;
    const { isDemo, idLesson, unitId, courseName, unitName, lessonName } = model.params;
    const { userStore, courseStore } = this.screen.rootStore;
    const versionCourse = String(courseStore.courseDetail?.version ?? "");
    setInfoToTrack({
      userId: userStore.currentUser?.userId,
      courseName,
      unitName,
      lessonName,
      versionCourse,
    });
    this.play++;
    const { play } = this;
    this.setPhase("preparing");
    runInAction(() => {
      model.courseGameResult.isReviewWordAll = checkHasWordToPlay(this.screen.rootStore.categoryStore);
    });
    tools.results.loadReview();
    tools.results.rememberScreen(true);
    void tools.milestones.load();
    if (!isDemo) {
      RemoteLogger.logEvent("kest_game_start", { where: "course", game: "course" });
      RemoteLogger.logEvent("kest_lesson_start_learning");
    }
    if (!isDemo && idLesson && unitId) void tools.results.rememberPosition(unitId, idLesson);
    try {
      const lesson = await new LessonFetcher(this.screen).startLesson(model.params);
      if (play === this.play) this.takeLesson(lesson);
    } catch (caught) {
      const failure = toLessonFailure(caught);
      if (play === this.play) this.fail(failure);
    }
  };

  /** Plays the lesson again, from its first question. */
  readonly restart = (): void => {
    this.close();
    this.isAgain = true;
    this.tools.scorer.reset();
    this.tools.skillResults.reset();
    this.model.courseGameResult.reset();
    void this.startGame();
  };

  /** To the first question. */
  readonly begin = (): void => {
    this.setPhase("playing");
    // A swipe that was meant for an answer must not end the lesson.
    this.screen.navigatorDelegate.mergeOptions({ popGesture: false });
    this.tools.results.countTimeDelegate.startAndReset();
    this.next();
  };

  /** The learner can't speak now: the questions ahead that ask for it are left out. */
  private readonly setSkipSpeak = (): void => {
    const { model } = this;
    const { indexQuestion } = model.gameStats;
    const left = model.questions.filter(
      ({ mode }, index) => index < indexQuestion || !questionKinds[mode]?.isSpoken,
    );
    runInAction(() => {
      model.isSkipSpeak = true;
      this.setQuestions(left);
    });
    if (!model.params.isDemo)
      this.screen.eventBus.publish(
        createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { skipSpeakTime: Date.now() }),
      );
    this.next();
  };

  private readonly leaveOut = (): void => {
    const { questions, currentQuestion } = this.model;
    runInAction(() => this.setQuestions(questions.filter((question) => question !== currentQuestion?.asked)));
    this.next();
  };

  readonly ratingLesson = (stars: number): void => this.tools.exit.ratingLesson(stars);
  readonly report = (): void => this.tools.exit.report();

  /** What was passed of a lesson is kept, so only leaving a test or a talk is asked about. */
  readonly askToQuit = (): void => {
    const { isTakeShortCut, phase, currentQuestion } = this.model;
    const question = currentQuestion?.delegate;
    if (question instanceof SpeakFreeStyleDelegate) {
      this.pause();
      question.backToMain(this.resume, this.quit);
    } else if (isTakeShortCut && phase === "playing") {
      this.pause();
      confirmQuit(this.screen.dialogDelegate, this.resume, this.quit);
    } else {
      // A goal that this lesson has reached is shown also to a learner who stops here.
      const goToGoal = phase === "result" && isGoalCheckDue(this.screen.rootStore.learningInfoStore);
      this.exit(false, goToGoal);
    }
  };

  private pause(): void {
    this.isPaused = true;
    this.tools.timerDelegate.stopTimer();
    this.tools.clips.pauseVideo();
  }

  private readonly resume = (): void => {
    this.isPaused = false;
    if (!this.model.isCheckingAnswer) this.runCountdown();
  };

  /** Back to the course. */
  readonly quit = (): void => this.exit(false);

  /** From the result to what comes next. */
  readonly goOn = (): void => {
    const { params, phase } = this.model;
    // After a review comes the next one.
    if (phase === "result" && !params.isReview && this.tools.milestones.isReached())
      this.setPhase("milestone");
    else this.exit(true);
  };

  get remindsOfExam(): boolean {
    return this.tools.milestones.remindFinishAllLesson;
  }

  readonly toggleNotRemind = (): void => this.tools.milestones.toggleNotRemind();

  readonly takeFinalChallenge = (): void => this.tools.milestones.takeFinalChallenge();

  get finalExam(): FinalExamDelegate {
    return this.tools.finalExam;
  }

  readonly claimCertificate = (): void => this.finalExam.openNamePage(this.quit);

  /** The words of the lesson, to be saved before the learner goes on. */
  readonly takeAnotherLesson = (): void =>
    this.tools.exit.takeAnotherLesson({
      onBack: (game) => (game ? this.onPlayGame(game) : this.goOn()),
      onWordSaved: this.tools.skillResults.saveGrades,
    });

  /** The result waits behind the game. */
  private onPlayGame({ screenName, selectedCategoryNames }: ReviewGame): void {
    this.screen.navigatorDelegate.push(screenName, { selectedCategoryNames });
  }

  readonly showReviewGrades = (): void => this.tools.skillResults.showReviewGrades();
  readonly saveGrades = (): void => void this.tools.skillResults.saveGrades();

  /** Also when the learner only turns away from the app, which may be the last that it sees of this play. */
  readonly keepProgress = (): void => {
    const { model, tools } = this;
    if (!model.currentQuestion) return;
    if (model.gameStats.indexQuestion > 0 || tools.scorer.openQuestion)
      tools.results.setProgress(tools.skillResults.waiting);
    // A test counts only when it was passed as a whole.
    if (!model.isTakeShortCut) this.keepGrades(false);
  };

  private keepGrades(isLast: boolean): void {
    const { scorer, skillResults } = this.tools;
    if (!this.model.params.isDemo && !this.screen.rootStore.courseStore.isPreviewCourse)
      skillResults.saveResult(scorer.takeGrades(), isLast);
  }

  /** However the screen is closed. */
  readonly leave = (): void => {
    this.keepProgress();
    this.close();
    setInfoToTrack({ userId: this.screen.rootStore.userStore.currentUser?.userId });
  };

  /** Nothing goes on once a play is left. */
  private close(): void {
    const { speaker, clips, timerDelegate, learningTimerDelegate, results } = this.tools;
    this.play++;
    speaker.stop();
    clips.pauseVideo();
    timerDelegate.stopTimer();
    learningTimerDelegate.stopTimer();
    results.countTimeDelegate.pause();
    runInAction(() => Object.assign(this.model, { currentQuestion: undefined, explanation: undefined }));
  }

  /** How many questions were answered without a failure. */
  get stars(): number {
    return this.tools.scorer.stars;
  }

  /** The most points that the lesson can bring without a bonus. */
  get fullPoint(): number {
    return this.tools.scorer.fullPoint;
  }

  private exit(isFromResult: boolean, goToGoal = false): void {
    const { results, exit, scorer } = this.tools;
    const { params, phase } = this.model;
    this.leave();
    if (params.isDemo) {
      RemoteLogger.logEvent("kest_exit_watch_demo_lesson");
      this.screen.navigatorDelegate.dismissScreen();
      if (phase === "result") params.onDemoPlayed?.(scorer.stars);
      return;
    }
    results.rememberScreen(false);
    exit.quit(goToGoal, isFromResult);
  }

  private takeLesson({ questions, contexts, unitContexts, isShortcut }: Lesson): void {
    const { model } = this;
    const { networkStore, globalVarStore } = this.screen.rootStore;
    const material = {
      contexts,
      answers: (isShortcut ? questions : contexts).flatMap(({ wordP }) => wordP || []),
      nativeLanguage: new NativeLanguageSettingDelegate(this.screen.rootStore).getCurrentSettings(),
      firstCard: model.params.indexFlashCard ?? 0,
    };
    const isSkipSpeak = model.isSkipSpeak || isSpeechSkipped(globalVarStore.dataStorage);
    const isOffline = networkStore.isConnected === false;
    const left: Partial<CourseGameParams> = this.isAgain ? {} : model.params;
    const start = resumeLesson(createQuestions(questions, material), left, ({ mode }) => {
      const { isSpoken, needsNetwork } = questionKinds[mode] ?? {};
      return !(isSpoken && isSkipSpeak) && !(needsNetwork && isOffline);
    });
    if (start.questions.length === 0) {
      this.fail({ error: { message: playerStrings.nothingToPlay } });
      return;
    }
    runInAction(() => {
      model.contexts = contexts;
      model.videoContexts = unitContexts?.length ? unitContexts : contexts;
      model.gameStats.reset(start);
      this.setQuestions(start.questions);
      this.tools.scorer.resume(left);
    });
    this.tools.skillResults.add(left.grades);
    if (!model.params.isDemo) this.translate();
    if (model.isTakeShortCut) this.setPhase("start");
    else this.begin();
  }

  private translate(): void {
    const { contexts, questions, isTakeShortCut } = this.model;
    const { tranFromContext, translateDef } = this.tools.translateGlobalDelegate;
    const words = tranFromContext(contexts);
    // A test has the words of the whole course at hand, and asks about a few.
    void translateDef([...(isTakeShortCut ? [] : words), ...getTextsToTranslate(questions)]);
  }

  private readonly next = (): void => {
    const { model, tools } = this;
    const asked = model.questions[model.gameStats.indexQuestion];
    const kind = asked && questionKinds[asked.mode];
    if (!kind) {
      // Leaving all its questions out passes no test.
      if (model.isTakeShortCut && model.questions.length === 0) this.stopTest();
      else this.finishGame();
      return;
    }
    // An app can end without warning, so each passed question is kept at once.
    if (model.currentQuestion?.asked !== asked) this.keepProgress();
    const { play } = this;
    const show = () => {
      if (play !== this.play) return;
      // The demo has no learner whose day could take the time.
      if (!model.params.isDemo) tools.learningTimerDelegate.startTimer();
      this.showings++;
      this.isHeld = false;
      runInAction(() => {
        model.isCheckingAnswer = false;
        const delegate = kind.createDelegate(asked.model, this.answers);
        model.currentQuestion = { key: this.showings, asked, delegate };
      });
      this.startCountdown();
    };
    if (model.currentQuestion) letLeave(model, show);
    else show();
  };

  private readonly holdClock = (isHeld: boolean): void => {
    if (isHeld === this.isHeld) return;
    this.isHeld = isHeld;
    if (isHeld) this.tools.timerDelegate.stopTimer();
    else this.runCountdown();
  };

  private readonly startCountdown = (): void => {
    if (!this.model.isTakeShortCut) return;
    this.tools.timerDelegate.stopAndResetTimer(config.courseGame.timePerQuestion);
    this.runCountdown();
  };

  /** With the time that is left. Only tests are against the clock. */
  private runCountdown(): void {
    const { currentQuestion, isTakeShortCut } = this.model;
    if (!isTakeShortCut || !currentQuestion || this.isPaused || this.isHeld) return;
    this.tools.timerDelegate.startTimer({
      onTimeUp: () => {
        if (currentQuestion !== this.model.currentQuestion) return;
        const { asked, delegate } = currentQuestion;
        if (!questionKinds[asked.mode]?.takeWaiting?.(delegate)) this.answers.handleAnswerInCorrect();
      },
    });
  }

  private finishGame(): void {
    const { model, tools } = this;
    const { isDemo, unitName: unit, courseName: course, lessonName: lesson } = model.params;
    tools.playGameWin();
    // The points follow, and take the time with them.
    tools.learningTimerDelegate.stopTimer(true);
    this.close();
    this.setPhase(model.isTakeShortCut ? "passed" : "result");
    if (isDemo) return;
    if (model.isTakeShortCut) RemoteLogger.logEvent("kest_shortcut_finish");
    else {
      const { totalPoint } = this.screen.rootStore.learningInfoStore.learningState;
      const { score: point } = model.gameStats;
      RemoteLogger.logEvent("kest_game_finish", { where: "course", totalPoint, point });
      RemoteLogger.logEvent("kest_lesson_finish_learning", { unit, course, lesson });
    }
    tools.results.saveResult();
    this.keepGrades(true);
    tools.results.setProgress();
    if (model.isTakeShortCut) void tools.finalExam.continueTakeShortCut();
  }

  private readonly stopTest = (): void => {
    this.close();
    this.setPhase("stopped");
  };

  private setQuestions(questions: readonly ObservableCourseGameQuestions[]): void {
    const { gameStats } = this.model;
    this.model.questions = questions;
    gameStats.totalQuestion = questions.length;
    gameStats.total = questions.reduce((sum, { steps }) => sum + steps, 0);
  }

  private fail(failure: Failure): void {
    runInAction(() => Object.assign(this.model, { failure, phase: "failed" }));
  }

  private setPhase(phase: PlayPhase): void {
    runInAction(() => {
      this.model.phase = phase;
    });
  }
}

/** The lesson has stopped for the question: it must hear that it goes on, however the dialog is closed. */
const confirmQuit = (dialogDelegate: DialogDelegate, onContinue: () => void, onQuit: () => void): void =>
  dialogDelegate.confirm({
    icon: Images.WONDER,
    title: strings.Are_you_sure,
    message: strings.quitPopupDesc,
    answer: strings.Quit,
    answerID: "CLOSE_DIALOG_BTN",
    onConfirm: onQuit,
    refusal: strings.Continue,
    refusalID: "OKAY_BTN",
    onRefuse: onContinue,
    closeOnTouchOutside: false,
    hidesCloseButton: true,
    onBackgroundPress: () => dialogDelegate.dismiss(onContinue),
  });

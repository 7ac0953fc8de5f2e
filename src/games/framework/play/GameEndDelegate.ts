import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Grade } from "@/core/enums/Grade";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { reportFailure } from "@/core/utils/reportFailure";
import type { GradeList } from "@/exercises/play/ObservableGradeListState";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import { isGoalCheckDue } from "@/gamification/goal-check/getGoalNews";
import { getGameUnits } from "@/gamification/learning/getGameUnits";
import { offerReminder } from "@/state/reminders/offerReminder";
import { GameTermsDelegate } from "./GameTermsDelegate";
import { type GradeSave, GradeSaver } from "./GradeSaver";
import { showReviewGrades } from "./showReviewGrades";

/** What every skill game does with its answers: it saves them, and leads on to the next play or out of the game. */
export abstract class GameEndDelegate<
  Question extends SkillQuestion,
  Screen extends SkillGameModel<Question> = SkillGameModel<Question>,
> extends GameTermsDelegate<Question, Screen> {
  /** Counts the plays, so that nothing of an earlier one goes on in the next. */
  protected play = 0;
  private readonly gradeSaver = new GradeSaver(this.screen, this.tools.countsDelegate);
  readonly saveGrades = this.gradeSaver.saveGrades;
  /** The play has ended, in whatever way. */
  private isCounted = false;

  /** Adds a grade to its list, and stores it at once: whoever leaves in the middle loses none. */
  protected giveGrade(skill: TypeSkillGame, grades: GradeList, vocabularyId: string, grade: Grade): void {
    const isFirst = !grades.has(vocabularyId);
    runInAction(() => grades.set(vocabularyId, grade));
    if (this.screen.gameStats.isPlayNotPoint) return;
    this.gradeSaver.keepGrade(this.tools.createSaveResultDelegate(skill), vocabularyId, grade, isFirst);
  }

  /** The points are counted once; the grades can be saved again when that has failed. */
  saveResult(): void {
    const { learningTimerDelegate } = this.tools;
    const { score, total } = this.screen.gameStats;
    const { section, names } = this.rules;
    learningTimerDelegate.checkMatchPoint({
      score,
      total,
      pointPerQuestion: config[section].scorePerWordFirst,
      game: names.points,
      where: "review",
    });
    learningTimerDelegate
      .updateLearningPoint(score, KeyLearningType.numGames, getGameUnits(total))
      .catch((failure) => reportFailure(failure, "points of a game"));
    this.countPlay();
  }

  /**
   * Counts the play once, with the grades that it has now, whatever the next one does with their lists. Without any,
   * nothing is written.
   */
  protected countPlay(): void {
    if (this.isCounted) return;
    this.isCounted = true;
    const { fetchVocabularyDelegate, createSaveResultDelegate } = this.tools;
    const { vocabularyList, gameStats } = this.screen;
    const saves = this.getGradesBySkill()
      .filter(([, grades]) => grades.size > 0)
      .map(([skill, given]): GradeSave => {
        const grades = new Map(given);
        if (!gameStats.isPlayNotPoint) return () => createSaveResultDelegate(skill).countLesson(grades);
        const played = new Map([...vocabularyList].filter(([vocabularyId]) => grades.has(vocabularyId)));
        return () => fetchVocabularyDelegate.saveResultNotPoint(played);
      });
    this.gradeSaver.keep(saves, !gameStats.isPlayNotPoint);
  }

  protected getGradesBySkill(): (readonly [TypeSkillGame, GradeList])[] {
    return [[this.rules.skill, this.screen.gradeListState.gradeList]];
  }

  /** @param answer what the learner did not know */
  showGameOverLightBox(title: string, answer?: string): void {
    const { screen } = this;
    const { gameStats, result } = screen;
    this.tools.navigatorDelegate.showLightBox(ScreenName.GAME_OVER_SCREEN, {
      correct: result.correctAttempts,
      inCorrect: result.incorrectAttempts,
      title,
      answer,
      saving: screen,
      saveAgain: this.saveGrades,
      score: gameStats.score,
      restart: this.restart,
      quit: this.quit,
    });
  }

  readonly showReviewGrades = (): void =>
    showReviewGrades(this.tools.navigatorDelegate, this.screen, this.gradeSaver, {
      skill: this.rules.skill,
      isReview: this.screen.gameStats.isPlayNotPoint,
      playNext: this.restartAndCheckShowResult,
      quit: () => this.quit(true),
    });

  readonly restart = (): void => {
    this.reset();
    this.startNextPlay();
  };

  /** A new play, by way of the daily goal when that has just been reached. */
  readonly restartAndCheckShowResult = (): void => {
    if (!isGoalCheckDue(this.tools.rootStore.learningInfoStore)) {
      this.restart();
      return;
    }
    this.reset();
    this.tools.navigatorDelegate.showModal(ScreenName.GOAL_CHECK_SCREEN, {
      onBack: () => this.startNextPlay(),
    });
  };

  /** Plays on with the due or the new terms before the others. */
  readonly reviewFirst = (priority: ReviewPriority): void => {
    this.priority = priority;
    this.restartAndCheckShowResult();
  };

  /** @param showsGoal leaves by way of the daily goal; anything but true leaves at once */
  readonly quit = (showsGoal?: boolean): void => {
    const { dialogDelegate, learningTimerDelegate, navigatorDelegate, params } = this.tools;
    const leave = () => {
      if (!this.leaveByAd()) navigatorDelegate.dismissScreen();
    };
    this.close();
    learningTimerDelegate.stopTimer();
    if (showsGoal === true) {
      dialogDelegate.dismiss();
      navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, {
        onBack: () => {
          params.closeOpener?.();
          leave();
        },
      });
      offerReminder(this.tools);
    } else dialogDelegate.dismiss(leave);
  };

  /** Whether an ad is due, which then leads out of the screen. Also asked by the back button. */
  leaveByAd(): boolean {
    return this.tools.adAfterLessonDelegate.handleShowAdOrGoogleConsentForm();
  }

  /** Nothing goes on once the screen is left. What was answered until then counts as a play. */
  close(): void {
    this.play++;
    this.tools.speaker.stop();
    if (this.getGradesBySkill().some(([, grades]) => grades.size > 0)) this.countPlay();
  }

  /** Back to the start, with the same word books. */
  protected reset(): void {
    const { screen, tools } = this;
    this.close();
    this.isCounted = false;
    runInAction(() => {
      const { timePerQuestion } = this.getTimeToPlay();
      screen.gradeListState.gradeList.clear();
      tools.timerDelegate.stopAndResetTimer(timePerQuestion);
      screen.gameState.reset(timePerQuestion);
      screen.result.reset();
      screen.counts = undefined;
      screen.gameStats.reset();
    });
    tools.dialogDelegate.dismiss();
  }

  /** Milliseconds: full points are given until the first time, none from the second on. */
  abstract getTimeToPlay(): { timeMaxPoint: number; timePerQuestion: number };

  /** Terms that were fetched before the grades are stored would come again, with their old levels. */
  private startNextPlay(): void {
    const { dialogDelegate, observer } = this.tools;
    dialogDelegate.dismiss(() =>
      observer.when(() => this.screen.saveState.get() !== ActivityState.ACTIVE, this.startGame),
    );
  }
}

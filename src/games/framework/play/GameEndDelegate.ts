import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Feedback } from "@/core/enums/Feedback";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import { isGoalCheckDue } from "@/gamification/goal-check/isGoalCheckDue";
import { GameTermsDelegate } from "./GameTermsDelegate";
import { gameScreenStyles } from "./gameScreenStyles";
import type { SkillGameModel, SkillQuestion } from "./SkillGameModel";
import { skillTable } from "./skillTable";

/** The last part of every skill game: it saves the result, and leads on to the next play or out of the game. */
export abstract class GameEndDelegate<
  Question extends SkillQuestion,
  Screen extends SkillGameModel<Question> = SkillGameModel<Question>,
> extends GameTermsDelegate<Question, Screen> {
  /** Counts the plays, so that nothing of an earlier one goes on in the next. */
  protected play = 0;

  /** The points are counted once; the grades can be saved again when that has failed. */
  saveResult(): void {
    const { learningTimerDelegate } = this.tools;
    const { score, total } = this.screen.gameStats;
    const { section, names } = this.rules;
    learningTimerDelegate.checkMatchPoint(
      score,
      total,
      config[section].scorePerWordFirst,
      0,
      names.points,
      "review",
    );
    learningTimerDelegate
      .updateLearningPoint(score)
      .catch((failure) => reportFailure(failure, "points of a game"));
    this.saveGrades();
  }

  readonly saveGrades = (): void => {
    const { saveResultDelegate, fetchVocabularyDelegate } = this.tools;
    const { vocabularyList, saveState, gameStats } = this.screen;
    const follow = (state: ActivityState) => () => runInAction(() => saveState.set(state));
    const callbacks = {
      onSaving: follow(ActivityState.ACTIVE),
      onSaveSucceeded: follow(ActivityState.INACTIVE),
      onSaveFailed: follow(ActivityState.ERROR),
    };
    if (gameStats.isPlayNotPoint) {
      fetchVocabularyDelegate.saveResultNotPoint(vocabularyList, callbacks);
      return;
    }
    saveResultDelegate.save(true, {
      ...callbacks,
      onSaveSucceeded: () => {
        callbacks.onSaveSucceeded();
        this.refreshDueAndNewCounts();
      },
    });
  };

  showGameOverLightBox(title: string): void {
    const { counts, gameStats, result } = this.screen;
    this.tools.navigatorDelegate.showLightBox(
      ScreenName.GAME_OVER_SCREEN,
      {
        correct: result.correctAttempts,
        inCorrect: result.incorrectAttempts,
        title,
        due: counts?.due ?? 0,
        new: counts?.new ?? 0,
        score: gameStats.score,
        restart: this.restart,
        quit: this.quit,
      },
      gameScreenStyles.lightBoxes,
    );
  }

  readonly showReviewFeedback = (): void => {
    const { vocabularyList, feedbackListState, gameStats } = this.screen;
    this.tools.navigatorDelegate.push(ScreenName.REVIEW_FEEDBACK_SCREEN, {
      lessonType: skillTable[this.rules.skill].lessonType,
      vocabularyList,
      isReview: gameStats.isPlayNotPoint,
      originalFeedbackList: feedbackListState.feedbackList,
      onSaveSucceeded: (feedbackList: Map<string, Feedback>) =>
        runInAction(() => feedbackListState.feedbackList.replace(feedbackList)),
      playNext: this.restartAndCheckShowResult,
      quit: () => this.quit(true),
    });
  };

  readonly restart = (): void => {
    this.reset();
    this.tools.dialogDelegate.dismiss(this.startGame);
  };

  /** A new play, by way of the daily goal when that has just been reached. */
  readonly restartAndCheckShowResult = (): void => {
    if (!isGoalCheckDue(this.tools.stores.learningInfoStore)) {
      this.restart();
      return;
    }
    this.reset();
    this.tools.navigatorDelegate.showModal(ScreenName.GOAL_CHECK_SCREEN, {
      onBack: () => this.tools.dialogDelegate.dismiss(this.startGame),
    });
  };

  /** Plays on with the due or the new terms before the others. */
  readonly reviewFirst = (priority: ReviewPriority): void => {
    this.priority = priority;
    this.restartAndCheckShowResult();
  };

  /** @param showsGoal leaves by way of the daily goal; anything but true leaves at once */
  readonly quit = (showsGoal?: boolean): void => {
    const { dialogDelegate, learningTimerDelegate, navigatorDelegate } = this.tools;
    const leave = () => navigatorDelegate.dismissScreen();
    this.close();
    learningTimerDelegate.stopTimer();
    if (showsGoal === true) {
      dialogDelegate.dismiss();
      navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: leave });
      dialogDelegate.showPopupNotiReminder();
    } else dialogDelegate.dismiss(leave);
  };

  /** Nothing goes on once the screen is left. */
  close(): void {
    this.play++;
    this.tools.speaker.stop();
  }

  /** Back to the start, with the same word books. */
  protected reset(): void {
    const { screen, tools } = this;
    this.close();
    runInAction(() => {
      const { timePerQuestion } = this.getTimeToPlay();
      screen.feedbackListState.feedbackList.clear();
      tools.timerDelegate.stopAndResetTimer(timePerQuestion);
      screen.gameState.reset(false, timePerQuestion, false, false);
      screen.result.reset();
      screen.gameStats.reset(0, 0, 0, 1);
    });
    tools.dialogDelegate.dismiss();
  }

  /** Milliseconds: full points are given until the first time, none from the second on. */
  abstract getTimeToPlay(): { timeMaxPoint: number; timePerQuestion: number };

  protected refreshDueAndNewCounts(): void {
    const { screen } = this;
    this.tools.countsDelegate.refreshDueAndNewCounts(screen.selectedCategoryNames, (due, newCount) =>
      runInAction(() => {
        screen.counts = { due, new: newCount };
      }),
    );
  }
}

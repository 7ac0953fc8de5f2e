import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Feedback } from "@/core/enums/Feedback";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { compareText } from "@/core/text/compareText";
import { reportFailure } from "@/core/utils/reportFailure";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import { skillTable } from "@/exercises/skills/skillTable";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";

/** How well a word of the lesson was known in one answer. */
export interface WordGrade {
  word: string;
  skill: TypeSkillGame;
  feedback: Feedback;
}

const lists = {
  [TypeSkillGame.SPEAKING]: "feedbackSpeakList",
  [TypeSkillGame.WRITING]: "feedbackWritingList",
  [TypeSkillGame.INPUT]: "feedbackInputList",
} as const;

const parser = new VocabularyExtraFieldParser();

/** Lets a lesson count as a review of those of its words that the learner has in the word book. */
export class SkillResultDelegate {
  private unsaved: readonly WordGrade[] = [];

  constructor(
    private readonly eventBus: EventBus,
    private readonly screen: ObservableCourseGameScreen,
    private readonly stores: Pick<RootStores, "setStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Called once, at the end of a play. */
  saveResult(grades: readonly WordGrade[]): void {
    this.unsaved = [...grades];
    runInAction(() => {
      this.screen.vocabularyList.clear();
      this.screen.feedbackListState = new ObservableFeedbackListState(observable.map());
    });
    void this.saveGrades();
  }

  /** Tries all that is not stored yet: a skill whose save fails does not hold back the others. */
  readonly saveGrades = async (): Promise<void> => {
    const { screen } = this;
    const setId = this.stores.setStore.currentSet?.setId;
    if (!setId || this.unsaved.length === 0 || screen.saveState === ActivityState.ACTIVE) return;
    this.setSaveState(ActivityState.ACTIVE);
    try {
      // After a failure the terms stay as they were before the lesson.
      if (screen.vocabularyList.size === 0) await this.fillLists(setId);
      const skills = [...new Set(this.unsaved.map(({ skill }) => skill))];
      const stored = await Promise.all(skills.map((skill) => this.save(skill)));
      this.unsaved = this.unsaved.filter(({ skill }) => !stored[skills.indexOf(skill)]);
    } catch (failure) {
      reportFailure(failure, "the words of a lesson");
    }
    this.setSaveState(this.unsaved.length > 0 ? ActivityState.ERROR : ActivityState.INACTIVE);
  };

  readonly showReviewFeedback = (): void => {
    const { vocabularyList, feedbackListState, observableCourseReview } = this.screen;
    this.navigatorDelegate.push(ScreenName.REVIEW_FEEDBACK_SCREEN, {
      lessonType: "spaced-repetition",
      vocabularyList,
      isReview: observableCourseReview.overDue,
      originalFeedbackList: feedbackListState.feedbackList,
      originalFeedbackSpeakList: feedbackListState.feedbackSpeakList,
      originalFeedbackWritingList: feedbackListState.feedbackWritingList,
      originalFeedbackInputList: feedbackListState.feedbackInputList,
      onSaveSucceeded: () => {},
    });
  };

  private async fillLists(setId: string): Promise<void> {
    const { unsaved: grades, screen } = this;
    const { vocabularyList } = await this.eventBus.request(
      ActionType.GAME__FETCH_PLAYED_VOCABULARY,
      { setId, termList: grades.map(({ word }) => word) },
      { outlivesScreen: true },
    );
    runInAction(() => {
      for (const term of vocabularyList) {
        if (term.vocabularyStatus !== VocabularyStatus.ACTIVE) continue;
        const { vocabularyTerm } = parser.parse(term.vocabularyText);
        for (const { skill, feedback } of grades.filter(({ word }) => compareText(word, vocabularyTerm))) {
          screen.vocabularyList.set(term.vocabularyId, term);
          screen.feedbackListState.feedbackList.set(term.vocabularyId, feedback);
          screen.feedbackListState[lists[skill]].set(term.vocabularyId, feedback);
        }
      }
    });
  }

  /** False when it has failed. */
  private async save(skill: TypeSkillGame): Promise<boolean> {
    const { vocabularyList, feedbackListState } = this.screen;
    const { setStore, userStore } = this.stores;
    const grades = feedbackListState[lists[skill]];
    if (grades.size === 0) return true;
    const archive = new AutoArchiveSettingsDelegate(userStore);
    const delegate = new skillTable[skill].SaveResultDelegate(
      this.eventBus,
      setStore,
      vocabularyList,
      grades,
      archive,
    );
    return new Promise((resolve) =>
      delegate.save(true, {
        onSaving() {},
        onSaveSucceeded: () => resolve(true),
        onSaveFailed: () => resolve(false),
      }),
    );
  }

  private setSaveState(saveState: ActivityState): void {
    runInAction(() => {
      this.screen.saveState = saveState;
    });
  }
}

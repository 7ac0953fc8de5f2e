import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { compareText } from "@/core/text/compareText";
import { normalizeText } from "@/core/text/normalizeText";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { type GradeList, ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { isSkillDue } from "@/exercises/skills/isSkillDue";
import { skillTable } from "@/exercises/skills/skillTable";
import type { WordGrade } from "@/state/course/CourseProgressRecord";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";

const lists = {
  [TypeSkillGame.SPEAKING]: "gradeSpeakList",
  [TypeSkillGame.WRITING]: "gradeWritingList",
  [TypeSkillGame.INPUT]: "gradeInputList",
} as const;
const skills = [TypeSkillGame.SPEAKING, TypeSkillGame.WRITING, TypeSkillGame.INPUT];

const REVIEWED = [VocabularyStatus.ACTIVE, VocabularyStatus.STARED];

const parser = new VocabularyExtraFieldParser();

/**
 * Lets a lesson count as a review of those of its words that the learner has in the word book, or saves after it. Each
 * answer is stored at once: whoever is called away in the middle loses none.
 */
export class SkillResultDelegate {
  /** By skill and word: the newer grade takes the place of the older one. */
  private readonly unsaved = new Map<string, WordGrade>();
  private readonly inTurn = createTurns();
  /** The skills of an ended play that are still to be counted as one. */
  private uncounted: readonly TypeSkillGame[] = [];

  constructor(
    private readonly eventBus: EventBus,
    private readonly screen: ObservableCourseGameScreen,
    private readonly stores: Pick<RootStores, "setStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Mostly of words that are not in the word book. */
  get waiting(): readonly WordGrade[] {
    return [...this.unsaved.values()];
  }

  /** @param grades also those that were waiting when the lesson was left */
  add(grades: readonly WordGrade[] = []): void {
    for (const grade of grades) this.unsaved.set(`${grade.skill} ${normalizeText(grade.word)}`, grade);
  }

  /** @param isLast the play has ended */
  saveResult(grades: readonly WordGrade[], isLast: boolean): void {
    this.add(grades);
    if (isLast) this.uncounted = skills;
    if (grades.length > 0 || isLast) void this.saveGrades();
  }

  /** A new play begins. Words that are not in the word book keep their grades: they may still be saved. */
  reset(): void {
    void this.inTurn(async () => {
      this.uncounted = [];
      runInAction(() => {
        this.screen.vocabularyList.clear();
        this.screen.gradeListState = new ObservableGradeListState(observable.map());
      });
    });
  }

  /** Tries all that is not stored yet: a grade whose save fails does not hold back the others. */
  readonly saveGrades = (): Promise<void> =>
    this.inTurn(async () => {
      const setId = this.stores.setStore.currentSet?.setId;
      if (!setId || (this.unsaved.size === 0 && this.uncounted.length === 0)) return;
      this.setSaveState(ActivityState.ACTIVE);
      const isSaved = await this.saveAll(setId).catch((failure) => {
        reportFailure(failure, "the words of a lesson");
        return false;
      });
      this.setSaveState(isSaved ? ActivityState.INACTIVE : ActivityState.ERROR);
    });

  readonly showReviewGrades = (): void => {
    const { vocabularyList, gradeListState, observableCourseReview } = this.screen;
    this.navigatorDelegate.push(ScreenName.REVIEW_GRADE_SCREEN, {
      lessonType: "spaced-repetition",
      initialInterval: this.initialInterval,
      vocabularyList,
      isReview: observableCourseReview.overDue,
      originalGradeList: gradeListState.gradeList,
      originalGradeSpeakList: gradeListState.gradeSpeakList,
      originalGradeWritingList: gradeListState.gradeWritingList,
      originalGradeInputList: gradeListState.gradeInputList,
      onSaveSucceeded: () => {},
    });
  };

  /** False when something has failed. */
  private async saveAll(setId: string): Promise<boolean> {
    const grades = [...this.unsaved];
    const terms = await this.fetchTerms(
      setId,
      grades.map(([, { word }]) => word),
    );
    const saves = grades.map(async ([key, grade]) => {
      const own = terms.filter(({ name }) => compareText(name, grade.word));
      const areSaved = await Promise.all(own.map(({ term }) => this.saveGrade(term, grade)));
      // A newer grade may have come meanwhile. One without a term waits for the word to be saved.
      if (own.length > 0 && areSaved.every(Boolean) && this.unsaved.get(key) === grade)
        this.unsaved.delete(key);
      return areSaved.every(Boolean);
    });
    const areSaved = await Promise.all(saves);
    const areCounted = await Promise.all(this.uncounted.map(this.countLesson));
    return [...areSaved, ...areCounted].every(Boolean);
  }

  private async fetchTerms(setId: string, termList: string[]): Promise<{ name: string; term: SavedTerm }[]> {
    if (termList.length === 0) return [];
    const { vocabularyList } = await this.eventBus.request(
      ActionType.GAME__FETCH_PLAYED_VOCABULARY,
      { setId, termList },
      { outlivesScreen: true },
    );
    return vocabularyList
      .filter(({ vocabularyStatus }) => REVIEWED.includes(vocabularyStatus))
      .map((term) => ({ name: parser.parse(term.vocabularyText).vocabularyTerm, term }));
  }

  private async saveGrade(stored: SavedTerm, { skill, feedback, gradedAt }: WordGrade): Promise<boolean> {
    const { vocabularyList, gradeListState } = this.screen;
    const { vocabularyId } = stored;
    const grades = gradeListState[lists[skill]];
    const term = vocabularyList.get(vocabularyId) ?? stored;
    if (!isSkillDue(skill, term, this.initialInterval)) return true;
    let counted: Partial<SavedTerm> | undefined;
    const given = { term, grade: feedback, gradedAt: new Date(gradedAt), isFirst: !grades.has(vocabularyId) };
    const isSaved = await this.ask((callbacks) =>
      this.createSaveResultDelegate(skill, grades).saveGrade(given, callbacks, ([state]) => {
        counted = state;
      }),
    );
    if (isSaved)
      runInAction(() => {
        vocabularyList.set(vocabularyId, { ...(vocabularyList.get(vocabularyId) ?? term), ...counted });
        gradeListState.gradeList.set(vocabularyId, feedback);
        grades.set(vocabularyId, feedback);
      });
    return isSaved;
  }

  private readonly countLesson = async (skill: TypeSkillGame): Promise<boolean> => {
    const grades = this.screen.gradeListState[lists[skill]];
    if (grades.size === 0) return true;
    const isCounted = await this.ask((callbacks) =>
      this.createSaveResultDelegate(skill, grades).countLesson(callbacks),
    );
    if (isCounted) this.uncounted = this.uncounted.filter((other) => other !== skill);
    return isCounted;
  };

  /** False when it has failed. */
  private ask(save: (callbacks: SaveCallbacks) => unknown): Promise<boolean> {
    return new Promise((resolve) =>
      save({
        onSaving() {},
        onSaveSucceeded: () => resolve(true),
        onSaveFailed: () => resolve(false),
      }),
    );
  }

  private createSaveResultDelegate(skill: TypeSkillGame, grades: GradeList) {
    const { setStore, userStore } = this.stores;
    const { vocabularyList } = this.screen;
    return new skillTable[skill].SaveResultDelegate(
      this.eventBus,
      setStore,
      vocabularyList,
      grades,
      userStore,
    );
  }

  private get initialInterval(): number {
    return new GameCommonSettingsDelegate(this.stores.setStore).getCurrentSettings().initialInterval;
  }

  private setSaveState(saveState: ActivityState): void {
    runInAction(() => {
      this.screen.saveState = saveState;
    });
  }
}

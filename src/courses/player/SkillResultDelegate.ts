import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { compareText } from "@/core/text/compareText";
import { normalizeText } from "@/core/text/normalizeText";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { type GradeList, ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { isSkillDue } from "@/exercises/skills/isSkillDue";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { WordGrade } from "@/state/course/CourseProgressRecord";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { skillTable } from "@/state/terms/skillTable";
import { isSameTerm } from "@/state/terms/writtenAnswers";
import type { PlayerScreen } from "./ObservableCourseGameScreen";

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

  constructor(private readonly screen: PlayerScreen) {}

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
    if (isLast) this.uncounted = Object.values(TypeSkillGame);
    if (grades.length > 0 || isLast) void this.saveGrades();
  }

  /** A new play begins. Words that are not in the word book keep their grades: they may still be saved. */
  reset(): void {
    void this.inTurn(async () => {
      this.uncounted = [];
      runInAction(() => {
        this.screen.observableScreen.vocabularyList.clear();
        this.screen.observableScreen.gradeListState = new ObservableGradeListState(observable.map());
      });
    });
  }

  /** Tries all that is not stored yet: a grade whose save fails does not hold back the others. */
  readonly saveGrades = (): Promise<void> =>
    this.inTurn(async () => {
      const setId = this.screen.rootStore.setStore.currentSet?.setId;
      if (!setId || (this.unsaved.size === 0 && this.uncounted.length === 0)) return;
      this.setSaveState(ActivityState.ACTIVE);
      const isSaved = await this.saveAll(setId).catch((failure) => {
        reportFailure(failure, "the words of a lesson");
        return false;
      });
      this.setSaveState(isSaved ? ActivityState.INACTIVE : ActivityState.ERROR);
    });

  readonly showReviewGrades = (): void => {
    const { vocabularyList, gradeListState, observableCourseReview } = this.screen.observableScreen;
    this.screen.navigatorDelegate.push(ScreenName.REVIEW_GRADE_SCREEN, {
      skill: TypeSkillGame.INPUT,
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
      const same = terms.filter(({ name }) => compareText(name, grade.word));
      const exact = same.filter(({ name }) => isSameTerm(name, grade.word));
      const own = exact.length > 0 ? exact : same;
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
    const { vocabularyList } = await this.screen.eventBus.request(
      ActionType.GAME__FETCH_PLAYED_VOCABULARY,
      { setId, termList },
      { outlivesScreen: true },
    );
    return vocabularyList
      .filter(({ vocabularyStatus }) => REVIEWED.includes(vocabularyStatus))
      .map((term) => ({ name: parser.parse(term.vocabularyText).vocabularyTerm, term }));
  }

  private async saveGrade(stored: SavedTerm, { skill, feedback, gradedAt }: WordGrade): Promise<boolean> {
    const { vocabularyList, gradeListState } = this.screen.observableScreen;
    const { vocabularyId } = stored;
    const grades = gradeListState[skillTable[skill].grades];
    const term = vocabularyList.get(vocabularyId) ?? stored;
    if (!isSkillDue(skill, term, this.screen.rootStore.setStore.currentSet)) return true;
    const given = { term, grade: feedback, gradedAt: new Date(gradedAt), isFirst: !grades.has(vocabularyId) };
    let counted: Partial<SavedTerm> | undefined;
    try {
      [counted] = await this.createSaveResultDelegate(skill, grades).saveGrade(given);
    } catch (caught) {
      // Reports a fault of the app itself.
      toFailure(caught);
      return false;
    }
    runInAction(() => {
      vocabularyList.set(vocabularyId, { ...(vocabularyList.get(vocabularyId) ?? term), ...counted });
      gradeListState.gradeList.set(vocabularyId, feedback);
      grades.set(vocabularyId, feedback);
    });
    return true;
  }

  private readonly countLesson = async (skill: TypeSkillGame): Promise<boolean> => {
    const grades = this.screen.observableScreen.gradeListState[skillTable[skill].grades];
    if (grades.size === 0) return true;
    try {
      await this.createSaveResultDelegate(skill, grades).countLesson();
    } catch (caught) {
      // Reports a fault of the app itself.
      toFailure(caught);
      return false;
    }
    this.uncounted = this.uncounted.filter((other) => other !== skill);
    return true;
  };

  private createSaveResultDelegate(skill: TypeSkillGame, grades: GradeList) {
    const { vocabularyList } = this.screen.observableScreen;
    return new SkillSaveResultDelegate(this.screen, skill, vocabularyList, grades);
  }

  private setSaveState(saveState: ActivityState): void {
    runInAction(() => {
      this.screen.observableScreen.saveState = saveState;
    });
  }
}

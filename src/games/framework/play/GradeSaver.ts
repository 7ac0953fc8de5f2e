import { type IObservableValue, type ObservableMap, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Grade } from "@/core/enums/Grade";
import type { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import type { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import type { SavedReviews } from "@/state/terms/ReviewRequests";
import type { SavedTerm } from "@/state/terms/SavedTerm";

/** Stores some grades of a play. */
export type GradeSave = () => Promise<void>;

interface SavingScreen {
  readonly vocabularyList: ObservableMap<string, SavedTerm>;
  readonly saveState: IObservableValue<ActivityState>;
  readonly selectedCategoryNames: readonly string[] | undefined;
  counts: DueAndNew | undefined;
}

interface Attempt {
  save: GradeSave;
  hasFailed: boolean;
  ended: Promise<void>;
}

/**
 * Stores the grades of a game or a lesson, each as soon as it is given: whoever is called away in the middle loses
 * none. The end adds what is only known then, tries again what has failed, and counts what is left to review.
 */
export class GradeSaver {
  /** What is not stored yet. The newer grade of a term takes the place of the older one. */
  private readonly unsaved = new Map<unknown, Attempt>();
  private movesLevels = false;

  constructor(
    private readonly screen: SavingScreen,
    private readonly countsDelegate: SkillCountsDelegate,
  ) {}

  /**
   * Stores a grade at once, as given now.
   *
   * @param isFirst the term has no grade of this play in this skill yet
   */
  keepGrade(
    saveResultDelegate: SkillSaveResultDelegate,
    vocabularyId: string,
    grade: Grade,
    isFirst: boolean,
  ): void {
    const term = this.screen.vocabularyList.get(vocabularyId);
    if (!term) return;
    const given = { term, grade, gradedAt: new Date(), isFirst };
    this.start(`${saveResultDelegate.skill} ${vocabularyId}`, async () =>
      this.takeStates(await saveResultDelegate.saveGrade(given)),
    );
  }

  /**
   * The play is over.
   *
   * @param movesLevels otherwise there is nothing new to count
   */
  keep(saves: readonly GradeSave[], movesLevels: boolean): void {
    this.movesLevels = movesLevels;
    for (const save of saves) this.start(save, save);
    void this.saveGrades();
  }

  /** Tries again all that has failed: one that fails again does not hold back the others. */
  readonly saveGrades = async (): Promise<void> => {
    const { saveState } = this.screen;
    if (saveState.get() === ActivityState.ACTIVE) return;
    runInAction(() => saveState.set(ActivityState.ACTIVE));
    for (const [key, { save, hasFailed }] of [...this.unsaved]) if (hasFailed) this.start(key, save);
    await Promise.all([...this.unsaved.values()].map(({ ended }) => ended));
    const hasFailed = this.unsaved.size > 0;
    runInAction(() => saveState.set(hasFailed ? ActivityState.ERROR : ActivityState.INACTIVE));
    if (!hasFailed) void this.refreshDueAndNewCounts();
  };

  async refreshDueAndNewCounts(): Promise<void> {
    const { screen, countsDelegate } = this;
    if (!this.movesLevels) return;
    const counts = await countsDelegate.refreshDueAndNewCounts(screen.selectedCategoryNames?.slice());
    if (counts)
      runInAction(() => {
        screen.counts = { due: counts.dueCount, new: counts.newCount };
      });
  }

  private start(key: unknown, save: GradeSave): void {
    const attempt: Attempt = { save, hasFailed: false, ended: Promise.resolve() };
    this.unsaved.set(key, attempt);
    attempt.ended = save().then(
      () => {
        if (this.unsaved.get(key) === attempt) this.unsaved.delete(key);
      },
      (caught) => {
        // Reports a fault of the app itself.
        toFailure(caught);
        attempt.hasFailed = true;
      },
    );
  }

  /** A corrected grade counts from where the first one did. */
  private takeStates(states: SavedReviews["terms"]): void {
    runInAction(() => {
      const { vocabularyList } = this.screen;
      for (const state of states) {
        const term = vocabularyList.get(state.vocabularyId);
        if (term) vocabularyList.set(state.vocabularyId, { ...term, ...state });
      }
    });
  }
}

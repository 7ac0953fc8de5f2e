import { type IObservableValue, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

/** Stores some grades of a play, and tells how that went. */
export type GradeSave = (callbacks: SaveCallbacks) => unknown;

interface SavingScreen {
  readonly saveState: IObservableValue<ActivityState>;
  readonly selectedCategoryNames: readonly string[] | undefined;
  counts: DueAndNew | undefined;
}

const attempt = (save: GradeSave) =>
  new Promise<boolean>((resolve) =>
    save({ onSaving() {}, onSaveSucceeded: () => resolve(true), onSaveFailed: () => resolve(false) }),
  );

/** Stores the grades at the end of a game or a lesson, and counts what is then left to review. */
export class GradeSaver {
  private unsaved: readonly GradeSave[] = [];
  private movesLevels = false;

  constructor(
    private readonly screen: SavingScreen,
    private readonly countsDelegate: SkillCountsDelegate,
  ) {}

  /** @param movesLevels otherwise there is nothing new to count */
  keep(saves: readonly GradeSave[], movesLevels: boolean): void {
    this.unsaved = saves;
    this.movesLevels = movesLevels;
    void this.saveGrades();
  }

  /** Tries all that is not stored yet: a skill whose save fails does not hold back the others. */
  readonly saveGrades = async (): Promise<void> => {
    const { saveState } = this.screen;
    if (saveState.get() === ActivityState.ACTIVE) return;
    runInAction(() => saveState.set(ActivityState.ACTIVE));
    const stored = await Promise.all(this.unsaved.map(attempt));
    this.unsaved = this.unsaved.filter((_, index) => !stored[index]);
    const hasFailed = this.unsaved.length > 0;
    runInAction(() => saveState.set(hasFailed ? ActivityState.ERROR : ActivityState.INACTIVE));
    if (!hasFailed) this.refreshDueAndNewCounts();
  };

  refreshDueAndNewCounts(): void {
    const { screen } = this;
    if (!this.movesLevels) return;
    this.countsDelegate.refreshDueAndNewCounts(screen.selectedCategoryNames?.slice(), (due, newCount) =>
      runInAction(() => {
        screen.counts = { due, new: newCount };
      }),
    );
  }
}

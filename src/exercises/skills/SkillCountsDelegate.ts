import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { LessonType } from "@/core/enums/LessonType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ReviewCounts } from "@/state/terms/ReviewRequests";

type OnCounts = (dueCount: number, newCount: number) => void;

/** Counts what there is to review with one skill in the current set. */
export abstract class SkillCountsDelegate {
  protected abstract readonly skill: `${LessonType}`;

  /** @param settingsDelegate knows how many hours level 1 waits; it is asked at each count */
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly settingsDelegate: { getCurrentSettings(): { initialInterval: number } },
  ) {}

  /** Drops a count that is still running and asks for a new one. */
  refreshDueAndNewCounts(categoryNames: readonly string[] | undefined, onCounts: OnCounts): void {
    this.clearDueAndNewCounts();
    this.fetchDueAndNewCounts(categoryNames, onCounts);
  }

  /** Without names all word books are counted. After a failure nothing is called: the known counts stay. */
  async fetchDueAndNewCounts(
    categoryNames: readonly string[] | undefined,
    onCounts: OnCounts,
  ): Promise<void> {
    let counts: ReviewCounts;
    try {
      counts = await this.eventBus.request(ActionType[`${this.skill}__FETCH_DUE_AND_NEW_COUNTS`], {
        setId: this.setStore.existingCurrentSetId,
        initialInterval: this.settingsDelegate.getCurrentSettings().initialInterval,
        categoryNames,
      });
    } catch {
      return;
    }
    onCounts(counts.dueCount, counts.newCount);
  }

  clearDueAndNewCounts(): void {
    this.eventBus.publish(createAction(ActionType[`${this.skill}__CLEAR_DUE_AND_NEW_COUNTS`], null));
  }
}

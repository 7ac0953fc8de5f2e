import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { ReviewCounts } from "@/state/terms/ReviewRequests";
import { skillTable } from "@/state/terms/skillTable";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

type Names = readonly string[] | undefined;

/** Counts what there is to review with one skill in the current set. */
export class SkillCountsDelegate {
  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">,
    private readonly skill: TypeSkillGame,
  ) {}

  /** Drops a count that is still running and asks for a new one. */
  refreshDueAndNewCounts(categoryNames: Names): Promise<ReviewCounts | undefined> {
    this.clearDueAndNewCounts();
    return this.fetchDueAndNewCounts(categoryNames);
  }

  /** Without names all word books are counted. Nothing after a failure: the known counts stay. */
  fetchDueAndNewCounts(categoryNames: Names): Promise<ReviewCounts | undefined> {
    const { eventBus, rootStore } = this.screen;
    const { lessonType } = skillTable[this.skill];
    return eventBus
      .request(ActionType[`${lessonType}__FETCH_DUE_AND_NEW_COUNTS`], {
        setId: rootStore.setStore.existingCurrentSetId,
        initialInterval: getInitialIntervals(rootStore.setStore.currentSet)[lessonType],
        categoryNames,
      })
      .catch(() => undefined);
  }

  clearDueAndNewCounts(): void {
    this.screen.eventBus.publish(
      createAction(ActionType[`${skillTable[this.skill].lessonType}__CLEAR_DUE_AND_NEW_COUNTS`], null),
    );
  }
}

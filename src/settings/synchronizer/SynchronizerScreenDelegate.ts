/*
 * Asks for a full sync by publishing one action for each value of SyncTask.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SyncTask } from "@/core/enums/SyncTask";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

export class SynchronizerScreenDelegate {
  constructor(private readonly screen: Pick<OpenScreen, "eventBus">) {}

  /** Uploads come before the downloads that could need them. */
  triggerSync = (): void => {
    // Object.values keeps the order of SyncTask's own members, so moving one there changes the
    // order here.
    for (const syncTask of Object.values(SyncTask))
      this.screen.eventBus.publish(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask }));
  };
}

import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SyncTask } from "@/core/enums/SyncTask";
import type { EventBus } from "@/core/events/EventBus";

export class SynchronizerScreenDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** Uploads come before the downloads that could need them. */
  triggerSync = (): void => {
    for (const syncTask of Object.values(SyncTask))
      this.eventBus.publish(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask }));
  };
}

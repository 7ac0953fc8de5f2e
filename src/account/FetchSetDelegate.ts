import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { SetRecord } from "@/state/set/ObservableSet";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

interface SetListAnswer {
  setList: SetRecord[];
}

interface FetchAllCallbacks {
  onFetchingAll?(): void;
  onFetchAllSucceeded(setList: SetRecord[]): void;
  onFetchAllFailed(failure: Failure): void;
}

/** Reads the learner's sets. */
export class FetchSetDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** A learner without any set gets the given one. */
  fetchAllSets(set: SetRecord | undefined, callbacks: FetchAllCallbacks): void {
    this.eventBus.pubsub(
      createAction(ActionType.SET__FETCH_ALL, { set }),
      group(
        on(ActionType.SET__FETCHING_ALL, () => callbacks.onFetchingAll?.()),
        once(ActionType.SET__FETCH_ALL_SUCCEEDED, ({ setList }: SetListAnswer) =>
          callbacks.onFetchAllSucceeded(setList),
        ),
        once(ActionType.SET__FETCH_ALL_FAILED, (failure: Failure) => callbacks.onFetchAllFailed(failure)),
      ),
    );
  }
}

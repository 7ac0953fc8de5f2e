/*
 * Requests the learner's sets over the event bus and reports through callbacks instead of a
 * promise. `onFetchingAll` may be called several times, once for each notice of progress; then
 * either the list or a `Failure` follows.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { SetRecord } from "@/state/set/ObservableSet";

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
    // Both handlers stand in one `then`, so an error thrown by `onFetchAllSucceeded` is not
    // reported as a failed fetch.
    this.eventBus
      .request(ActionType.SET__FETCH_ALL, { set }, { onProgress: () => callbacks.onFetchingAll?.() })
      .then(
        ({ setList }) => callbacks.onFetchAllSucceeded(setList),
        (caught) => callbacks.onFetchAllFailed(toFailure(caught)),
      );
  }
}

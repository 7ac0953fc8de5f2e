import { observable } from "mobx";
import { ObservableStore } from "./ObservableStore";

export class ObservableSyncStore extends ObservableStore {
  @observable accessor currentState: "SYNCING" | "NOT_SYNCING" = "NOT_SYNCING";
  @observable accessor isSyncVocabulary = false;
  /**
   * The last round that ended left something undone: there was no network, a task failed, or the server did not take
   * a change. It keeps its value while the next round runs.
   */
  @observable accessor hasFailed = false;

  override reset(other: ObservableSyncStore): void {
    this.currentState = other.currentState;
    this.isSyncVocabulary = other.isSyncVocabulary;
    this.hasFailed = other.hasFailed;
  }
}

/*
 * Holds the observable state of syncing; a reset copies both values from another store, so this
 * instance and its observers stay in place.
 */
import { observable } from "mobx";
import { ObservableStore } from "../store/ObservableStore";

export class ObservableSyncStore extends ObservableStore {
  @observable accessor currentState: "SYNCING" | "NOT_SYNCING" = "NOT_SYNCING";
  @observable accessor isSyncVocabulary = false;

  override reset(other: ObservableSyncStore): void {
    this.currentState = other.currentState;
    this.isSyncVocabulary = other.isSyncVocabulary;
  }
}

import { type ObservableMap, observable, observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";

/** A place in a video where the word is spoken, as the service answers it. */
export interface WordHuntHit {
  _id: string;
  [field: string]: unknown;
}

export class ObservableWordHuntStore extends ObservableStore {
  /** By `_id`, in the order of the answers; null while a new search starts. */
  @observableRef accessor list: ObservableMap<string, WordHuntHit> | null = null;
  @observable accessor total = 0;
  /** Where the next page starts. */
  @observable accessor lastCursor = "";
  @observable accessor text = "";
  /** The rest of the hits in one video. */
  @observableRef accessor moreHits: Readonly<Record<string, unknown>> | null = null;

  override reset(other: ObservableWordHuntStore): void {
    this.list = other.list;
    this.total = other.total;
    this.lastCursor = other.lastCursor;
    this.text = other.text;
    this.moreHits = other.moreHits;
  }
}

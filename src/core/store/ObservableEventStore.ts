import { observable, observableRef } from "mobx";
import { ObservableStore } from "./ObservableStore";

export interface ErrorRecord {
  data: unknown;
  /** ISO 8601. */
  created: string;
}

const MAX_ERRORS = 500;

/** What went wrong in this run, for the report that a learner may send to the developers. */
export class ObservableEventStore extends ObservableStore {
  /** Newest first. */
  @observableRef accessor errorList: readonly ErrorRecord[] = [];
  /** Whether the list has been sent since its last new record. */
  @observable accessor isSendToDevelop = false;

  add(data: unknown): void {
    this.isSendToDevelop = false;
    this.errorList = [{ data, created: new Date().toISOString() }, ...this.errorList].slice(0, MAX_ERRORS);
  }

  override reset(other: ObservableEventStore): void {
    this.errorList = other.errorList;
    this.isSendToDevelop = other.isSendToDevelop;
  }
}

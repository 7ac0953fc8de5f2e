/*
 * Keeps up to three entries from one look-up, together with its progress and error code. Each part
 * is observable by itself, so a component redraws only for the parts it has read.
 */
import { action, type IObservableValue, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ErrorCode } from "@/core/enums/ErrorCode";
import type { ObservableDictionaryEntry } from "@/state/dictionary/ObservableDictionaryEntry";

/** The dictionary entry that a picker shows, and how far its look-up is. */
export class ObservableDictionaryEntryState {
  /**
   * Only replacing the entry is tracked by this field, not changes within it.
   */
  @observableRef accessor dictionaryEntry: ObservableDictionaryEntry | null = null;
  @observableRef accessor traditionalEntry: ObservableDictionaryEntry | null = null;
  @observableRef accessor masculineEntry: ObservableDictionaryEntry | null = null;
  readonly fetchState: IObservableValue<ActivityState> = observable.box<ActivityState>(
    ActivityState.INACTIVE,
  );
  readonly fetchError: IObservableValue<ErrorCode | undefined> = observable.box<ErrorCode | undefined>();

  /**
   * As one action, the five changes reach observers together, never half cleared.
   */
  @action reset(): void {
    this.dictionaryEntry = null;
    this.traditionalEntry = null;
    this.masculineEntry = null;
    this.fetchState.set(ActivityState.INACTIVE);
    this.fetchError.set(undefined);
  }
}

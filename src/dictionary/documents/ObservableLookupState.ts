import { action, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";

/** What was found of a word, and how far its look-up is. */
export class ObservableLookupState<Found> {
  @observableRef accessor found: Found | null = null;
  @observable accessor translateState = ActivityState.INACTIVE;
  @observable accessor translateError: string | undefined;

  @action reset(): void {
    this.found = null;
    this.translateState = ActivityState.INACTIVE;
    this.translateError = undefined;
  }
}

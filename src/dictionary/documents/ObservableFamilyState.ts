import { action, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { WordFamily } from "./DictionaryDocument";

/** The family of a word, and how far the look-up is. */
export class ObservableFamilyState {
  @observableRef accessor family: WordFamily | null = null;
  @observable accessor translateState = ActivityState.INACTIVE;
  @observable accessor translateError: string | undefined;

  @action reset(): void {
    this.family = null;
    this.translateState = ActivityState.INACTIVE;
    this.translateError = undefined;
  }
}

/*
 * Keeps one look-up's translation, slang and picture choice together, each with its own progress
 * or error where it has one, so that a single reset clears them all.
 */
import { action, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { SlangMeaning } from "../translation/fetchSlangDefinitions";
import { ObservablePictureChoice } from "./ObservablePictureChoice";
import type { ObservableTranslateFull } from "./ObservableTranslateFull";

/** The translation that a screen shows, and how far it is. */
export class ObservableTranslateFullListState {
  /**
   * Observed by reference: assigning another object notifies observers, changing a field inside it
   * does not do so through this property.
   */
  @observableRef accessor translates: ObservableTranslateFull | null = null;
  @observable accessor translateState = ActivityState.INACTIVE;
  @observable accessor translateError: string | undefined;
  @observableRef accessor slang: { original: string; translations: readonly SlangMeaning[] } | null = null;
  @observable accessor isSlangLoading = false;
  @observableRef accessor selectImage = new ObservablePictureChoice();

  /**
   * Being an action, it lets observers see the cleared state only as a whole.
   */
  @action reset(): void {
    this.translates = null;
    this.translateState = ActivityState.INACTIVE;
    this.translateError = undefined;
    this.slang = null;
    this.isSlangLoading = false;
    this.selectImage = new ObservablePictureChoice();
  }
}

/*
 * Holds the suggestions, whether they show and how far the search is, as three separate values
 * that its users must keep in step.
 */
import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";

/** The lines under a search box. */
export class ObservableSuggestState {
  @observableRef accessor suggestList: readonly ObservableSuggestItem[] = [];
  @observable accessor showSuggest = false;
  @observable accessor searchState = ActivityState.INACTIVE;
}

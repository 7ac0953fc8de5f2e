import { type IObservableValue, type ObservableMap, observable } from "mobx";
import type { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { NextReviewData } from "../sheet/NextReviewData";
import type { ObservableReviewGradeBarState } from "../sheet/ObservableReviewGradeBarState";

/** Where the grades of a game are changed, one term after the other. */
export class ObservableEditReviewGradeScreen extends ObservableScreen {
  /** Empty while no term is selected. */
  readonly selectedVocabularyId: IObservableValue<string> = observable.box("");

  constructor(
    readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    readonly gradeListState: ObservableGradeListState,
    readonly allNextReviewData: ObservableMap<string, NextReviewData>,
    readonly reviewGradeBarState: ObservableReviewGradeBarState,
  ) {
    super();
  }
}

/*
 * Holds the state of the grade editing screen: the terms, their grades, their next reviews, the
 * feedback bar and the one term selected. The terms are a read-only map, while the grades and
 * reviews are observable and change during editing. The delegate sets and clears the selection.
 */
import { type IObservableValue, type ObservableMap, observable } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTopBar } from "@/ui-framework/models/ObservableTopBar";
import type { NextReviewData } from "../grades/NextReviewData";
import type { ObservableReviewFeedbackBarState } from "../grades/ObservableReviewFeedbackBarState";

/** Where the grades of a game are changed, one term after the other. */
export class ObservableEditReviewFeedbackScreen extends ObservableScreen {
  /** Empty while no term is selected. */
  readonly selectedVocabularyId: IObservableValue<string> = observable.box("");

  /**
   * The first four parameters become fields of the model.
   */
  constructor(
    readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    readonly feedbackListState: ObservableFeedbackListState,
    readonly allNextReviewData: ObservableMap<string, NextReviewData>,
    readonly reviewFeedbackBarState: ObservableReviewFeedbackBarState,
    componentId: string,
    screenName: ScreenName,
    topBar: ObservableTopBar | null,
  ) {
    // Just these three go to the base class. The factory passes null as the top bar.
    super(componentId, screenName, topBar);
  }
}

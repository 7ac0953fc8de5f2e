import type { ObservableMap } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTopBar } from "@/ui-framework/models/ObservableTopBar";
import type { NextReviewData } from "../grades/NextReviewData";

type NextReviews = ObservableMap<string, NextReviewData>;

/** The terms of a game with their grades. All maps go by the term's id. */
export class ObservableReviewFeedbackScreen extends ObservableScreen {
  /**
   * @param isReview played without points: the grades cannot be changed
   * @param speakNextReviewData this one and the two after it serve games that train several skills
   */
  constructor(
    readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    readonly isReview: boolean,
    readonly feedbackListState: ObservableFeedbackListState,
    readonly allNextReviewData: NextReviews,
    readonly speakNextReviewData: NextReviews,
    readonly writeNextReviewData: NextReviews,
    readonly inputNextReviewData: NextReviews,
    componentId: string,
    screenName: ScreenName,
    topBar: ObservableTopBar | null,
  ) {
    super(componentId, screenName, topBar);
  }
}

/*
 * Opens the feedback screen on top of a play and brings the learner's changes back into it. The
 * play's own map of grades is handed over, refilled in place after a save, and then the due and
 * new counts are refreshed.
 */
import { runInAction } from "mobx";
import type { Feedback } from "@/core/enums/Feedback";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ScreenParams } from "@/ui-framework/containers/ScreenParams";
import type { GradeSaver } from "./GradeSaver";

type Params = ScreenParams[ScreenName.REVIEW_FEEDBACK_SCREEN];

/** Lists the terms of a play with their grades. Those that the learner changes there become the play's own. */
export function showReviewFeedback(
  navigatorDelegate: NavigatorDelegate,
  screen: Pick<Params, "vocabularyList"> & { feedbackListState: ObservableFeedbackListState },
  gradeSaver: GradeSaver,
  params: Pick<Params, "title" | "lessonType" | "initialInterval" | "isReview" | "playNext" | "quit">,
): void {
  // Held for the callback below: the same map is refilled later, so whoever observes it sees the
  // changes.
  const { feedbackList } = screen.feedbackListState;
  navigatorDelegate.push(ScreenName.REVIEW_FEEDBACK_SCREEN, {
    ...params,
    vocabularyList: screen.vocabularyList,
    originalFeedbackList: feedbackList,
    onSaveSucceeded: (changed: Map<string, Feedback>) => {
      // `changed` must be the whole list, as `replace` drops what it lacks: if the play has A and
      // B and only A comes back, B loses its grade.
      runInAction(() => feedbackList.replace(changed));
      gradeSaver.refreshDueAndNewCounts();
    },
  });
}

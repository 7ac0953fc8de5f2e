import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The grades of a play, to be looked through and corrected. */
export const feedbackScreens: ScreenContainerTable = {
  [ScreenName.REVIEW_FEEDBACK_SCREEN]: async () =>
    (await import("./list/ReviewFeedbackScreenContainer")).ReviewFeedbackScreenContainer,
  [ScreenName.EDIT_REVIEW_FEEDBACK_SCREEN]: async () =>
    (await import("./edit/EditReviewFeedbackScreenContainer")).EditReviewFeedbackScreenContainer,
};

import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The grades of a play, to be looked through and corrected. */
export const gradeScreens: ScreenContainerTable = {
  [ScreenName.REVIEW_GRADE_SCREEN]: async () =>
    (await import("./list/ReviewGradeScreen")).ReviewGradeScreenContainer,
  [ScreenName.EDIT_REVIEW_GRADE_SCREEN]: async () =>
    (await import("./edit/EditReviewGradeScreen")).EditReviewGradeScreenContainer,
};

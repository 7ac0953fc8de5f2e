/*
 * Passes a rating to the event bus and tells the learner how it went, by a toast or by a dialog.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showToast } from "@/ui-framework/messages/messages";
import { courseStrings } from "../courseStrings";
import type { LessonRating } from "./GoogleSheetAdapter";

/** Sends what a learner thinks of a lesson. */
export class GgSheetApiDelegate {
  constructor(private readonly screen: Pick<ScreenTools, "eventBus" | "dialogDelegate">) {}

  /**
   * The promise resolves even when the request fails, since the failure ends in the dialog; a
   * caller cannot tell the two apart.
   */
  readonly ratingLesson = async (rating: LessonRating): Promise<void> => {
    try {
      const { success } = await this.screen.eventBus.request(ActionType.API_GG_SHEET__RATE_LESSION, rating);
      if (success) showToast(courseStrings.ratingSuccess);
    } catch (caught) {
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
    }
  };
}

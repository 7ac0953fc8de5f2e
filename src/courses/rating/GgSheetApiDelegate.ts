import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showToast } from "@/ui-framework/messages/messages";
import { courseStrings } from "../courseStrings";
import type { LessonRating } from "./LessonRating";

/** Sends what a learner thinks of a lesson. */
export class GgSheetApiDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
  ) {}

  readonly ratingLesson = async (rating: LessonRating): Promise<void> => {
    try {
      const { success } = await this.eventBus.request(ActionType.API_GG_SHEET__RATE_LESSION, rating);
      if (success) showToast(courseStrings.ratingSuccess);
    } catch (caught) {
      this.dialogDelegate.showSaveFailedDialog(toFailure(caught));
    }
  };
}

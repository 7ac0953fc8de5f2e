import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { showToast } from "@/ui-framework/messages/messages";
import { courseStrings } from "../courseStrings";
import type { LessonRating } from "./LessonRating";

/** Sends what a learner thinks of a lesson. */
export class GgSheetApiDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
  ) {}

  readonly rattingLession = (rating: LessonRating): void => {
    this.eventBus.pubsub(
      createAction(ActionType.API_GG_SHEET__RATE_LESSION, rating),
      group(
        once(ActionType.API_GG_SHEET__RATE_LESSION_SUCCEEDED, ({ success }: { success: boolean }) => {
          if (success) showToast(courseStrings.ratingSuccess);
        }),
        once(ActionType.API_GG_SHEET__RATE_LESSION_FAILED, (failure: Failure) =>
          this.dialogDelegate.showSaveFailedDialog(failure),
        ),
      ),
    );
  };
}

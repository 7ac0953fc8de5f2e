/*
 * Answers the rating request by calling the adapter, and declares the payload types of the request
 * and of its success action.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import type { GoogleSheetAdapter, LessonRating } from "./GoogleSheetAdapter";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.API_GG_SHEET__RATE_LESSION]: LessonRating;
    [ActionType.API_GG_SHEET__RATE_LESSION_SUCCEEDED]: { success: boolean };
  }
}

export class GoogleSheetSaga extends ProtectedSaga {
  constructor(private readonly adapter: GoogleSheetAdapter) {
    super();
  }

  /**
   * The adapter returns true or throws, so a success of false does not arise here; a failed form
   * post leaves the handler as a rejection.
   */
  run() {
    return [
      serve(
        {
          request: ActionType.API_GG_SHEET__RATE_LESSION,
          progress: ActionType.API_GG_SHEET__RATTING_LESSION,
        },
        async (rating) => ({ success: await this.adapter.ratingLesson(rating) }),
      ),
    ];
  }
}

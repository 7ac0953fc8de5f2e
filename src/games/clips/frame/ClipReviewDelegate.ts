import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Feedback } from "@/core/enums/Feedback";
import type { EventBus } from "@/core/events/EventBus";
import { once } from "@/core/events/once";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { SpacedRepetitionSaveResultDelegate } from "../../framework/skills/SpacedRepetitionSaveResultDelegate";

/** Keeps how well the learner knows a clip, which is a term of its clip book. */
export class ClipReviewDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly autoArchiveSettingsDelegate: Pick<AutoArchiveSettingsDelegate, "getCurrentSettings">,
  ) {}

  /** A clip that has been deleted meanwhile is not graded. */
  save(cutClipId: string, grade: Feedback): void {
    this.eventBus.pubsub(
      createAction(ActionType.VIDEO__BY_ID_FETCH, { id: cutClipId }),
      once(ActionType.VIDEO__BY_ID_FETCH_SUCCEEDED, ({ vocabulary }: { vocabulary?: SavedTerm }) => {
        if (!vocabulary) return;
        const { vocabularyId } = vocabulary;
        new SpacedRepetitionSaveResultDelegate(
          this.eventBus,
          this.setStore,
          new Map([[vocabularyId, vocabulary]]),
          new Map([[vocabularyId, grade]]),
          this.autoArchiveSettingsDelegate,
        ).save(false, {
          onSaving() {},
          onSaveSucceeded() {},
          onSaveFailed: ({ error }) => reportFailure(error, "grade of a clip"),
        });
      }),
    );
  }
}

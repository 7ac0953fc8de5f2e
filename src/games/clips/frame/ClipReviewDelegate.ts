import { ActionType } from "@/core/actions/ActionType";
import type { Grade } from "@/core/enums/Grade";
import type { EventBus } from "@/core/events/EventBus";
import { reportFailure } from "@/core/utils/reportFailure";
import { SpacedRepetitionSaveResultDelegate } from "@/exercises/skills/SpacedRepetitionSaveResultDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { SettingsOf } from "@/state/user/ObservableUserStore";

/** Keeps how well the learner knows a clip, which is a term of its clip book. */
export class ClipReviewDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly userStore: SettingsOf<"globalAutoArchive">,
  ) {}

  /** A clip that has been deleted meanwhile is not graded. */
  async save(cutClipId: string, grade: Grade): Promise<void> {
    let vocabulary: SavedTerm | undefined;
    try {
      ({ vocabulary } = await this.eventBus.request(ActionType.VIDEO__BY_ID_FETCH, { id: cutClipId }));
    } catch (caught) {
      reportFailure(caught, "grade of a clip");
      return;
    }
    if (!vocabulary) return;
    const { vocabularyId } = vocabulary;
    await new SpacedRepetitionSaveResultDelegate(
      this.eventBus,
      this.setStore,
      new Map([[vocabularyId, vocabulary]]),
      new Map([[vocabularyId, grade]]),
      this.userStore,
    ).save(false, {
      onSaving() {},
      onSaveSucceeded() {},
      onSaveFailed: ({ error }) => reportFailure(error, "grade of a clip", true),
    });
  }
}

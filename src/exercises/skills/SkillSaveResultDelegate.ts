import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { Feedback } from "@/core/enums/Feedback";
import type { LessonType } from "@/core/enums/LessonType";
import type { EventBus } from "@/core/events/EventBus";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

/** Saves the grades of a play as the terms' new levels in one skill. */
export abstract class SkillSaveResultDelegate {
  protected abstract readonly skill: `${LessonType}`;

  /** Both maps go by the term's id, and are read when the result is saved. */
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    private readonly feedbackList: ReadonlyMap<string, Feedback>,
    private readonly autoArchiveSettingsDelegate: { getCurrentSettings(): AutoArchiveSettings },
  ) {}

  /**
   * @param recordLessonResult the play counts as a lesson; false for grades that are corrected afterwards
   * @param feedbackList in place of the game's own
   */
  async save(
    recordLessonResult: boolean,
    callbacks: SaveCallbacks,
    feedbackList: ReadonlyMap<string, Feedback> | null = null,
  ): Promise<void> {
    try {
      await this.eventBus.request(
        ActionType[`${this.skill}__SAVE_RESULT`],
        {
          setId: this.setStore.existingCurrentSetId,
          vocabularyList: this.vocabularyList,
          feedbackList: feedbackList ?? this.feedbackList,
          autoArchiveSettings: this.autoArchiveSettingsDelegate.getCurrentSettings(),
          recordLessonResult,
        },
        { onProgress: () => callbacks.onSaving() },
      );
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    }
    callbacks.onSaveSucceeded();
  }
}

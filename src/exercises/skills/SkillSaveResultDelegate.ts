import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { Grade } from "@/core/enums/Grade";
import type { LessonType } from "@/core/enums/LessonType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedReviews, SaveReviewsRequest } from "@/state/terms/ReviewRequests";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { SettingsOf } from "@/state/user/ObservableUserStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

/** A grade that is stored while the play goes on. */
export interface GivenGrade {
  /** As it was before the play. */
  term: SavedTerm;
  grade: Grade;
  gradedAt: Date;
  /** Otherwise it takes the place of an earlier one of the same play. */
  isFirst: boolean;
}

type Way = Pick<SaveReviewsRequest, "recordLessonResult" | "gradedAt" | "isFirstGrade" | "isStored">;

/** Saves the grades of a play as the terms' new levels in one skill. */
export abstract class SkillSaveResultDelegate {
  abstract readonly skill: `${LessonType}`;

  /** Both maps go by the term's id, and are read when the result is saved. */
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    private readonly gradeList: ReadonlyMap<string, Grade>,
    private readonly userStore: SettingsOf<"globalAutoArchive">,
  ) {}

  /**
   * @param recordLessonResult the play counts as a lesson; false for grades that are corrected afterwards
   * @param gradeList in place of the game's own
   */
  save(
    recordLessonResult: boolean,
    callbacks: SaveCallbacks,
    gradeList: ReadonlyMap<string, Grade> | null = null,
  ): Promise<void> {
    return this.request({ recordLessonResult }, callbacks, gradeList ?? this.gradeList);
  }

  /** @param onCounted hears what a first grade has counted from: the term may have changed since the play began */
  saveGrade(
    { term, grade, gradedAt, isFirst }: GivenGrade,
    callbacks: SaveCallbacks,
    onCounted: (terms: SavedReviews["terms"]) => void,
  ): Promise<void> {
    const way = { recordLessonResult: false, gradedAt, isFirstGrade: isFirst };
    const { vocabularyId } = term;
    const terms = new Map([[vocabularyId, term]]);
    return this.request(way, callbacks, new Map([[vocabularyId, grade]]), terms, onCounted);
  }

  /** Counts a play whose grades are stored already. */
  countLesson(callbacks: SaveCallbacks, gradeList = this.gradeList): Promise<void> {
    return this.request({ recordLessonResult: true, isStored: true }, callbacks, gradeList);
  }

  private async request(
    way: Way,
    callbacks: SaveCallbacks,
    gradeList: ReadonlyMap<string, Grade>,
    vocabularyList = this.vocabularyList,
    onCounted?: (terms: SavedReviews["terms"]) => void,
  ): Promise<void> {
    try {
      const saved = await this.eventBus.request(
        ActionType[`${this.skill}__SAVE_RESULT`],
        {
          setId: this.setStore.existingCurrentSetId,
          vocabularyList,
          gradeList,
          autoArchiveSettings: this.userStore.settings.globalAutoArchive,
          ...way,
        },
        { onProgress: () => callbacks.onSaving() },
      );
      if (saved) onCounted?.(saved.terms);
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    }
    callbacks.onSaveSucceeded();
  }
}

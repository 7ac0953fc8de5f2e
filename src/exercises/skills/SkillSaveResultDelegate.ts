import { ActionType } from "@/core/actions/ActionType";
import type { Grade } from "@/core/enums/Grade";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { SavedReviews, SaveReviewsRequest } from "@/state/terms/ReviewRequests";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { skillTable } from "@/state/terms/skillTable";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** A grade that is stored while the play goes on. */
export interface GivenGrade {
  /** As it was before the play. */
  term: SavedTerm;
  grade: Grade;
  gradedAt: Date;
  /** Otherwise it takes the place of an earlier one of the same play. */
  isFirst: boolean;
}

type Way = Partial<SaveReviewsRequest> & Pick<SaveReviewsRequest, "recordLessonResult" | "gradeList">;

/** Saves the grades of a play as the terms' new levels in one skill. */
export class SkillSaveResultDelegate {
  /** Both maps go by the term's id, and are read when the result is saved. */
  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">,
    readonly skill: TypeSkillGame,
    private readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    private readonly gradeList: ReadonlyMap<string, Grade>,
  ) {}

  /**
   * @param recordLessonResult the play counts as a lesson; false for grades that are corrected afterwards
   * @param gradeList in place of the game's own
   */
  async save(recordLessonResult: boolean, gradeList = this.gradeList): Promise<void> {
    await this.request({ recordLessonResult, gradeList });
  }

  /** Answers what a first grade has counted from: the term may have changed since the play began. */
  async saveGrade({ term, grade, gradedAt, isFirst }: GivenGrade): Promise<SavedReviews["terms"]> {
    const { vocabularyId } = term;
    const saved = await this.request({
      recordLessonResult: false,
      gradedAt,
      isFirstGrade: isFirst,
      vocabularyList: new Map([[vocabularyId, term]]),
      gradeList: new Map([[vocabularyId, grade]]),
    });
    return saved?.terms ?? [];
  }

  /** Counts a play whose grades are stored already. */
  async countLesson(gradeList = this.gradeList): Promise<void> {
    await this.request({ recordLessonResult: true, isStored: true, gradeList });
  }

  private request(way: Way) {
    const { eventBus, rootStore } = this.screen;
    const { lessonType } = skillTable[this.skill];
    return eventBus.request(ActionType[`${lessonType}__SAVE_RESULT`], {
      setId: rootStore.setStore.existingCurrentSetId,
      initialInterval: getInitialIntervals(rootStore.setStore.currentSet)[lessonType],
      vocabularyList: this.vocabularyList,
      autoArchiveSettings: rootStore.userStore.settings.globalAutoArchive,
      ...way,
    });
  }
}

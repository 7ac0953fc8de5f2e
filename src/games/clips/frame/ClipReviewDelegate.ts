/*
 * Grades a clip by fetching the saved term that stands for it and passing that term with its grade
 * to the saving code of the skill exercises. A failure in either step is reported here, so the
 * caller is not told of it.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { Grade } from "@/core/enums/Grade";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { reportFailure } from "@/core/utils/reportFailure";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** Keeps how well the learner knows a clip, which is a term of its clip book. */
export class ClipReviewDelegate {
  constructor(private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">) {}

  /** A clip that has been deleted meanwhile is not graded. */
  async save(cutClipId: string, grade: Grade): Promise<void> {
    let vocabulary: SavedTerm | undefined;
    try {
      ({ vocabulary } = await this.screen.eventBus.request(ActionType.VIDEO__BY_ID_FETCH, { id: cutClipId }));
    } catch (caught) {
      reportFailure(caught, "grade of a clip");
      return;
    }
    if (!vocabulary) return;
    const { vocabularyId } = vocabulary;
    // Both maps hold a single entry under the same id, which ties the grade to its term.
    const saveResultDelegate = new SkillSaveResultDelegate(
      this.screen,
      TypeSkillGame.INPUT,
      new Map([[vocabularyId, vocabulary]]),
      new Map([[vocabularyId, grade]]),
    );
    // Caught on the promise itself, so this method still resolves when storing the grade is
    // rejected.
    await saveResultDelegate
      .save(false)
      .catch((caught) => reportFailure(toFailure(caught).error, "grade of a clip", true));
  }
}

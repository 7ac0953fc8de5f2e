import type { Grade } from "@/core/enums/Grade";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { ReviewedTerm, SkillScheduler } from "@/database/schedulers/SkillScheduler";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import { skillTable } from "@/state/terms/skillTable";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** What a grade does to a term. */
export interface NextReviewData {
  nextLevel: number;
  /** When the term is due again, as views show it: "done", or a time such as "in 3 days". */
  nextReviewTime: string;
}

/** Tells what a grade would do to a term in one skill. */
export class ReviewGradeDataDelegate {
  private readonly scheduler: SkillScheduler;

  constructor(
    private readonly skill: TypeSkillGame,
    private readonly rootStore: ScreenTools["rootStore"],
  ) {
    this.scheduler = new skillTable[skill].Scheduler();
  }

  /** Short and without suffix, the time fits on a button: "3d" in place of "in 3 days". */
  calculateNextReviewData(
    term: ReviewedTerm,
    grade: Grade,
    isShortForm = false,
    withoutSuffix = false,
  ): NextReviewData {
    const { scheduler } = this;
    const { maxLevel, lessonType } = skillTable[this.skill];
    const { setStore, userStore } = this.rootStore;
    const initialInterval = getInitialIntervals(setStore.currentSet)[lessonType];
    if (scheduler.staysAsItIs(term, grade, initialInterval, maxLevel)) {
      const form = [isShortForm, withoutSuffix] as const;
      return {
        nextLevel: scheduler.getNextLevel(term, grade, maxLevel, true),
        nextReviewTime: scheduler.getReviewTimeFromNow(initialInterval, term, maxLevel, ...form),
      };
    }
    return {
      nextLevel: scheduler.getNextLevel(term, grade, maxLevel),
      nextReviewTime: scheduler.getNextReviewTimeFromNow(term, {
        initialInterval,
        grade,
        maxLevel,
        autoArchiveSettings: userStore.settings.globalAutoArchive,
        isShortForm,
        withoutSuffix,
      }),
    };
  }
}

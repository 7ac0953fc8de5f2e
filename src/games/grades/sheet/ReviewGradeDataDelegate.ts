import type { Grade } from "@/core/enums/Grade";
import type { ReviewedTerm, SkillScheduler } from "@/database/schedulers/SkillScheduler";
import type { SettingsOf } from "@/state/user/ObservableUserStore";
import type { NextReviewData } from "./NextReviewData";

/** Tells what a grade would do to a term in one skill. */
export class ReviewGradeDataDelegate {
  constructor(
    private readonly maxLevel: number,
    private readonly scheduler: SkillScheduler,
    private readonly settingsDelegate: { getCurrentSettings(): { initialInterval: number } },
    private readonly userStore: SettingsOf<"globalAutoArchive">,
  ) {}

  /** Short and without suffix, the time fits on a button: "3d" in place of "in 3 days". */
  calculateNextReviewData(
    term: ReviewedTerm,
    grade: Grade,
    isShortForm = false,
    withoutSuffix = false,
  ): NextReviewData {
    return {
      nextLevel: this.scheduler.getNextLevel(term, grade, this.maxLevel),
      nextReviewTime: this.scheduler.getNextReviewTimeFromNow(
        this.settingsDelegate.getCurrentSettings().initialInterval,
        term,
        grade,
        this.maxLevel,
        this.userStore.settings.globalAutoArchive,
        isShortForm,
        withoutSuffix,
      ),
    };
  }
}

import type { Feedback } from "@/core/enums/Feedback";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";
import type { ReviewedTerm, SkillScheduler } from "@/database/schedulers/SkillScheduler";
import type { NextReviewData } from "./NextReviewData";

/** Tells what a grade would do to a term in one skill. */
export class ReviewFeedbackDataDelegate {
  constructor(
    private readonly maxLevel: number,
    private readonly scheduler: SkillScheduler,
    private readonly settingsDelegate: { getCurrentSettings(): { initialInterval: number } },
    private readonly autoArchiveSettingsDelegate: { getCurrentSettings(): AutoArchiveSettings },
  ) {}

  /** Short and without suffix, the time fits on a button: "3d" in place of "in 3 days". */
  calculateNextReviewData(
    term: ReviewedTerm,
    feedback: Feedback,
    isShortForm = false,
    withoutSuffix = false,
  ): NextReviewData {
    return {
      nextLevel: this.scheduler.getNextLevel(term, feedback, this.maxLevel),
      nextReviewTime: this.scheduler.getNextReviewTimeFromNow(
        this.settingsDelegate.getCurrentSettings().initialInterval,
        term,
        feedback,
        this.maxLevel,
        this.autoArchiveSettingsDelegate.getCurrentSettings(),
        isShortForm,
        withoutSuffix,
      ),
    };
  }
}

import type { Grade } from "@/core/enums/Grade";
import type { ReviewedTerm, SkillScheduler } from "@/database/schedulers/SkillScheduler";
import { type LessonTypeName, lessonTypeTable } from "@/exercises/skills/lessonTypeTable";
import type { SettingsOf } from "@/state/user/ObservableUserStore";

/** What a grade does to a term. */
export interface NextReviewData {
  nextLevel: number;
  /** When the term is due again, as views show it: "done", or a time such as "in 3 days". */
  nextReviewTime: string;
}

/** Tells what a grade would do to a term in one skill. */
export class ReviewGradeDataDelegate {
  private readonly scheduler: SkillScheduler;
  private readonly maxLevel: number;

  constructor(
    lessonType: LessonTypeName,
    private readonly settingsDelegate: { getCurrentSettings(): { initialInterval: number } },
    private readonly userStore: SettingsOf<"globalAutoArchive">,
  ) {
    const { Scheduler, maxLevel } = lessonTypeTable[lessonType];
    this.scheduler = new Scheduler();
    this.maxLevel = maxLevel;
  }

  /** Short and without suffix, the time fits on a button: "3d" in place of "in 3 days". */
  calculateNextReviewData(
    term: ReviewedTerm,
    grade: Grade,
    isShortForm = false,
    withoutSuffix = false,
  ): NextReviewData {
    const { scheduler, maxLevel } = this;
    return {
      nextLevel: scheduler.getNextLevel(term, grade, maxLevel),
      nextReviewTime: scheduler.getNextReviewTimeFromNow(term, {
        initialInterval: this.settingsDelegate.getCurrentSettings().initialInterval,
        grade,
        maxLevel,
        autoArchiveSettings: this.userStore.settings.globalAutoArchive,
        isShortForm,
        withoutSuffix,
      }),
    };
  }
}

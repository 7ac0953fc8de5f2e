import type { Grade } from "@/core/enums/Grade";
import type { ReviewedTerm, SkillScheduler } from "@/database/schedulers/SkillScheduler";
import { type LessonTypeName, lessonTypeTable } from "@/exercises/skills/lessonTypeTable";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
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
  private readonly maxLevel: number;
  private readonly skill: "SPACED_REPETITION" | "WRITING" | "SPEAKING";

  constructor(
    lessonType: LessonTypeName,
    private readonly rootStore: ScreenTools["rootStore"],
  ) {
    const { Scheduler, maxLevel, requests } = lessonTypeTable[lessonType];
    this.scheduler = new Scheduler();
    this.maxLevel = maxLevel;
    this.skill = requests;
  }

  /** Short and without suffix, the time fits on a button: "3d" in place of "in 3 days". */
  calculateNextReviewData(
    term: ReviewedTerm,
    grade: Grade,
    isShortForm = false,
    withoutSuffix = false,
  ): NextReviewData {
    const { scheduler, maxLevel, skill } = this;
    const { setStore, userStore } = this.rootStore;
    const initialInterval = getInitialIntervals(setStore.currentSet)[skill];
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

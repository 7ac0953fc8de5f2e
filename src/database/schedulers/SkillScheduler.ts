import type { Grade } from "@/core/enums/Grade";
import { ArchiveDecider, type ArchiveLevels, type AutoArchiveSettings } from "./ArchiveDecider";
import { Scheduler } from "./Scheduler";

/** What a scheduler reads of a term, be it a record or an observable model. */
export interface ReviewedTerm {
  readonly level: number;
  readonly lastLearnedAt: Date | null;
  readonly writing?: { readonly level: number; readonly lastWrittenAt: Date | null } | null;
  readonly speaking?: { readonly level: number; readonly lastSpokenAt: Date | null } | null;
}

interface NextReview {
  /** In hours. */
  initialInterval: number;
  grade: Grade;
  maxLevel: number;
  autoArchiveSettings: AutoArchiveSettings;
  isShortForm?: boolean;
  withoutSuffix?: boolean;
  keepLevel?: boolean;
}

/**
 * In seconds. The clocks of a learner's devices may differ by this. A review that lies further ahead was made while
 * the clock was wrong: nobody knows when, so its term comes back at once.
 */
export const CLOCK_DIFFERENCE = 60 * 60;

/** The reviews of one skill. */
export abstract class SkillScheduler extends Scheduler {
  private readonly archiveDecider = new ArchiveDecider();

  protected abstract getLevel(term: ReviewedTerm): number;
  protected abstract getLastReviewedAt(term: ReviewedTerm): Date | null | undefined;
  /** The levels that decide on archiving once the skill has reached `nextLevel`. */
  protected abstract getArchiveLevels(term: ReviewedTerm, nextLevel: number): ArchiveLevels;

  getNextLevel(term: ReviewedTerm, grade: Grade, maxLevel: number, keepLevel = false): number {
    const level = this.getLevel(term);
    return keepLevel ? level : this.calculateNextLevel(level, grade, maxLevel);
  }

  getNetLevelChange(term: ReviewedTerm, grade: Grade, maxLevel: number, keepLevel = false): number {
    return this.getNextLevel(term, grade, maxLevel, keepLevel) - this.getLevel(term);
  }

  /** A good grade is no reason to raise a term that was reviewed a moment ago, be it on another device. */
  staysAsItIs(term: ReviewedTerm, grade: Grade, initialInterval: number, maxLevel: number): boolean {
    const isDue = this.getReviewTimeFromNow(initialInterval, term, maxLevel) === "now";
    return !isDue && this.getNetLevelChange(term, grade, maxLevel) >= 0;
  }

  /** When the term is due: "done", "now" or a time such as "in 3 days". */
  getReviewTimeFromNow(
    initialInterval: number,
    term: ReviewedTerm,
    maxLevel: number,
    isShortForm?: boolean,
    withoutSuffix?: boolean,
  ): string {
    const level = this.getLevel(term);
    if (level >= maxLevel) return "done";
    const lastReviewedAt = this.getLastReviewedAt(term);
    if (!lastReviewedAt || lastReviewedAt.getTime() > Date.now() + CLOCK_DIFFERENCE * 1000) return "now";
    return this.calculateReviewTimeFromNow(
      initialInterval,
      level,
      lastReviewedAt,
      isShortForm,
      withoutSuffix,
    );
  }

  /** When the term will be due if it is reviewed now with this feedback. */
  getNextReviewTimeFromNow(term: ReviewedTerm, review: NextReview): string {
    const { initialInterval, grade, maxLevel, autoArchiveSettings, keepLevel } = review;
    const nextLevel = this.getNextLevel(term, grade, maxLevel, keepLevel);
    if (nextLevel >= maxLevel || this.willBeArchived(term, grade, maxLevel, autoArchiveSettings, keepLevel)) {
      return "done";
    }
    return this.calculateReviewTimeFromNow(
      initialInterval,
      nextLevel,
      new Date(),
      review.isShortForm,
      review.withoutSuffix,
    );
  }

  willBeArchived(
    term: ReviewedTerm,
    grade: Grade,
    maxLevel: number,
    autoArchiveSettings: AutoArchiveSettings,
    keepLevel?: boolean,
  ): boolean {
    const nextLevel = this.getNextLevel(term, grade, maxLevel, keepLevel);
    return this.archiveDecider.shouldArchive(this.getArchiveLevels(term, nextLevel), autoArchiveSettings);
  }
}

import type { ArchiveLevels } from "./ArchiveDecider";
import { type ReviewedTerm, SkillScheduler } from "./SkillScheduler";

export class SpeakingScheduler extends SkillScheduler {
  getCurrentSpeakingLevel(term: ReviewedTerm): number {
    return term.speaking?.level ?? 0;
  }

  protected getLevel(term: ReviewedTerm): number {
    return this.getCurrentSpeakingLevel(term);
  }

  protected getLastReviewedAt(term: ReviewedTerm): Date | null | undefined {
    return term.speaking?.lastSpokenAt;
  }

  /** The learner's thresholds are for reading and writing: speaking well does not stand for writing well. */
  protected getArchiveLevels(term: ReviewedTerm): ArchiveLevels {
    return { spacedRepetitionLevel: term.level, writingLevel: term.writing?.level ?? 0 };
  }
}

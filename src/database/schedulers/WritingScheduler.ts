/*
 * Reviews the writing of a term; one without a writing record has level 0 and no review time. For
 * archiving, the writing level about to be reached stands beside the term's level as stored.
 */
import type { ArchiveLevels } from "./ArchiveDecider";
import { type ReviewedTerm, SkillScheduler } from "./SkillScheduler";

export class WritingScheduler extends SkillScheduler {
  getCurrentWritingLevel(term: ReviewedTerm): number {
    return term.writing?.level ?? 0;
  }

  protected getLevel(term: ReviewedTerm): number {
    return this.getCurrentWritingLevel(term);
  }

  protected getLastReviewedAt(term: ReviewedTerm): Date | null | undefined {
    return term.writing?.lastWrittenAt;
  }

  protected getArchiveLevels(term: ReviewedTerm, nextLevel: number): ArchiveLevels {
    return { spacedRepetitionLevel: term.level, writingLevel: nextLevel };
  }
}

/*
 * Reviews a term by its own level and the time it was last learned. For archiving, the level about
 * to be reached stands beside the stored writing level, or 0 without one.
 */
import type { ArchiveLevels } from "./ArchiveDecider";
import { type ReviewedTerm, SkillScheduler } from "./SkillScheduler";

export class SpacedRepetitionScheduler extends SkillScheduler {
  protected getLevel(term: ReviewedTerm): number {
    return term.level;
  }

  protected getLastReviewedAt(term: ReviewedTerm): Date | null {
    return term.lastLearnedAt;
  }

  protected getArchiveLevels(term: ReviewedTerm, nextLevel: number): ArchiveLevels {
    return { spacedRepetitionLevel: nextLevel, writingLevel: term.writing?.level ?? 0 };
  }
}

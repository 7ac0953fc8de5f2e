/*
 * Completes the writing progress of a term, which starts at level 0, never written, enabled and
 * without reviews; given fields replace these defaults unless they are undefined.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { VocabularyWritingResolver } from "@/validation/entities";
import { createSyncTimes, withDefaults } from "./withDefaults";

type VocabularyWriting = Resolved<VocabularyWritingResolver>;

export class VocabularyWritingBuilder {
  build(fields: Partial<VocabularyWriting> = {}): VocabularyWriting {
    return withDefaults<VocabularyWriting>(
      { level: 0, lastWrittenAt: null, disabled: false, reviewedCount: 0, ...createSyncTimes() },
      fields,
    );
  }
}

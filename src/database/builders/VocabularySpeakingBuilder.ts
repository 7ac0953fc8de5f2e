/*
 * Completes the speaking progress of a term, which starts at level 0, never spoken, enabled and
 * without reviews; given fields replace these defaults unless they are undefined.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { VocabularySpeakingResolver } from "@/validation/entities";
import { createSyncTimes, withDefaults } from "./withDefaults";

type VocabularySpeaking = Resolved<VocabularySpeakingResolver>;

export class VocabularySpeakingBuilder {
  build(fields: Partial<VocabularySpeaking> = {}): VocabularySpeaking {
    return withDefaults<VocabularySpeaking>(
      { level: 0, lastSpokenAt: null, disabled: false, reviewedCount: 0, ...createSyncTimes() },
      fields,
    );
  }
}

/*
 * Completes a word book's fields with an empty name, no image and fresh sync times; a field given
 * as undefined keeps its default, null replaces it.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { VocabularyCategoryResolver } from "@/validation/entities";
import { createSyncTimes, withDefaults } from "./withDefaults";

type VocabularyCategory = Resolved<VocabularyCategoryResolver>;

export class VocabularyCategoryBuilder {
  build(fields: Partial<VocabularyCategory> = {}): VocabularyCategory {
    return withDefaults<VocabularyCategory>(
      { categoryName: "", categoryImage: null, ...createSyncTimes() },
      fields,
    );
  }
}

import type { Resolved } from "@/core/validator/AbstractResolver";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { PublicVocabularyResolver } from "@/validation/entities";
import type { SavedTerm } from "./SavedTerm";
import { withPlatform } from "./withPlatform";

export type PublicVocabulary = Resolved<PublicVocabularyResolver> & { categoryImage?: string | null };

/** Makes a term of the learner's own from one that the public library or the dictionary offers. */
export class PublicVocabularyConverter {
  private readonly builder = new VocabularyBuilder();

  /** Without a word book of the learner's choice it goes into the one that the term came with. */
  convertToVocabulary(term: PublicVocabulary, categoryName = term.categories[0]): SavedTerm {
    return this.builder.build({
      vocabularyText: term.vocabularyText,
      definitions: term.definitions.map(({ meaning, wordClasses, source }) => ({
        meaning: withPlatform(meaning),
        wordClasses,
        source,
      })),
      ...(categoryName && { category: { categoryName, categoryImage: term.categoryImage ?? null } }),
    });
  }
}

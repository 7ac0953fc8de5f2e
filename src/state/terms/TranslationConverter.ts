/*
 * Puts translations the right way round for the learner and builds terms from them. Turning is a
 * separate step that callers take first if they know the languages, since building treats
 * sourceText as the term without looking at any language. Translations and course reviews share
 * one private method that prepares the fields, and differ in the builder method that receives
 * them.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import { VocabularyBuilder, type VocabularyFields } from "@/database/builders/VocabularyBuilder";
import { defaultCategoryImage } from "@/database/models/defaultCategoryImage";
import type { TranslationResolver, TranslationWithLanguagesResolver } from "@/validation/entities";
import type { SavedTerm } from "./SavedTerm";
import { withPlatform } from "./withPlatform";

type Translation = Resolved<TranslationResolver>;

interface TextFields {
  text: string;
  meaning: string;
  source: string;
  categoryName?: string;
}

/** Makes terms of translations and course reviews. */
export class TranslationConverter {
  private readonly builder = new VocabularyBuilder();

  /** The side in the learned language is the term. Where neither is, the order stays as it was delivered. */
  convertToTranslation(
    translation: Resolved<TranslationWithLanguagesResolver>,
    learningLanguageCode: string,
  ): Translation {
    const { sourceText, translatedText, translatedBy, sourceLanguageCode, translatedLanguageCode } =
      translation;
    // For a learner of vi, a translation from en to vi is turned, so the vi text becomes the term.
    // For a learner of en or fr it stays. If both sides are in the learned language, the first
    // condition keeps the order too.
    const isTurned =
      sourceLanguageCode !== learningLanguageCode && translatedLanguageCode === learningLanguageCode;
    return isTurned
      ? { sourceText: translatedText, translatedText: sourceText, translatedBy }
      : { sourceText, translatedText, translatedBy };
  }

  convertToVocabulary(
    { sourceText, translatedText, translatedBy }: Translation,
    categoryName?: string,
  ): SavedTerm {
    const fields = { text: sourceText, meaning: translatedText, source: translatedBy, categoryName };
    return this.builder.build(this.createFields(fields));
  }

  convertCourseReviewToVocabulary(vocabularyId: string, fields: TextFields): SavedTerm {
    // The caller supplies the id of the term here, which the other path does not do.
    return this.builder.buildCourseReview(this.createFields(fields), vocabularyId);
  }

  private createFields({ text, meaning, source, categoryName }: TextFields): VocabularyFields {
    // An undefined or empty categoryName spreads nothing, so the key category is left out
    // altogether.
    return {
      vocabularyText: text,
      definitions: [{ meaning: withPlatform(meaning), source }],
      ...(categoryName && { category: { categoryName, categoryImage: defaultCategoryImage } }),
    };
  }
}

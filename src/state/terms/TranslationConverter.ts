import type { Resolved } from "@/core/validator/AbstractResolver";
import { VocabularyBuilder, type VocabularyFields } from "@/database/builders/VocabularyBuilder";
import { defaultCategoryImage } from "@/database/models/defaultCategoryImage";
import type { TranslationResolver, TranslationWithLanguagesResolver } from "@/validation/entities";
import type { SavedTerm } from "./SavedTerm";
import { withPlatform } from "./withPlatform";

type Translation = Resolved<TranslationResolver>;

/** Makes terms of translations, course reviews and plain texts. */
export class TranslationConverter {
  private readonly builder = new VocabularyBuilder();

  /** The side in the learned language is the term. Where neither is, the order stays as it was delivered. */
  convertToTranslation(
    translation: Resolved<TranslationWithLanguagesResolver>,
    learningLanguageCode: string,
  ): Translation {
    const { sourceText, translatedText, translatedBy, sourceLanguageCode, translatedLanguageCode } =
      translation;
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
    return this.convertTextToVocabulary(sourceText, translatedText, translatedBy, categoryName);
  }

  convertCourseReviewToVocabulary(
    vocabularyId: string,
    vocabularyText: string,
    meaning: string,
    source: string,
    categoryName?: string,
    categoryImage?: string | null,
  ): SavedTerm {
    const fields = this.createFields(vocabularyText, meaning, source, categoryName, categoryImage);
    return this.builder.buildCourseReview(fields, vocabularyId);
  }

  convertTextToVocabulary(
    text: string,
    meaning: string,
    source: string,
    categoryName?: string,
    categoryImage?: string | null,
  ): SavedTerm {
    return this.builder.build(this.createFields(text, meaning, source, categoryName, categoryImage));
  }

  private createFields(
    vocabularyText: string,
    meaning: string,
    source: string,
    categoryName?: string,
    categoryImage?: string | null,
  ): VocabularyFields {
    return {
      vocabularyText,
      definitions: [{ meaning: withPlatform(meaning), source }],
      ...(categoryName && {
        category: { categoryName, categoryImage: categoryImage || defaultCategoryImage },
      }),
    };
  }
}

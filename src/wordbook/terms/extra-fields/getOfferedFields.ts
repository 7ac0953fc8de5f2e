/*
 * Chooses the extra fields to offer for a term or a definition, by taking the details of that kind
 * and filtering them by visibility and by the language being learned.
 */
import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";

type Offered = readonly (readonly [
  key: VocabularyExtraFieldKey | DefinitionExtraFieldKey,
  ExtraFieldDetail,
])[];

/** The fields that make sense for a word of this language, or for its definitions. */
export function getOfferedFields(kind: ExtraFieldDetail["kind"], learningLanguageCode: string): Offered {
  const details: Offered = [...(kind === "term" ? VocabularyExtraFieldDetails : DefinitionExtraFieldDetails)];
  // Filtering keeps the order of the details. A language that no field lists still gets the
  // visible fields marked "any".
  return details.filter(
    ([, { hide, hideEdit, targetLanguageCodes }]) =>
      !hide &&
      !hideEdit &&
      (targetLanguageCodes === "any" || targetLanguageCodes.includes(learningLanguageCode)),
  );
}

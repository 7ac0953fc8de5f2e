import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { removeExtraField } from "./removeExtraField";
import { rewriteText } from "./rewriteText";

/** Changes single fields in the texts of a form. */
export class ExtraFieldDelegate {
  constructor(private readonly form: ObservableVocabularyFormState) {}

  /** Rewrites the term's text with this field's new value; "term" stands for the term itself. */
  updateExtraFieldTerm(name: VocabularyExtraFieldKey | "term", value: string): void {
    const { form } = this;
    form.vocabularyText = rewriteText(
      name === "term" ? value : form.vocabularyTerm,
      VocabularyExtraFieldDetails,
      form.vocabularyText,
      name === "term" ? form.extraFieldVocabulary : { ...form.extraFieldVocabulary, [name]: [[value]] },
    );
  }

  /** The same for a definition, whose own text is "definition". */
  updateExtraFieldDefinition(
    name: DefinitionExtraFieldKey | "definition",
    value: string,
    index: number,
  ): void {
    const definition = this.form.definitions[index];
    if (!definition) return;
    const { plainMeaning, extraFields, meaning } = definition;
    definition.meaning = rewriteText(
      name === "definition" ? value : plainMeaning,
      DefinitionExtraFieldDetails,
      meaning,
      name === "definition" ? extraFields : { ...extraFields, [name]: [[value]] },
    );
  }

  deleteExtraFieldTerm(name: VocabularyExtraFieldKey): void {
    this.form.vocabularyText = removeExtraField(
      this.form.vocabularyText,
      name,
      this.form.extraFieldVocabulary,
    );
  }

  deleteExtraFieldDefinition(name: DefinitionExtraFieldKey, index: number): void {
    const definition = this.form.definitions[index];
    if (!definition) return;
    // The video that an example comes from goes with it.
    const names = name === "example" ? (["sourceUrl", "endTime", "startTime", name] as const) : [name];
    for (const each of names)
      definition.meaning = removeExtraField(definition.meaning, each, definition.extraFields);
  }
}

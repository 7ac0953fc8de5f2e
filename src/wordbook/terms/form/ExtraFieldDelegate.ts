import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { type FieldValues, readFieldValues, writeFieldValues } from "./fieldValues";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

/** Changes single fields in the texts of a form. `place` counts the values of a field that stands there repeatedly. */
export class ExtraFieldDelegate {
  constructor(private readonly form: ObservableVocabularyFormState) {}

  /** "term" stands for the term itself. */
  updateExtraFieldTerm(name: VocabularyExtraFieldKey | "term", value: string, place = 0): void {
    const { vocabularyTerm } = this.form;
    this.writeTerm(name === "term" ? value : vocabularyTerm, (values) => {
      if (name !== "term") values[name][place] = value;
    });
  }

  /** "definition" stands for the meaning itself. */
  updateExtraFieldDefinition(
    name: DefinitionExtraFieldKey | "definition",
    value: string,
    index: number,
    place = 0,
  ): void {
    const definition = this.form.definitions[index];
    if (!definition) return;
    writeDefinition(definition, name === "definition" ? value : definition.plainMeaning, (values) => {
      if (name !== "definition") values[name][place] = value;
    });
  }

  deleteExtraFieldTerm(name: VocabularyExtraFieldKey, place = 0): void {
    this.writeTerm(this.form.vocabularyTerm, (values) => values[name].splice(place, 1));
  }

  deleteExtraFieldDefinition(name: DefinitionExtraFieldKey, index: number, place = 0): void {
    const definition = this.form.definitions[index];
    if (!definition) return;
    // The video that an example comes from goes with it.
    const names = name === "example" ? ([name, "sourceUrl", "endTime", "startTime"] as const) : [name];
    writeDefinition(definition, definition.plainMeaning, (values) => {
      for (const each of names) values[each].splice(place, 1);
    });
  }

  private writeTerm(term: string, change: (values: FieldValues<VocabularyExtraFieldKey>) => void): void {
    const { vocabularyText, extraFieldVocabulary } = this.form;
    const values = readFieldValues(vocabularyText, VocabularyExtraFieldDetails, extraFieldVocabulary);
    change(values);
    this.form.vocabularyText = writeFieldValues(term, VocabularyExtraFieldDetails, values);
  }
}

function writeDefinition(
  definition: ObservableDefinition,
  plainMeaning: string,
  change: (values: FieldValues<DefinitionExtraFieldKey>) => void,
): void {
  const values = readFieldValues(definition.meaning, DefinitionExtraFieldDetails, definition.extraFields);
  change(values);
  definition.meaning = writeFieldValues(plainMeaning, DefinitionExtraFieldDetails, values);
}

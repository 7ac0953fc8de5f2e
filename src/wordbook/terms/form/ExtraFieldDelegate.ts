import { action, observable, observableRef, runInAction } from "mobx";
import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { dropLoneBrackets } from "@/database/extra-fields/dropLoneBrackets";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import { type FieldValues, readFieldValues, writeFieldValues } from "@/database/extra-fields/fieldValues";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

/**
 * A term or a meaning as it stands in the inputs. Its text can't hold all of that: no field behind an emptied term,
 * no bracket whose partner is still to be typed, no word class without a letter.
 */
interface Draft<Key extends string> {
  plainText: string;
  values: FieldValues<Key>;
  /** What was written of it. Once a picker has changed that text, the draft is read from there again. */
  text: string;
}

/** Changes single fields in the texts of a form. `place` counts the values of a field that stands there repeatedly. */
export class ExtraFieldDelegate {
  /** The empty field that was opened a moment ago. Its input takes the focus. */
  @observableRef private accessor opened: { name: string; definition?: ObservableDefinition } | undefined;
  @observableRef private accessor termDraft: Draft<VocabularyExtraFieldKey> | undefined;
  private readonly definitionDrafts = observable.map<ObservableDefinition, Draft<DefinitionExtraFieldKey>>(
    undefined,
    { deep: false },
  );

  constructor(private readonly form: ObservableVocabularyFormState) {}

  getTerm(): Draft<VocabularyExtraFieldKey> {
    const { vocabularyText: text, vocabularyTerm, extraFieldVocabulary } = this.form;
    if (this.termDraft?.text === text) return this.termDraft;
    return {
      text,
      // An input of one line would join the words.
      plainText: vocabularyTerm.replace(/\s*\n\s*/g, " "),
      values: readFieldValues(text, VocabularyExtraFieldDetails, extraFieldVocabulary),
    };
  }

  getDefinition(definition: ObservableDefinition): Draft<DefinitionExtraFieldKey> {
    const { meaning: text, plainMeaning: plainText, extraFields } = definition;
    const draft = this.definitionDrafts.get(definition);
    if (draft?.text === text) return draft;
    return { text, plainText, values: readFieldValues(text, DefinitionExtraFieldDetails, extraFields) };
  }

  /** For a form that starts again. */
  @action clearDrafts(): void {
    this.termDraft = undefined;
    this.definitionDrafts.clear();
  }

  /** "term" stands for the term itself. */
  updateExtraFieldTerm(name: VocabularyExtraFieldKey | "term", value: string, place = 0): void {
    this.writeTerm((draft) => {
      if (name === "term") draft.plainText = value;
      else draft.values[name][place] = value;
    });
  }

  /** "definition" stands for the meaning itself. */
  updateExtraFieldDefinition(
    name: DefinitionExtraFieldKey | "definition",
    value: string,
    index: number,
    place = 0,
  ): void {
    this.writeDefinition(index, (draft) => {
      if (name === "definition") draft.plainText = value;
      else draft.values[name][place] = value;
    });
  }

  /** Opens an input for one more value. A gender is a choice, of which there is one and which is never empty. */
  openExtraFieldTerm(name: VocabularyExtraFieldKey): void {
    this.writeTerm(({ values }) => {
      if (name === "gender") values.gender[0] ??= "feminine";
      else addEmptyValue(values[name]);
    });
    this.open(name);
  }

  openExtraFieldDefinition(name: DefinitionExtraFieldKey, index: number): void {
    this.writeDefinition(index, ({ values }) => addEmptyValue(values[name]));
    this.open(name, this.form.definitions[index]);
  }

  /** Whether an input with this value is the one that was opened, of the term or of a definition. */
  takeOpened(name: string, value: string, definition?: ObservableDefinition): boolean {
    const isOpened = this.opened?.name === name && this.opened.definition === definition;
    if (!isOpened || value !== "") return false;
    runInAction(() => {
      this.opened = undefined;
    });
    return true;
  }

  deleteExtraFieldTerm(name: VocabularyExtraFieldKey, place: number): void {
    this.writeTerm(({ values }) => values[name].splice(place, 1));
  }

  deleteExtraFieldDefinition(name: DefinitionExtraFieldKey, index: number, place: number): void {
    // The video that an example comes from goes with it.
    const names = name === "example" ? ([name, "sourceUrl", "endTime", "startTime"] as const) : [name];
    this.writeDefinition(index, ({ values }) => {
      for (const each of names) values[each].splice(place, 1);
    });
  }

  @action private open(name: string, definition?: ObservableDefinition): void {
    this.opened = { name, definition };
  }

  @action private writeTerm(change: (draft: Draft<VocabularyExtraFieldKey>) => void): void {
    const draft = copy(this.getTerm());
    change(draft);
    const values = closeBrackets(draft.values, this.form.extraFieldVocabulary);
    draft.text = writeFieldValues(draft.plainText.trim(), VocabularyExtraFieldDetails, values);
    this.termDraft = draft;
    this.form.vocabularyText = draft.text;
  }

  @action private writeDefinition(
    index: number,
    change: (draft: Draft<DefinitionExtraFieldKey>) => void,
  ): void {
    const definition = this.form.definitions[index];
    if (!definition) return;
    const draft = copy(this.getDefinition(definition));
    change(draft);
    // An emptied meaning keeps a space for its examples to follow, or the dictionary would take it for a free slot.
    const values = closeBrackets(draft.values, definition.extraFields);
    draft.text = writeFieldValues(draft.plainText.trim() || " ", DefinitionExtraFieldDetails, values);
    this.definitionDrafts.set(definition, draft);
    definition.meaning = draft.text;
  }
}

function copy<Key extends string>(draft: Draft<Key>): Draft<Key> {
  const values = { ...draft.values };
  for (const key in values) values[key] = [...values[key]];
  return { ...draft, values };
}

/** A bracket whose partner is still to be typed would end its field. What is in the text already stays as it is. */
function closeBrackets<Key extends string>(
  values: FieldValues<Key>,
  written: ExtraFields<Key>,
): FieldValues<Key> {
  const closed = { ...values };
  for (const key in closed) {
    const known = new Set(written[key].map(([value = ""]) => value));
    closed[key] = closed[key].map((value) => (known.has(value) ? value : dropLoneBrackets(value)));
  }
  return closed;
}

function addEmptyValue(values: string[]): void {
  if (!values.includes("")) values.push("");
}

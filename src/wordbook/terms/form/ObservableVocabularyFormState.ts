import { computed, type IObservableValue, observable, observableRef } from "mobx";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import type { VocabularyExtraFieldKey } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { random } from "@/platform/random";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { createDefinition } from "./createDefinition";

const parser = new VocabularyExtraFieldParser();

/** The term that a form is writing. Nothing of it is stored before it is saved. */
export class ObservableVocabularyFormState {
  @observable accessor vocabularyId = "";
  /** The term with its extra fields, as it will be stored. */
  @observable accessor vocabularyText = "";
  /** In their order; an empty one is a slot to fill. There is always at least one. */
  @observableRef accessor definitions: readonly ObservableDefinition[] = [];
  /** Of the word book; empty for none. */
  @observable accessor categoryName = "";
  @observable accessor categoryImage: string | null = null;
  @observable accessor shouldFocusVocabularyInput = false;
  @observable accessor shouldMoveCursorOfVocabularyInput: number | null = null;
  /** The position of the definition whose input is to take the focus. */
  readonly shouldFocusDefinitionInput: IObservableValue<number | null> = observable.box<number | null>(null);
  readonly shouldMoveCursorOfDefinitionInput: IObservableValue<{ index: number; position: number } | null> =
    observable.box<{ index: number; position: number } | null>(null, { deep: false });

  constructor(vocabulary?: SavedTerm) {
    this.fill(vocabulary);
  }

  /** Starts again with the given term, or with an empty form that keeps its word book. */
  fill(vocabulary?: SavedTerm): void {
    this.vocabularyId = vocabulary?.vocabularyId ?? random.uuid();
    this.setTexts(vocabulary);
    if (!vocabulary) return;
    this.categoryName = vocabulary.category?.categoryName ?? "";
    this.categoryImage = vocabulary.category?.categoryImage ?? null;
  }

  setTexts(vocabulary?: SavedTerm): void {
    this.vocabularyText = vocabulary?.vocabularyText ?? "";
    this.setDefinitions(
      vocabulary
        ? getShownDefinitions(vocabulary).map((definition) => new ObservableDefinition(definition))
        : [],
    );
  }

  setDefinitions(definitions: readonly ObservableDefinition[]): void {
    this.definitions = definitions.length > 0 ? definitions : [createDefinition()];
  }

  get vocabularyTerm(): string {
    return this.parsed.vocabularyTerm;
  }

  get extraFieldVocabulary(): ExtraFields<VocabularyExtraFieldKey> {
    return this.parsed.extraFields;
  }

  /** Word classes and examples alone are no meaning. */
  get writtenDefinitions(): ObservableDefinition[] {
    return this.definitions.filter(({ plainMeaning }) => plainMeaning !== "");
  }

  /** What the learner has to write before the term can be saved. */
  get missing(): ErrorCode | undefined {
    if (!this.vocabularyTerm) return ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT;
    return this.writtenDefinitions.length === 0 ? ErrorCode.VOCABULARY__NO_DEFINITIONS : undefined;
  }

  @computed private get parsed() {
    return parser.parse(this.vocabularyText);
  }
}

import { action, computed, type IObservableValue, observable, observableRef } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { formatString } from "@/core/strings/formatString";
import { DefinitionExtraFieldDetails } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import { showWordClass } from "@/database/extra-fields/showWordClass";
import type { VocabularyExtraFieldKey } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { random } from "@/platform/random";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { TermTexts } from "../../sagas/TermWriter";
import { termStrings } from "../termStrings";
import { createDefinition } from "./createDefinition";
import { DefinitionDelegate } from "./DefinitionDelegate";

const parser = new VocabularyExtraFieldParser();
const wordClasses = new DefinitionDelegate();

const LINE_BREAKS = /\s*\n\s*/g;

/** What a form holds that is not saved. */
export interface TermDraft {
  /** The texts that the form began with. */
  base: string;
  vocabularyText: string;
  definitions: readonly Pick<ObservableDefinition, "definitionId" | "meaning" | "source">[];
  /** Only one that the learner has chosen. */
  category?: { categoryName: string; categoryImage: string | null };
}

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
  /** What the form began with: whatever differs from it, the learner has written. */
  @observableRef accessor opened: TermTexts = { vocabularyText: "", meanings: new Map() };
  private original: SavedTerm | undefined;
  private openedCategoryName = "";

  constructor(vocabulary?: SavedTerm) {
    this.fill(vocabulary);
  }

  /** Starts again with the given term, or with an empty form that keeps its word book. */
  @action fill(vocabulary?: SavedTerm): void {
    this.original = vocabulary;
    this.vocabularyId = vocabulary?.vocabularyId ?? random.uuid();
    this.reset();
    const { categoryName = "", categoryImage = null } = vocabulary ? (vocabulary.category ?? {}) : this;
    this.proposeCategory(categoryName, categoryImage);
  }

  /** The term goes to this word book unless the learner chooses another one. */
  @action proposeCategory(categoryName: string, categoryImage: string | null): void {
    this.categoryName = categoryName;
    this.categoryImage = categoryImage;
    this.openedCategoryName = categoryName;
  }

  /** Takes back all that was written, but not the choice of a word book. */
  @action reset(): void {
    this.vocabularyText = this.original?.vocabularyText ?? "";
    const definitions = this.original ? getShownDefinitions(this.original) : [];
    this.setDefinitions(
      definitions.map((definition) => {
        const { meaning, wordClasses: classes } = definition;
        const shown = showWordClass(wordClasses.prependBuiltInWordClassesToMeaning(meaning, classes));
        return new ObservableDefinition({ ...definition, meaning: shown });
      }),
    );
    this.opened = {
      vocabularyText: this.vocabularyText,
      vocabularyStatus: this.original?.vocabularyStatus,
      meanings: new Map(this.definitions.map(({ definitionId, meaning }) => [definitionId, meaning])),
    };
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

  /** The definitions to save. Their word classes are those that the learner has left in front of them. */
  get writtenDefinitions(): SavedTerm["definitions"] {
    return this.definitions
      .filter((definition) => definition.plainMeaning || this.isUntouched(definition))
      .filter(({ meaning }) => meaning.trim())
      .map((definition) => ({
        ...definition.toRaw(),
        wordClasses: wordClasses.getBuiltInWordClasses(definition.meaning),
      }));
  }

  /** The term as it is to be stored: a word stands in one line, whatever was typed with Enter. */
  get writtenText(): string {
    const { vocabularyText } = this;
    const end = parser.findRightFields(vocabularyText).at(-1)?.start ?? vocabularyText.length;
    const word = vocabularyText.slice(0, end).trimEnd();
    return word.trimStart().replace(LINE_BREAKS, " ") + vocabularyText.slice(word.length);
  }

  get isEmpty(): boolean {
    return !this.vocabularyText.trim() && this.definitions.every(({ meaning }) => !meaning.trim());
  }

  /** Leaving the form would lose something that was typed, or the choice of another word book for it. */
  get isChanged(): boolean {
    if (this.categoryName !== this.openedCategoryName && !this.isEmpty) return true;
    const { vocabularyText, meanings } = this.opened;
    const written = this.definitions.filter(({ meaning }) => meaning.trim());
    return (
      this.vocabularyText !== vocabularyText ||
      written.length !== [...meanings.values()].filter((meaning) => meaning.trim()).length ||
      !written.every(this.isUntouched)
    );
  }

  get draft(): TermDraft | undefined {
    if (!this.isChanged) return undefined;
    const { base, vocabularyText, categoryName, categoryImage } = this;
    const definitions = this.definitions.map(({ definitionId, meaning, source }) => ({
      definitionId,
      meaning,
      source,
    }));
    const isChosen = categoryName !== this.openedCategoryName;
    return {
      base,
      vocabularyText,
      definitions,
      ...(isChosen && { category: { categoryName, categoryImage } }),
    };
  }

  /** Takes a draft back, unless it is of another term, or the term or this form were changed since. */
  @action restore({ base, vocabularyText, definitions, category }: TermDraft): boolean {
    if (this.isChanged || base !== this.base) return false;
    const stored = new Map(this.definitions.map((definition) => [definition.definitionId, definition]));
    this.vocabularyText = vocabularyText;
    if (category) Object.assign(this, category);
    this.setDefinitions(
      definitions.map((fields) => {
        const known = stored.get(fields.definitionId)?.toRaw();
        return known ? new ObservableDefinition({ ...known, ...fields }) : createDefinition(fields);
      }),
    );
    return true;
  }

  private get base(): string {
    const { vocabularyText, meanings } = this.opened;
    return JSON.stringify([vocabularyText, ...[...meanings.values()].filter((meaning) => meaning.trim())]);
  }

  /** What the learner has to write before the term can be saved. */
  get missing(): Failure | undefined {
    if (!this.vocabularyTerm) return { errorCode: ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT };
    const place = this.definitions.findIndex(
      (definition) => !definition.plainMeaning && hasDetails(definition) && !this.isUntouched(definition),
    );
    if (place >= 0) return { error: { message: formatString(termStrings.meaningNeeded, place + 1) } };
    return this.writtenDefinitions.length === 0
      ? { errorCode: ErrorCode.VOCABULARY__NO_DEFINITIONS }
      : undefined;
  }

  private readonly isUntouched = ({ definitionId, meaning }: ObservableDefinition): boolean =>
    this.opened.meanings.get(definitionId) === meaning;

  @computed private get parsed() {
    return parser.parse(this.vocabularyText);
  }
}

/** Whether there is an example, a picture or the like, which a learner would miss. */
const hasDetails = ({ extraFields }: ObservableDefinition): boolean =>
  [...DefinitionExtraFieldDetails].some(([key, { hideEdit }]) => !hideEdit && extraFields[key].length > 0);

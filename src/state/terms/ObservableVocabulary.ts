import { computed, type IObservableValue, observable } from "mobx";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import type { VocabularyExtraFieldKey } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { timeFromNow } from "@/database/schedulers/timeFromNow";
import { observableRecordOf } from "../observableRecordOf";
import { getShownDefinitions } from "./definitionOrder";
import { ObservableDefinition } from "./ObservableDefinition";
import type { SavedTerm } from "./SavedTerm";

/** What games make of a term: the text to show, and the part of it that the learner has to find. */
interface GameTexts {
  contextPhrase?: string;
  wordPhrase?: string;
}

const parser = new VocabularyExtraFieldParser();
/** What lies ahead was done while the clock was wrong: nobody did it "in a year". */
const fromNow = (date: Date | null | undefined) =>
  date ? timeFromNow(new Date(Math.min(date.getTime(), Date.now()))) : "";

/** A term as lists, cards and games show it. */
export class ObservableVocabulary extends observableRecordOf<
  Omit<SavedTerm, "definitions"> & GameTexts & { definitions: ObservableDefinition[] }
>() {
  readonly isSelected: IObservableValue<boolean> = observable.box(false);

  constructor(term: SavedTerm & GameTexts) {
    super({
      // What a term gets only later is to be observed, and handed on, like the rest.
      category: undefined,
      writing: undefined,
      speaking: undefined,
      challengePoint: undefined,
      reviewedCount: undefined,
      ...term,
      definitions: getShownDefinitions(term).map((definition) => new ObservableDefinition(definition)),
    });
  }

  /** The term without its extra fields. */
  get vocabularyTerm(): string {
    return this.parsed.vocabularyTerm;
  }

  get vocabularyExtraFields(): ExtraFields<VocabularyExtraFieldKey> {
    return this.parsed.extraFields;
  }

  get lastLearnedFromNow(): string {
    return fromNow(this.lastLearnedAt);
  }

  get lastWritingFromNow(): string {
    return fromNow(this.writing?.lastWrittenAt);
  }

  get lastSpokenFromNow(): string {
    return fromNow(this.speaking?.lastSpokenAt);
  }

  override toRaw(): SavedTerm {
    const { contextPhrase, wordPhrase, ...term } = super.toRaw();
    return term;
  }

  @computed private get parsed() {
    return parser.parse(this.vocabularyText);
  }
}

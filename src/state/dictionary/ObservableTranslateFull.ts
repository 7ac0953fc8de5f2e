import { observableRecordOf } from "../observableRecordOf";

/** A text that the learner can add to the word book; `isAdded` when it is there already. */
interface Addable {
  text: string;
  isAdded: boolean;
}

interface Group<Item> {
  /** The word class as the service names it; "custom" for the learner's own definition. */
  type: string;
  data: Item[];
}

export class ObservableTranslateExample extends observableRecordOf<Addable>() {}

export class ObservableTranslateDefinition extends observableRecordOf<
  Addable & { example?: string; audio?: string; pronunciation?: string }
>() {}

export class ObservableTranslateDefinitions extends observableRecordOf<
  Group<ObservableTranslateDefinition>
>() {}

export class ObservableTranslateTranslation extends observableRecordOf<
  Addable & {
    /** Its translations back, joined with spaces; for the main translation the text looked up. */
    word: string;
  }
>() {}

export class ObservableTranslateTranslations extends observableRecordOf<
  Group<ObservableTranslateTranslation>
>() {}

/** What is known of the text that was looked up, in its own language. */
export class ObservableTranslateSource extends observableRecordOf<{
  _id: string;
  /** Phonetic transcriptions; the first is shown. */
  pronunciation: string[];
  pronunciationSound: string;
  definitions: ObservableTranslateDefinitions[];
  examples: ObservableTranslateExample[];
  synonyms: string[];
  originalResult: string;
}>() {}

/** A translation with all that the service adds to it. */
export class ObservableTranslateFull extends observableRecordOf<
  Addable & {
    originText: string;
    isCorrect: boolean;
    source: ObservableTranslateSource;
    target: { synonyms: string[] };
    translations: ObservableTranslateTranslations[];
  }
>() {}

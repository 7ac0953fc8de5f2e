import { observableRecordOf } from "@/state/observableRecordOf";

interface Item {
  text: string;
}

interface Group<Member> {
  /** The word class as the service names it; "custom" for the learner's own definition. */
  type: string;
  /** Whose meanings they are, where the service says so: "saw" has those of "see" and its own. */
  headWord?: string;
  data: Member[];
}

export class ObservableTranslateExample extends observableRecordOf<Item>() {}

export class ObservableTranslateDefinition extends observableRecordOf<
  Item & { example?: string; audio?: string; pronunciation?: string }
>() {}

export class ObservableTranslateDefinitions extends observableRecordOf<
  Group<ObservableTranslateDefinition>
>() {}

export class ObservableTranslateTranslation extends observableRecordOf<
  Item & {
    /** Its translations back, joined with spaces; for the main translation the text looked up. */
    word: string;
  }
>() {}

/** The translations of one meaning, and what the service says of it. */
export class ObservableTranslateTranslations extends observableRecordOf<
  Group<ObservableTranslateTranslation> & {
    /** The meaning in the language of the text; nothing where the translations may have different ones. */
    definition?: string;
    example?: string;
    exampleTranslation?: string;
    /** Of the head word with this meaning. */
    pronunciation?: string;
    /** What speaks for this meaning where a sentence holds the word. */
    signs?: string[];
  }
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
  Item & {
    originText: string;
    isCorrect: boolean;
    source: ObservableTranslateSource;
    target: { synonyms: string[] };
    translations: ObservableTranslateTranslations[];
    /** The phrases of the dictionary that it is a part of. */
    phrases: string[];
  }
>() {}

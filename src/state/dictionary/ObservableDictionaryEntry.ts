import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DictionaryDefinitionResolver, DictionaryEntryResolver } from "@/validation/entities";
import { observableRecordOf } from "../observableRecordOf";
import { recordOf } from "../recordOf";

export type DictionaryEntry = Resolved<DictionaryEntryResolver>;

export class ObservableDictionaryDefinition extends observableRecordOf<
  Resolved<DictionaryDefinitionResolver> & {
    /** It is in the word book, or was picked since the picker opened. */
    isAdded: boolean;
  }
>() {}

/** What the dictionary knows of a term, for the learner to pick definitions from. */
export class ObservableDictionaryEntry extends recordOf<
  Omit<DictionaryEntry, "definitions"> & { definitions: ObservableDictionaryDefinition[] }
>() {}

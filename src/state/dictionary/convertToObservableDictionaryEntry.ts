/*
 * Copies a dictionary entry into observable records; each definition starts as not added, whatever
 * the word book holds, and `entry` itself stays unchanged.
 */
import {
  type DictionaryEntry,
  ObservableDictionaryDefinition,
  ObservableDictionaryEntry,
} from "./ObservableDictionaryEntry";

export const convertToObservableDictionaryEntry = (entry: DictionaryEntry): ObservableDictionaryEntry =>
  new ObservableDictionaryEntry({
    ...entry,
    definitions: entry.definitions.map(
      (definition) => new ObservableDictionaryDefinition({ ...definition, isAdded: false }),
    ),
  });

/*
 * Wraps a plain dictionary entry and each of its definitions in observable objects, with all
 * definitions marked as not added yet.
 */
import {
  type DictionaryEntry,
  ObservableDictionaryDefinition,
  ObservableDictionaryEntry,
} from "@/state/dictionary/ObservableDictionaryEntry";

export const convertToObservableDictionaryEntry = (entry: DictionaryEntry): ObservableDictionaryEntry =>
  new ObservableDictionaryEntry({
    ...entry,
    definitions: entry.definitions.map(
      (definition) => new ObservableDictionaryDefinition({ ...definition, isAdded: false }),
    ),
  });

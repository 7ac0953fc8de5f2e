/*
 * Reads both languages from the stores, with "any" for learning when no set is current.
 */
import { getMeaningLanguage, type MeaningLanguageStores } from "@/state/set/getMeaningLanguage";
import type { LibraryLanguages } from "./toPublicVocabulary";

export const getLibraryLanguages = (stores: MeaningLanguageStores): LibraryLanguages => ({
  learning: stores.setStore.currentSet?.learningLanguageCode ?? "any",
  meaning: getMeaningLanguage(stores),
});

import { getMeaningLanguage, type MeaningLanguageStores } from "../../terms/dictionary/getMeaningLanguage";
import type { LibraryLanguages } from "./toPublicVocabulary";

export const getLibraryLanguages = (stores: MeaningLanguageStores): LibraryLanguages => ({
  learning: stores.setStore.currentSet?.learningLanguageCode ?? "any",
  meaning: getMeaningLanguage(stores),
});

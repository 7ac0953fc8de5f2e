import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { getMeaningLanguage, type MeaningLanguageStores } from "../../terms/dictionary/getMeaningLanguage";
import type {
  PublicSetResolver,
  SearchPublicPhrasesResponseResolver,
  SearchPublicSetsResponseResolver,
} from "../sagas/libraryAnswers";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { type LibraryLanguages, toPublicVocabulary } from "../words/toPublicVocabulary";
import type { ObservablePublicListState } from "./ObservablePublicListState";
import { PublicListDelegate } from "./PublicListDelegate";

export type PublicSet = Resolved<PublicSetResolver>;
type SetsAnswer = Resolved<SearchPublicSetsResponseResolver>;
type PhrasesAnswer = Resolved<SearchPublicPhrasesResponseResolver>;

export const getLibraryLanguages = (stores: MeaningLanguageStores): LibraryLanguages => ({
  learning: stores.setStore.currentSet?.learningLanguageCode ?? "any",
  meaning: getMeaningLanguage(stores),
});

export const createPublicSetList = (
  eventBus: EventBus,
  stores: MeaningLanguageStores,
  state: ObservablePublicListState<PublicSet>,
) =>
  new PublicListDelegate<PublicSet, SetsAnswer>(eventBus, () => getLibraryLanguages(stores), state, {
    request: ActionType.PUBLIC_LIBRARY__SEARCH_SETS,
    succeeded: ActionType.PUBLIC_LIBRARY__SEARCH_SETS_SUCCEEDED,
    failed: ActionType.PUBLIC_LIBRARY__SEARCH_SETS_FAILED,
    read: ({ word_categories }) => word_categories,
  });

/** `categoryName` is the word book for what the learner adds from this list. */
export const createPublicVocabularyList = (
  eventBus: EventBus,
  stores: MeaningLanguageStores,
  state: ObservablePublicListState<ObservablePublicVocabulary>,
  categoryName: string,
) =>
  new PublicListDelegate<ObservablePublicVocabulary, PhrasesAnswer>(
    eventBus,
    () => getLibraryLanguages(stores),
    state,
    {
      request: ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY,
      succeeded: ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY_SUCCEEDED,
      failed: ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY_FAILED,
      read: ({ phrase, phrase_ts }, languages) =>
        toPublicVocabulary({ phrases: phrase, phrase_ts }, languages, { categoryName }),
    },
  );

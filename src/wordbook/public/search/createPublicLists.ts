/*
 * Builds the delegates for the two lists of the public library, one for word books and one for
 * words. Each joins a way to get the current languages, the state to fill and a function that
 * fetches one page. The fetch functions bring the different answers into one shape, `items` with
 * `nextOffset`.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { getMeaningLanguage, type MeaningLanguageStores } from "../../terms/dictionary/getMeaningLanguage";
import type { PublicSetResolver } from "../sagas/libraryAnswers";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { type LibraryLanguages, toPublicVocabulary } from "../words/toPublicVocabulary";
import type { ObservablePublicListState } from "./ObservablePublicListState";
import { PublicListDelegate } from "./PublicListDelegate";

/**
 * Derived from the resolver, so the type changes along with what the resolver yields.
 */
export type PublicSet = Resolved<PublicSetResolver>;

/**
 * Without a current set the learning language is "any". Both lists pass this as a function, not as
 * a value, so that a set chosen later counts the next time the languages are asked for.
 */
export const getLibraryLanguages = (stores: MeaningLanguageStores): LibraryLanguages => ({
  learning: stores.setStore.currentSet?.learningLanguageCode ?? "any",
  meaning: getMeaningLanguage(stores),
});

export const createPublicSetList = (
  eventBus: EventBus,
  stores: MeaningLanguageStores,
  state: ObservablePublicListState<PublicSet>,
) =>
  new PublicListDelegate(
    () => getLibraryLanguages(stores),
    state,
    async (query) => {
      // The word books are used as they come; only the name of the field changes to `items`.
      const { word_categories, nextOffset } = await eventBus.request(
        ActionType.PUBLIC_LIBRARY__SEARCH_SETS,
        query,
      );
      return { items: word_categories, nextOffset };
    },
  );

/** `categoryName` is the word book for what the learner adds from this list. */
export const createPublicVocabularyList = (
  eventBus: EventBus,
  stores: MeaningLanguageStores,
  state: ObservablePublicListState<ObservablePublicVocabulary>,
  categoryName: string,
) =>
  new PublicListDelegate(
    () => getLibraryLanguages(stores),
    state,
    async (query, languages) => {
      // The words need a conversion: both parts of the answer are joined with the languages of the
      // query and the name of the word book.
      const { phrase, phrase_ts, nextOffset } = await eventBus.request(
        ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY,
        query,
      );
      return {
        items: toPublicVocabulary({ phrases: phrase, phrase_ts }, languages, { categoryName }),
        nextOffset,
      };
    },
  );

/*
 * Fetches pages of library words with one of two requests and turns either answer into
 * `ObservablePublicVocabulary` items, so that the list need not know which request was made. The
 * form is chosen at construction and holds for every page.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { toPublicVocabulary } from "../words/toPublicVocabulary";
import { type ObservablePublicListState, PublicListDelegate } from "./PublicListDelegate";

/** "phrases" have a translation, a picture and recordings; "entries" are written as in a dictionary. */
export type WordForm = "phrases" | "entries";

/** Finds words of the public library. */
export class PublicVocabularyListDelegate extends PublicListDelegate<ObservablePublicVocabulary> {
  constructor(
    screen: ScreenTools,
    state: ObservablePublicListState<ObservablePublicVocabulary>,
    form: WordForm,
  ) {
    super(screen, state, async (query, languages) => {
      // Entries are wrapped one by one, in the order of the answer, and the languages are not
      // needed for it.
      if (form === "entries") {
        const { vocabularyList, nextOffset } = await screen.eventBus.request(
          ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY,
          query,
        );
        return { items: vocabularyList.map((entry) => new ObservablePublicVocabulary(entry)), nextOffset };
      }
      // `phrase` and `phrase_ts` belong to one answer and are converted together, along with the
      // languages of the query. `nextOffset` goes back unchanged, as it does for entries.
      const { phrase, phrase_ts, nextOffset } = await screen.eventBus.request(
        ActionType.PUBLIC_LIBRARY__SEARCH_PHRASES,
        query,
      );
      return {
        items: toPublicVocabulary({ phrases: phrase, phrase_ts }, languages, {
          categoryName: baseConstants.libraryCategoryName,
        }),
        nextOffset,
      };
    });
  }
}

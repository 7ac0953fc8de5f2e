/*
 * Fetches pages of word books and, beside them, the total for the language pair. The first page
 * without a search term starts the count request but does not wait for it, so the page and the
 * count may arrive in either order.
 */
import { type IObservableValue, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { PublicSet } from "../sagas/libraryAnswers";
import { type ObservablePublicListState, PublicListDelegate } from "./PublicListDelegate";

/** Finds word books of the public library, and knows how many there are in all. */
export class PublicSetListDelegate extends PublicListDelegate<PublicSet> {
  constructor(
    screen: ScreenTools,
    state: ObservablePublicListState<PublicSet>,
    private readonly publicSetCount?: IObservableValue<number | null>,
  ) {
    // The callback uses `this`, which exists only once `super` has returned, so the base
    // constructor must not call it while it runs.
    super(screen, state, async (query) => {
      // Searches and later pages leave the count as it is, since the total depends on the language
      // pair alone.
      if (publicSetCount && !query.searchTerm && query.offset === 0)
        void this.fetchCount(query.languageCodePair);
      const { word_categories, nextOffset } = await screen.eventBus.request(
        ActionType.PUBLIC_LIBRARY__SEARCH_SETS,
        query,
      );
      return { items: word_categories, nextOffset };
    });
  }

  /** The list does without its count when that doesn't come. */
  private async fetchCount(languageCodePair: string): Promise<void> {
    const answer = await this.screen.eventBus
      .request(ActionType.PUBLIC_LIBRARY__GET_SET_COUNT, { languageCodePair })
      .catch(() => undefined);
    // The languages may have changed during the wait, and an answer for the former pair must not
    // replace the newer count. `runInAction` is needed because code after an `await` no longer
    // belongs to a MobX action.
    if (languageCodePair === this.languageCodePair)
      runInAction(() => this.publicSetCount?.set(answer?.count ?? null));
  }
}

import { ActionType } from "@/core/actions/ActionType";
import type { VocabularySortType } from "@/core/enums/VocabularySortType";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import { toCondition, type VocabularyFilter } from "./vocabularyFilters";

interface Listing {
  setId: string;
  categoryNames?: readonly string[];
  isClipBank: boolean;
  filter: VocabularyFilter;
  sortType: VocabularySortType;
  textSearch: string;
}

/** Fills the screen and what lies just below it: a learner who types on never sees more of these results. */
const FIRST_PAGE = 25;

const toPage = (offset: number) => ({ offset, ...(offset === 0 && { limit: FIRST_PAGE }) });

/** Lists terms into the state of a screen. What is shown stays until the first page has arrived. */
export class VocabularyListDelegate {
  constructor(
    private readonly screen: ScreenTools,
    private readonly state: ObservableVocabularyListState,
  ) {}

  prepareAndFetch({ setId, categoryNames, filter, ...narrowing }: Listing): void {
    const intervals = getInitialIntervals(this.screen.rootStore.setStore.currentSet);
    const list = { ...narrowing, filterCondition: toCondition(filter, { setId, categoryNames }, intervals) };
    this.state.listTerms({
      textSearch: list.textSearch,
      fetchFrom: (offset) =>
        this.screen.eventBus.request(ActionType.VOCABULARY__FETCH, { list, ...toPage(offset) }),
      fetchStates: () => this.screen.eventBus.request(ActionType.VOCABULARY__FETCH_STATES, list),
    });
  }

  prepareAndSearch(list: { setId: string; searchTerm: string; isClipBank: boolean }): void {
    this.state.listTerms({
      textSearch: list.searchTerm,
      fetchFrom: (offset) =>
        this.screen.eventBus.request(ActionType.SEARCH__SEARCH, { list, ...toPage(offset) }),
      fetchStates: () => this.screen.eventBus.request(ActionType.SEARCH__FETCH_STATES, list),
    });
  }
}

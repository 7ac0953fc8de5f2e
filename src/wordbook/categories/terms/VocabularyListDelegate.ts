import { ActionType } from "@/core/actions/ActionType";
import type { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { EventBus } from "@/core/events/EventBus";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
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
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly state: ObservableVocabularyListState,
  ) {}

  prepareAndFetch({ setId, categoryNames, filter, ...narrowing }: Listing): void {
    const intervals = getInitialIntervals(this.setStore.currentSet);
    const list = { ...narrowing, filterCondition: toCondition(filter, { setId, categoryNames }, intervals) };
    this.state.listTerms({
      textSearch: list.textSearch,
      fetchFrom: (offset) => this.eventBus.request(ActionType.VOCABULARY__FETCH, { list, ...toPage(offset) }),
      fetchStates: () => this.eventBus.request(ActionType.VOCABULARY__FETCH_STATES, list),
    });
  }

  prepareAndSearch(list: { setId: string; searchTerm: string; isClipBank: boolean }): void {
    this.state.listTerms({
      textSearch: list.searchTerm,
      fetchFrom: (offset) => this.eventBus.request(ActionType.SEARCH__SEARCH, { list, ...toPage(offset) }),
      fetchStates: () => this.eventBus.request(ActionType.SEARCH__FETCH_STATES, list),
    });
  }
}

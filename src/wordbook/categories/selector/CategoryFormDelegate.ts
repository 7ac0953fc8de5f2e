import { action, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableCategoryFormState } from "./ObservableCategoryFormState";

/** More word books than anybody keeps: a search among them answers while typing. */
const LIMIT = 2000;

/** Lists the word books of the current set and takes the choice. */
export class CategoryFormDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: ObservableSetStore,
    private readonly state: ObservableCategoryFormState,
  ) {}

  readonly fetchSuggestions = async (): Promise<void> => {
    const setId = this.setStore.currentSetId;
    // Without a set there are no word books.
    if (!setId) return;
    const filterCondition = { setId, vocabularyStatus: VocabularyStatus.ACTIVE };
    const sortType = CategorySortType.SORT_BY_NAME_ASC;
    this.setFetchState(ActivityState.ACTIVE);
    try {
      const { categoryList } = await this.eventBus.request(ActionType.MY_LIBRARY__FETCH_CATEGORY, {
        filterCondition,
        sortType,
        limit: LIMIT,
      });
      runInAction(() => {
        this.state.categories = categoryList;
        this.setFetchState(ActivityState.INACTIVE);
      });
    } catch {
      this.setFetchState(ActivityState.ERROR);
    }
  };

  readonly handleInputChange = action((text: string) => {
    this.state.searchInput = text;
  });

  readonly selectCategory = action((name: string, image: string | null) => {
    this.state.categoryName = name;
    this.state.categoryImage = image ?? "";
  });

  private setFetchState(value: ActivityState): void {
    runInAction(() => this.state.fetchSuggestionsState.set(value));
  }
}

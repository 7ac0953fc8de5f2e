import { action, computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { nameWordBook } from "@/core/strings/nameWordBook";
import type { Category } from "@/database/models/CategoryModel";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** The word books to choose from, and the one that is chosen. */
export class ObservableCategoryFormState {
  @observable accessor searchInput = "";
  @observable accessor categoryName: string;
  @observable accessor categoryImage = "";
  /** All word books of the set. Null until they are there. */
  @observableRef accessor categories: readonly Category[] | null = null;
  readonly fetchSuggestionsState = observable.box(ActivityState.INACTIVE);

  constructor(private readonly openedName = "") {
    this.categoryName = openedName;
  }

  /** The one that was chosen before stands first. */
  @computed get suggestions(): readonly Category[] {
    const typed = this.searchInput.trim().toLowerCase();
    const found = (this.categories ?? []).filter(({ categoryName }) =>
      nameWordBook(categoryName).toLowerCase().includes(typed),
    );
    const isOpened = ({ categoryName }: Category) => categoryName === this.openedName;
    return [...found.filter(isOpened), ...found.filter((category) => !isOpened(category))];
  }
}

/** More word books than anybody keeps: a search among them answers while typing. */
const LIMIT = 2000;

/** Lists the word books of the current set and takes the choice. */
export class CategoryFormDelegate {
  constructor(
    private readonly screen: ScreenTools,
    private readonly state: ObservableCategoryFormState,
  ) {}

  readonly fetchSuggestions = async (): Promise<void> => {
    const { eventBus, rootStore } = this.screen;
    const setId = rootStore.setStore.currentSetId;
    // Without a set there are no word books.
    if (!setId) return;
    const filterCondition = { setId, vocabularyStatus: VocabularyStatus.ACTIVE };
    const sortType = CategorySortType.SORT_BY_NAME_ASC;
    this.setFetchState(ActivityState.ACTIVE);
    try {
      const { categoryList } = await eventBus.request(ActionType.MY_LIBRARY__FETCH_CATEGORY, {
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

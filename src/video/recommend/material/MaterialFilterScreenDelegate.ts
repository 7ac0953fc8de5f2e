import { action, computed, type ObservableSet, observable } from "mobx";
import { levels } from "@/core/tables/levels";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { catsSortByAlphaName } from "../../browsing/categories/catsSortByAlphaName";
import type { MaterialFilterParams } from "./MaterialFilterParams";

export class ObservableMaterialFilterScreen extends ObservableScreen {
  readonly categories;
  readonly selectedCategories;
  readonly selectedLevels;

  constructor(params: MaterialFilterParams) {
    super();
    this.categories = catsSortByAlphaName(params.categories);
    this.selectedCategories = observable.set(params.selectedCategories);
    this.selectedLevels = observable.set(params.selectedLevels);
  }

  @computed get isSelectAll(): boolean {
    return (
      this.categories.every(({ id }) => this.selectedCategories.has(id)) &&
      levels.every(({ id }) => this.selectedLevels.has(id))
    );
  }
}

/** Lets the learner choose topics and levels, and hands a changed choice to the opener. */
export class MaterialFilterScreenDelegate {
  constructor(
    private readonly model: ObservableMaterialFilterScreen,
    private readonly params: MaterialFilterParams,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
  ) {}

  readonly chooseCategory = (id: string): void => toggle(this.model.selectedCategories, id);

  readonly chooseLevel = (id: number): void => toggle(this.model.selectedLevels, id);

  readonly chooseAll = action((): void => {
    const { isSelectAll, categories, selectedCategories, selectedLevels } = this.model;
    if (isSelectAll) {
      selectedCategories.clear();
      selectedLevels.clear();
      return;
    }
    for (const { id } of categories) selectedCategories.add(id);
    for (const { id } of levels) selectedLevels.add(id);
  });

  readonly goBack = (): void => {
    this.navigatorDelegate.dismissScreen();
    const { selectedCategories, selectedLevels } = this.model;
    const hasChanged =
      !isSame(selectedCategories, this.params.selectedCategories) ||
      !isSame(selectedLevels, this.params.selectedLevels);
    if (!hasChanged) return;
    const chosenLevels = levels.map(({ id }) => id).filter((id) => selectedLevels.has(id));
    this.params.onBack?.([...selectedCategories], chosenLevels);
  };
}

const toggle = action(<Id>(chosen: ObservableSet<Id>, id: Id): void => {
  if (!chosen.delete(id)) chosen.add(id);
});

const isSame = <Id>(chosen: ReadonlySet<Id>, before: readonly Id[]) =>
  chosen.size === new Set(before).size && before.every((id) => chosen.has(id));

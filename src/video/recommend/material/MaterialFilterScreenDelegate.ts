import { action, type ObservableSet } from "mobx";
import { levels } from "@/core/tables/levels";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { MaterialFilterParams } from "./MaterialFilterParams";
import type { ObservableMaterialFilterScreen } from "./ObservableMaterialFilterScreen";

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

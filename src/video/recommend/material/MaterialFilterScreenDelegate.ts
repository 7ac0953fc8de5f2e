/*
 * Keeps the choice of topics and levels while the filter is open and decides what the opener gets
 * back. The model copies the passed ids into observable sets, and the delegate toggles, fills or
 * clears them. The passed arrays stay as they were, so that goBack can compare the sets with them
 * and report just a real change.
 */
import { action, computed, type ObservableSet, observable } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { levels } from "@/core/tables/levels";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { catsSortByAlphaName } from "../../browsing/categories/catsSortByAlphaName";
import type { NamedCategory } from "../../browsing/categories/getCategoryName";

interface MaterialFilterParams {
  /** Of what is filtered, where that is not videos. */
  title?: string;
  categories: readonly (NamedCategory & { id: string })[];
  selectedCategories: readonly string[];
  selectedLevels: readonly number[];
  /** Takes a changed choice. */
  onBack?(categories: readonly string[], levels: readonly number[]): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATERIAL_FILTER_SCREEN]: MaterialFilterParams;
  }
}

export class ObservableMaterialFilterScreen extends ObservableScreen {
  /**
   * These fields have no written types; TypeScript infers them from the assignments in the
   * constructor.
   */
  readonly categories;
  readonly selectedCategories;
  readonly selectedLevels;

  constructor(params: MaterialFilterParams) {
    super();
    this.categories = catsSortByAlphaName(params.categories);
    this.selectedCategories = observable.set(params.selectedCategories);
    this.selectedLevels = observable.set(params.selectedLevels);
  }

  /**
   * Asks whether each listed topic and level is chosen, so further ids in the sets do not matter.
   * An empty list of categories counts as fully chosen, and then the levels alone decide.
   */
  @computed get isSelectAll(): boolean {
    return (
      this.categories.every(({ id }) => this.selectedCategories.has(id)) &&
      levels.every(({ id }) => this.selectedLevels.has(id))
    );
  }
}

/** Lets the learner choose topics and levels, and hands a changed choice to the opener. */
export class MaterialFilterScreenDelegate {
  constructor(private readonly screen: OpenScreen<MaterialFilterParams, ObservableMaterialFilterScreen>) {}

  readonly chooseCategory = (id: string): void => toggle(this.screen.observableScreen.selectedCategories, id);

  readonly chooseLevel = (id: number): void => toggle(this.screen.observableScreen.selectedLevels, id);

  /**
   * With "gone" and "a" chosen and "a" and "b" listed, the first call adds "b" and the levels and
   * keeps "gone". The next one clears the sets, "gone" included. One action makes observers see
   * the end result and no steps between.
   */
  readonly chooseAll = action((): void => {
    const { isSelectAll, categories, selectedCategories, selectedLevels } = this.screen.observableScreen;
    if (isSelectAll) {
      selectedCategories.clear();
      selectedLevels.clear();
      return;
    }
    for (const { id } of categories) selectedCategories.add(id);
    for (const { id } of levels) selectedLevels.add(id);
  });

  /**
   * Compares with the ids passed at opening, so toggling something twice reports nothing.
   */
  readonly goBack = (): void => {
    const { navigatorDelegate, observableScreen, passedProps } = this.screen;
    navigatorDelegate.dismissScreen();
    const { selectedCategories, selectedLevels } = observableScreen;
    const hasChanged =
      !isSame(selectedCategories, passedProps.selectedCategories) ||
      !isSame(selectedLevels, passedProps.selectedLevels);
    if (!hasChanged) return;
    // Goes through the table to give the levels in its order: tapping 3 and then 2 yields [2, 3].
    // Topics keep the order of their set instead, and include chosen ids that are not listed.
    const chosenLevels = levels.map(({ id }) => id).filter((id) => selectedLevels.has(id));
    passedProps.onBack?.([...selectedCategories], chosenLevels);
  };
}

/**
 * The set's delete returns false when the id was absent, and that is the case in which it is
 * added.
 */
const toggle = action(<Id>(chosen: ObservableSet<Id>, id: Id): void => {
  if (!chosen.delete(id)) chosen.add(id);
});

/**
 * Compares members and ignores order. Repeats in the earlier list are merged first, so ["a", "a"]
 * equals a set of just "a"; the equal sizes then rule out additions.
 */
const isSame = <Id>(chosen: ReadonlySet<Id>, before: readonly Id[]) =>
  chosen.size === new Set(before).size && before.every((id) => chosen.has(id));

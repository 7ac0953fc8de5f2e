/*
 * Holds the state of a screen that chooses a word book; its form starts from the given name, or
 * empty without one.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCategoryFormState } from "./ObservableCategoryFormState";

export class ObservableCategorySelectorScreen extends ObservableScreen {
  readonly categoryFormState: ObservableCategoryFormState;

  constructor(initialCategoryName?: string) {
    super();
    this.categoryFormState = new ObservableCategoryFormState(initialCategoryName);
  }
}

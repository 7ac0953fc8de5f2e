/*
 * Holds the state of a screen on which a word book is chosen; the caller names the screen, and the
 * initial name merely seeds the form.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCategoryFormState } from "./ObservableCategoryFormState";

export class ObservableCategorySelectorScreen extends ObservableScreen {
  readonly categoryFormState: ObservableCategoryFormState;

  constructor(componentId: string, screenName: ScreenName, initialCategoryName?: string) {
    super(componentId, screenName);
    this.categoryFormState = new ObservableCategoryFormState(initialCategoryName);
  }
}

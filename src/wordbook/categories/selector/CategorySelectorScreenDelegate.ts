/*
 * Carries the choice of a word book from the form back to the opener. Saving or choosing all
 * dismisses the screen first, and the opener's callback runs when the screen state has become
 * UNMOUNTED. Where the choice is remembered, saving also stores it just before that callback.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenState } from "@/core/enums/ScreenState";
import { saveActiveBook } from "@/state/user/activeBook";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { CategoryFormDelegate, ObservableCategoryFormState } from "./CategoryFormDelegate";

export class ObservableCategorySelectorScreen extends ObservableScreen {
  readonly categoryFormState: ObservableCategoryFormState;

  constructor(initialCategoryName?: string) {
    super();
    this.categoryFormState = new ObservableCategoryFormState(initialCategoryName);
  }
}

export interface SelectorParams {
  screenTitle?: string;
  initialCategoryName?: string;
  /** Called once the screen has closed. An empty name stands for all word books. */
  onSelect(categoryName: string, categoryImage: string): void;
}

/** Hands the choice to the opener, once the screen is gone: openers go on with dialogs. */
export class CategorySelectorScreenDelegate {
  readonly form: CategoryFormDelegate;

  constructor(
    private readonly screen: OpenScreen<SelectorParams, ObservableCategorySelectorScreen>,
    /** Where words are chosen to practise, the choice stays for the next time. */
    private readonly isRemembered: boolean,
  ) {
    // The form works on the model's own state, so what it selects is what save reads.
    this.form = new CategoryFormDelegate(screen, screen.observableScreen.categoryFormState);
  }

  readonly save = (): void => {
    const { observableScreen, passedProps } = this.screen;
    // Read before closing, so the callback gets the values as they were at the press. The image is
    // empty if the opened book was kept without a tap.
    const { categoryName, categoryImage } = observableScreen.categoryFormState;
    this.close(() => {
      if (this.isRemembered) this.remember(categoryName);
      passedProps.onSelect(categoryName, categoryImage);
    });
  };

  readonly selectAll = (): void => this.close(() => this.screen.passedProps.onSelect("", ""));

  private close(then: () => void): void {
    const { observer, observableScreen, navigatorDelegate } = this.screen;
    // The wait is set up before the dismissal, so the change to UNMOUNTED cannot be missed.
    observer.when(() => observableScreen.screenState === ScreenState.UNMOUNTED, then);
    navigatorDelegate.dismissScreen();
  }

  private remember(categoryName: string): void {
    const { eventBus } = this.screen;
    // "Food" publishes isAllWb as false and then saves the book; an empty name publishes true and
    // leaves the saved book alone.
    eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { isAllWb: categoryName === "" }));
    // Not awaited: the opener is called without waiting for the book to be saved.
    if (categoryName) void saveActiveBook(this.screen, categoryName);
  }
}

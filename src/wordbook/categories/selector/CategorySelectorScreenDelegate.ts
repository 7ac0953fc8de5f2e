import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenState } from "@/core/enums/ScreenState";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import { saveActiveBook } from "@/state/user/saveActiveBook";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCategoryFormState } from "./ObservableCategoryFormState";

export class ObservableCategorySelectorScreen extends ObservableScreen {
  readonly categoryFormState: ObservableCategoryFormState;

  constructor(initialCategoryName?: string) {
    super();
    this.categoryFormState = new ObservableCategoryFormState(initialCategoryName);
  }
}

/** An empty name stands for all word books. */
export type OnSelectCategory = (categoryName: string, categoryImage: string) => void;

/** Hands the choice to the opener, once the screen is gone: openers go on with dialogs. */
export class CategorySelectorScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly model: ObservableCategorySelectorScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onSelect: OnSelectCategory,
    /** Where words are chosen to practise, the choice stays for the next time. */
    private readonly isRemembered: boolean,
  ) {}

  readonly save = (): void => {
    const { categoryName, categoryImage } = this.model.categoryFormState;
    this.close(() => {
      if (this.isRemembered) this.remember(categoryName);
      this.onSelect(categoryName, categoryImage);
    });
  };

  readonly selectAll = (): void => this.close(() => this.onSelect("", ""));

  private close(then: () => void): void {
    this.observer.when(() => this.model.screenState === ScreenState.UNMOUNTED, then);
    this.navigatorDelegate.dismissScreen();
  }

  private remember(categoryName: string): void {
    this.eventBus.publish(
      createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { isAllWb: categoryName === "" }),
    );
    if (categoryName) void saveActiveBook(this.eventBus, categoryName);
  }
}

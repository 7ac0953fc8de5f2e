/*
 * Puts together the delegates behind the menus for word books and terms, using the props, event
 * bus and create methods inherited from ScreenFactory. The methods build on one another: the word
 * book menu takes an action menu and an edit delegate made here, and the edit delegate brings its
 * own bulk editing. These methods cache nothing, so delegates that have to share state must come
 * from one call.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import { CategoryActionMenuDelegate } from "./menus/CategoryActionMenuDelegate";
import { CategoryEditDelegate } from "./menus/CategoryEditDelegate";
import { VocabularyBulkEditDelegate } from "./menus/VocabularyBulkEditDelegate";
import type { ObservableVocabularyListState } from "./terms/ObservableVocabularyListState";
import { VocabularyActionMenuDelegate } from "./terms/VocabularyActionMenuDelegate";
import { VocabularyBulkActionMenuDelegate } from "./terms/VocabularyBulkActionMenuDelegate";
import { VocabularySelectionDelegate } from "./terms/VocabularySelectionDelegate";

/** Builds the menus with which word books and terms are changed. */
export class CategoryScreenFactory<Passed = object> extends ScreenFactory<Passed> {
  createActionMenuDelegate(): ActionMenuDelegate {
    return new ActionMenuDelegate(this.props.observableLightBox, this.createNavigatorDelegate());
  }

  /**
   * The bulk edit delegate inside gets the same event bus as the delegate around it, so requests
   * from both go over one bus.
   */
  createCategoryEditDelegate(): CategoryEditDelegate {
    return new CategoryEditDelegate(
      this.eventBus,
      this.props.rootStore.setStore,
      new VocabularyBulkEditDelegate(this.eventBus),
      this.createSetSelectionMenuDelegate(),
      this.createDialogDelegate(),
      this.createNavigatorDelegate(),
    );
  }

  createCategoryActionMenuDelegate(): CategoryActionMenuDelegate {
    const { setStore } = this.props.rootStore;
    return new CategoryActionMenuDelegate(
      this.eventBus,
      setStore,
      this.createActionMenuDelegate(),
      this.createCategoryEditDelegate(),
      new BookNameDelegate(this.createDialogDelegate()),
      this.createNavigatorDelegate(),
    );
  }

  /** What a list of terms offers for one of them and for those that are selected. */
  createTermDelegates(state: ObservableVocabularyListState, isClipBank: boolean) {
    // This menu and the navigator below serve both term menus.
    const menu = this.createActionMenuDelegate();
    const navigatorDelegate = this.createNavigatorDelegate();
    // One selection is returned to the caller and given to both menus, so the three work on the
    // same selected terms. Making another for one of the menus would break that link.
    const selection = new VocabularySelectionDelegate(state);
    return {
      selection,
      termMenu: new VocabularyActionMenuDelegate(this.eventBus, menu, navigatorDelegate, selection),
      bulkMenu: new VocabularyBulkActionMenuDelegate(
        state,
        isClipBank,
        menu,
        new VocabularyBulkEditDelegate(this.eventBus),
        selection,
        this.createSetSelectionMenuDelegate(),
        this.createDialogDelegate(),
        navigatorDelegate,
      ),
    };
  }
}

/*
 * Builds the delegates behind the menus and dialogs for word books and terms, and hands each what
 * it needs from the screen's props. The larger ones are put together from the smaller: the
 * category menu contains an action menu and a word book editor, made by the methods above it. Each
 * call builds new delegates, so whatever has to share state must come from the same call.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { ThemedOptions } from "@/ui-framework/containers/ScreenProps";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { CategoryActionMenuDelegate } from "./menus/CategoryActionMenuDelegate";
import { VocabularyBulkEditDelegate } from "./menus/VocabularyBulkEditDelegate";
import { WordBookEditDelegate } from "./menus/WordBookEditDelegate";
import type { ObservableVocabularyListState } from "./terms/ObservableVocabularyListState";
import { VocabularyActionMenuDelegate } from "./terms/VocabularyActionMenuDelegate";
import { VocabularyBulkActionMenuDelegate } from "./terms/VocabularyBulkActionMenuDelegate";
import { VocabularySelectionDelegate } from "./terms/VocabularySelectionDelegate";

/**
 * Shared by the menus, dialogs and set selection made here, so that they look alike.
 */
const styles: ThemedOptions = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;

/** Builds the menus with which word books and terms are changed. */
export class BankScreenFactory<Passed = object> extends ScreenFactory<Passed> {
  createActionMenuDelegate(): ActionMenuDelegate {
    return new ActionMenuDelegate(this.props.observableLightBox, this.createNavigatorDelegate(), styles);
  }

  /**
   * Deleting, moving or renaming is not done here: the editor gets the event bus and set store, a
   * bulk editor for terms, and its own set selection, dialog and navigator.
   */
  createWordBookEditDelegate(): WordBookEditDelegate {
    return new WordBookEditDelegate(
      this.eventBus,
      this.props.rootStore.setStore,
      new VocabularyBulkEditDelegate(this.eventBus),
      this.createSetSelectionMenuDelegate(styles),
      this.createDialogDelegate(styles),
      this.createNavigatorDelegate(),
    );
  }

  /**
   * The action menu and the word book editor each get a navigator of their own, besides the one
   * passed here.
   */
  createCategoryActionMenuDelegate(): CategoryActionMenuDelegate {
    const { setStore } = this.props.rootStore;
    return new CategoryActionMenuDelegate(
      this.eventBus,
      setStore,
      this.createActionMenuDelegate(),
      this.createWordBookEditDelegate(),
      new BookNameDelegate(this.createDialogDelegate(styles)),
      this.createNavigatorDelegate(),
    );
  }

  /** What a list of terms offers for one of them and for those that are selected. */
  createTermDelegates(state: ObservableVocabularyListState, isClipbank: boolean) {
    // One menu and one navigator serve both the single term and the selected ones.
    const menu = this.createActionMenuDelegate();
    const navigatorDelegate = this.createNavigatorDelegate();
    // Has to be a single instance: both menus and the caller get it, so they all work on the same
    // selection over the given state. With one for each, a menu could miss what was selected
    // through the other.
    const selection = new VocabularySelectionDelegate(state);
    return {
      selection,
      termMenu: new VocabularyActionMenuDelegate(this.eventBus, menu, navigatorDelegate, selection),
      bulkMenu: new VocabularyBulkActionMenuDelegate(
        state,
        isClipbank,
        menu,
        new VocabularyBulkEditDelegate(this.eventBus),
        selection,
        this.createSetSelectionMenuDelegate(styles),
        this.createDialogDelegate(styles),
        navigatorDelegate,
      ),
    };
  }
}

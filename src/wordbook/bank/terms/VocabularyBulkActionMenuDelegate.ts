/*
 * Carries out actions on the selected terms and offers the less frequent ones in a menu. Each edit
 * reads the selection from the shared list state, turns it into one change per term, gives these
 * to the bulk edit delegate and then clears the selection. Choosing a category or a set happens
 * elsewhere first, and the edit waits for the callback.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { bankStrings } from "../bankStrings";
import type { ActionMenuDelegate } from "../menus/ActionMenuDelegate";
import type { VocabularyBulkEditDelegate } from "../menus/VocabularyBulkEditDelegate";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import { VocabularyBulkActionMenuIds as Ids } from "./VocabularyBulkActionMenuIds";
import type { VocabularySelectionDelegate } from "./VocabularySelectionDelegate";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;

/** What can be done to the selected terms of a list. */
export class VocabularyBulkActionMenuDelegate {
  constructor(
    private readonly state: ObservableVocabularyListState,
    private readonly menu: ActionMenuDelegate,
    private readonly bulkEditDelegate: VocabularyBulkEditDelegate,
    private readonly selectionDelegate: VocabularySelectionDelegate,
    private readonly setSelectionMenuDelegate: SetSelectionMenuDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /**
   * The handlers are looked up when the menu is opened, so it does not matter that `categorize` is
   * declared further down. Choosing all covers the terms loaded so far, not pages still to come.
   */
  readonly show = (): void =>
    this.menu.show({
      testID: Ids.ACTION_MENU,
      title: strings.Action,
      items: [
        {
          testID: Ids.SELECT_ALL_FETCHED_TERMS_BTN,
          text: strings.chooseAll,
          icon: "check-square",
          onPress: this.selectionDelegate.selectAll,
        },
        {
          testID: Ids.CATEGORIZE_SELECTED_BTN,
          text: strings.Recategorize_selected,
          icon: "move",
          onPress: this.categorize,
        },
        {
          testID: Ids.MOVE_SELECTED_BTN,
          text: strings.Move_selected,
          icon: "globe",
          onPress: this.move,
        },
        {
          testID: Ids.RESTORE_SELECTED_BTN,
          text: strings.Restore_selected,
          icon: "rotate-ccw",
          onPress: () => this.changeStatus(ACTIVE),
        },
      ],
    });

  readonly archiveAll = (): void => this.changeStatus(ARCHIVED);

  readonly ignoreAll = (): void => this.changeStatus(IGNORED);

  readonly deleteAll = (): void => this.changeStatus(DELETED);

  /**
   * Terms that already have the status are left out. With three selected, one of them archived,
   * archiving sends two changes and two former statuses.
   */
  private changeStatus(vocabularyStatus: VocabularyStatus): void {
    const doneTexts = {
      [ACTIVE]: bankStrings.termsRestored,
      [ARCHIVED]: strings.Archived_terms_successfully,
      [DELETED]: bankStrings.termsDeleted,
      [IGNORED]: strings.Ignored_terms_successfully,
      [STARED]: "",
    };
    // Collected before the edit, while the terms still hold their old status, and handed over with
    // it so that the former state is known to the edit delegate.
    const formerStatuses = this.state.terms
      .filter((term) => term.isSelected.get() && term.vocabularyStatus !== vocabularyStatus)
      .map((term) => ({ vocabularyId: term.vocabularyId, vocabularyStatus: term.vocabularyStatus }));
    const changes = formerStatuses.map(({ vocabularyId }) => ({ vocabularyId, vocabularyStatus }));
    // The text is picked by the new status: ARCHIVED gives the message for archived terms.
    this.bulkEditDelegate.editTerms(changes, doneTexts[vocabularyStatus], { formerStatuses });
    // Must come last, because the terms to change are found by their selection marks.
    this.selectionDelegate.clearSelections();
  }

  private readonly categorize = (): void =>
    this.navigatorDelegate.push(ScreenName.CATEGORIZE_SCREEN, {
      // The selection is read when a category is chosen, not when the screen opens. Leaving
      // without a choice edits nothing and keeps the selection.
      onSelect: (categoryName: string, categoryImage: string) => {
        // An empty image is stored as null, the form that stands for no image.
        const category = { categoryName, categoryImage: categoryImage || null };
        const changes = this.state.selectedVocabularyIds.map((vocabularyId) => ({ vocabularyId, category }));
        this.bulkEditDelegate.editTerms(changes, strings.Categorizing_terms_successfully);
        this.selectionDelegate.clearSelections();
      },
    });

  private readonly move = (): void =>
    this.setSelectionMenuDelegate.showActiveSets(
      (setId) => {
        // The changes hold only ids; the target set is the same for all of them and travels once,
        // in the options.
        const changes = this.state.selectedVocabularyIds.map((vocabularyId) => ({ vocabularyId }));
        this.bulkEditDelegate.editTerms(changes, strings.Moving_terms_successfully, { setId });
        this.selectionDelegate.clearSelections();
      },
      { hideLeftButton: true, hideRightButton: true, title: strings.Move_to },
    );
}

/*
 * Applies one change to the selected terms of a list, from a menu or from methods called directly.
 * The changes all end in edit, which hands the terms to a bulk edit delegate and clears the
 * selection. Putting terms away asks for confirmation first, restoring does not, and moving first
 * opens a screen or menu for the target. Whether the list holds clips decides the wording of the
 * dialog, the offered moves and a flag of the edit.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import type { BulkEdit } from "../../sagas/BulkEditor";
import { confirmStatusChange, type PutAwayStatus } from "../menus/confirmStatusChange";
import { VocabularyBulkEditDelegate } from "../menus/VocabularyBulkEditDelegate";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import type { VocabularySelectionDelegate } from "./VocabularySelectionDelegate";

const { ACTIVE, ARCHIVED, DELETED, IGNORED } = VocabularyStatus;

/** A screen that lists words, or clips. */
export interface ObservableTermListScreen {
  readonly vocabularyListState: ObservableVocabularyListState;
  readonly isClipBank: boolean;
}

/** What can be done to the selected terms of a list. */
export class VocabularyBulkActionMenuDelegate {
  constructor(
    private readonly screen: OpenScreen<object, ObservableTermListScreen>,
    private readonly selectionDelegate: VocabularySelectionDelegate,
  ) {}

  readonly show = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    navigatorDelegate.showActionMenu({
      testID: "VOCABULARY_BULK_ACTION_MENU",
      title: strings.Action,
      items: [
        {
          testID: "SELECT_ALL_FETCHED_TERMS_BTN",
          text: strings.chooseAll,
          icon: "check-square",
          onPress: this.selectionDelegate.selectAll,
        },
        // Among words, nothing would lead back to a clip.
        ...(observableScreen.isClipBank ? [] : this.createMoveItems()),
        {
          testID: "RESTORE_SELECTED_BTN",
          text: strings.Restore_selected,
          icon: "rotate-ccw",
          onPress: this.restoreAll,
        },
      ],
    });
  };

  readonly archiveAll = (): void => this.putAway(ARCHIVED);

  readonly ignoreAll = (): void => this.putAway(IGNORED);

  readonly deleteAll = (): void => this.putAway(DELETED);

  readonly restoreAll = (): void => this.edit({ type: "changeStatus", newVocabularyStatus: ACTIVE });

  /**
   * The count is read for the dialog, the terms themselves only when the callback runs edit. With
   * 3 words selected, the dialog is given "words" and 3.
   */
  private putAway(to: PutAwayStatus): void {
    const { dialogDelegate, observableScreen } = this.screen;
    const of = observableScreen.isClipBank ? "clips" : "words";
    const count = observableScreen.vocabularyListState.numOfVocabularySelected;
    confirmStatusChange(dialogDelegate, { of, count, to }, () =>
      this.edit({ type: "changeStatus", newVocabularyStatus: to }),
    );
  }

  private createMoveItems(): ActionMenuItemRecord[] {
    return [
      {
        testID: "CATEGORIZE_SELECTED_BTN",
        text: strings.Recategorize_selected,
        icon: "move",
        onPress: () =>
          this.screen.navigatorDelegate.push(ScreenName.CATEGORIZE_SCREEN, {
            // The selection is read only when a word book has been chosen, so it must last while
            // the other screen is open. An empty image is sent as null.
            onSelect: (newCategoryName, image) =>
              this.edit({ type: "recategorize", newCategoryName, newCategoryImage: image || null }),
          }),
      },
      {
        testID: "MOVE_SELECTED_BTN",
        text: strings.Move_selected,
        icon: "globe",
        // Nothing is edited until a set is picked; its id then takes the same way as the other
        // changes.
        onPress: () =>
          new SetSelectionMenuDelegate(this.screen).showActiveSets(
            (newSetId) => this.edit({ type: "moveToSet", newSetId }),
            { hideLeftButton: true, hideRightButton: true, title: strings.Move_to },
          ),
      },
    ];
  }

  /**
   * selectedTerms builds a new array of ids and statuses, so the running edit keeps its terms when
   * the selection is cleared. The edit is not awaited: the selection goes at once, whatever the
   * outcome.
   */
  private edit(edit: BulkEdit): void {
    const { eventBus, observableScreen } = this.screen;
    const { vocabularyListState, isClipBank } = observableScreen;
    void new VocabularyBulkEditDelegate(eventBus).editTerms(
      vocabularyListState.selectedTerms,
      edit,
      isClipBank,
    );
    // Must come after the terms have been read, or the edit would get an empty list.
    this.selectionDelegate.clearSelections();
  }
}

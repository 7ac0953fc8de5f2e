import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import type { BulkEdit } from "../../sagas/BulkEditor";
import { confirmStatusChange, type PutAwayStatus } from "../menus/confirmStatusChange";
import type { VocabularyBulkEditDelegate } from "../menus/VocabularyBulkEditDelegate";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import type { VocabularySelectionDelegate } from "./VocabularySelectionDelegate";

const { ACTIVE, ARCHIVED, DELETED, IGNORED } = VocabularyStatus;

/** What can be done to the selected terms of a list. */
export class VocabularyBulkActionMenuDelegate {
  constructor(
    private readonly state: ObservableVocabularyListState,
    private readonly isClipBank: boolean,
    private readonly menu: ActionMenuDelegate,
    private readonly bulkEditDelegate: VocabularyBulkEditDelegate,
    private readonly selectionDelegate: VocabularySelectionDelegate,
    private readonly setSelectionMenuDelegate: SetSelectionMenuDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly show = (): void =>
    this.menu.show({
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
        ...(this.isClipBank ? [] : this.createMoveItems()),
        {
          testID: "RESTORE_SELECTED_BTN",
          text: strings.Restore_selected,
          icon: "rotate-ccw",
          onPress: this.restoreAll,
        },
      ],
    });

  readonly archiveAll = (): void => this.putAway(ARCHIVED);

  readonly ignoreAll = (): void => this.putAway(IGNORED);

  readonly deleteAll = (): void => this.putAway(DELETED);

  readonly restoreAll = (): void => this.edit({ type: "changeStatus", newVocabularyStatus: ACTIVE });

  private putAway(to: PutAwayStatus): void {
    const of = this.isClipBank ? "clips" : "words";
    confirmStatusChange(this.dialogDelegate, { of, count: this.state.numOfVocabularySelected, to }, () =>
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
          this.navigatorDelegate.push(ScreenName.CATEGORIZE_SCREEN, {
            onSelect: (newCategoryName, image) =>
              this.edit({ type: "recategorize", newCategoryName, newCategoryImage: image || null }),
          }),
      },
      {
        testID: "MOVE_SELECTED_BTN",
        text: strings.Move_selected,
        icon: "globe",
        onPress: () =>
          this.setSelectionMenuDelegate.showActiveSets(
            (newSetId) => this.edit({ type: "moveToSet", newSetId }),
            { hideLeftButton: true, hideRightButton: true, title: strings.Move_to },
          ),
      },
    ];
  }

  private edit(edit: BulkEdit): void {
    void this.bulkEditDelegate.editTerms(this.state.selectedTerms, edit, this.isClipBank);
    this.selectionDelegate.clearSelections();
  }
}

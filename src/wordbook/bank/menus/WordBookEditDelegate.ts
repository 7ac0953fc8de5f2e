/*
 * Changes the terms of whole word books or clip books, and builds the menu entries that start such
 * changes. Each change ends in the same edit step, which translates the books into filter
 * conditions, passes them to the bulk edit delegate and ends the selection. Entries differ in what
 * comes before that: a screen or menu to choose a target, a question, or nothing. Whether the
 * books carry a way to clear a selection also decides the wording and the kind of question.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import type { BulkEdit } from "../../sagas/BulkEditor";
import type { StatusCondition } from "../../sagas/selectByCondition";
import { bankStrings } from "../bankStrings";
import { CategoryActionMenuIds as Ids } from "./CategoryActionMenuIds";
import { confirmStatusChange, type PutAwayStatus } from "./confirmStatusChange";
import type { VocabularyBulkEditDelegate } from "./VocabularyBulkEditDelegate";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;

/** The terms of one status in some word books or clip books. */
export interface Books {
  categories: readonly ObservableCategory[];
  /**
   * Both the filter for the terms to change and the key for which status entries are offered.
   */
  vocabularyStatus: VocabularyStatus;
  isClipbank: boolean;
  /** Given where the books are a selection, which ends with every change. */
  clearSelections?(): void;
}

/** Changes all terms of whole books, and makes the entries of the menus that offer it. */
export class WordBookEditDelegate {
  constructor(
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly bulkEditDelegate: VocabularyBulkEditDelegate,
    private readonly setSelectionMenuDelegate: SetSelectionMenuDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /**
   * The conditions are built before the selection is cleared, so clearing cannot empty them. The
   * result is not awaited, since the bulk edit delegate shows success and failure itself; the
   * selection therefore ends even if the edit fails later.
   */
  edit(books: Books, edit: BulkEdit): void {
    void this.bulkEditDelegate.bulkEdit(this.generateFilterCondition(books), edit);
    books.clearSelections?.();
  }

  /** Asks first: a word book may hold thousands of words. */
  putAway(books: Books, to: PutAwayStatus): void {
    // The count in the question is that of the books, not of their terms: two books with 500 words
    // each ask about 2.
    const of = books.isClipbank ? "clips" : "wordBooks";
    confirmStatusChange(this.dialogDelegate, { of, count: books.categories.length, to }, () =>
      this.changeStatus(books, to),
    );
  }

  createRecategorizeItem(books: Books): ActionMenuItemRecord {
    return {
      testID: Ids.RECATEGORIZE_TERMS_BTN,
      text: books.clearSelections ? strings.Recategorize_selected : bankStrings.moveWords,
      icon: "move",
      // Opening the screen changes nothing yet; the edit starts from the callback, once a word
      // book has been chosen.
      onPress: () =>
        this.navigatorDelegate.push(ScreenName.CATEGORIZE_SCREEN, {
          screenTitle: strings.moveToAnotherWordset,
          // An empty image string becomes null here, as does a missing one, so the edit carries
          // either a real value or null.
          onSelect: (newCategoryName, image) =>
            this.edit(books, { type: "recategorize", newCategoryName, newCategoryImage: image || null }),
        }),
    };
  }

  createMoveItem(books: Books): ActionMenuItemRecord {
    return {
      testID: Ids.MOVE_TERMS_BTN,
      text: books.clearSelections ? strings.Move_selected : strings.changeTargetLanguage,
      icon: "globe",
      // As with recategorizing, the edit waits for the callback that brings the chosen set.
      onPress: () =>
        this.setSelectionMenuDelegate.showActiveSets(
          (newSetId) => this.edit(books, { type: "moveToSet", newSetId }),
          { hideLeftButton: true, hideRightButton: true, title: strings.Move_to },
        ),
    };
  }

  /** What the status of the listed terms leaves to do. */
  createStatusItems(books: Books): ActionMenuItemRecord[] {
    // The presence of the callback is the sign of a selection. Passing one for a single book would
    // switch its texts and its delete question to those for several.
    const isSelection = books.clearSelections !== undefined;
    const restore: ActionMenuItemRecord = {
      testID: Ids.RESTORE_TERMS_BTN,
      text: isSelection ? strings.Restore_selected : bankStrings.restore,
      icon: "rotate-ccw",
      // Restoring and archiving start without a question, unlike deleting.
      onPress: () => this.changeStatus(books, ACTIVE),
    };
    const archive: ActionMenuItemRecord = {
      testID: Ids.ARCHIVE_TERMS_BTN,
      text: isSelection ? strings.Archive_selected : strings.ArchiveCard,
      icon: "archive",
      onPress: () => this.changeStatus(books, ARCHIVED),
    };
    const remove: ActionMenuItemRecord = {
      testID: Ids.DELETE_TERMS_BTN,
      text: isSelection ? strings.Delete_selected : strings.delete,
      icon: "trash",
      textColor: "red",
      // A selection gets the question that counts the books, a single book the one with its own
      // title and message.
      onPress: () => (isSelection ? this.putAway(books, DELETED) : this.deleteOne(books)),
    };
    // No list offers the status that its terms already have: archived terms can be restored or
    // deleted, deleted ones restored or archived. Starred terms get no entries.
    const items = {
      [ACTIVE]: [archive, remove],
      [ARCHIVED]: [restore, remove],
      [DELETED]: [restore, archive],
      [IGNORED]: [restore, remove],
      [STARED]: [],
    };
    return items[books.vocabularyStatus];
  }

  /**
   * Word books and clip books differ in the wording alone; confirming leads to the same status
   * change.
   */
  private deleteOne(books: Books): void {
    this.dialogDelegate.confirm({
      title: books.isClipbank ? strings.deleteClipBook : strings.deleteWordBook,
      message: books.isClipbank ? strings.deleteClipbook : strings.deleteWord,
      refusalID: "CLOSE_DIALOG_BTN",
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () => this.changeStatus(books, DELETED),
    });
  }

  /**
   * Restoring, archiving and deleting all meet here, so each of them also clears the selection by
   * way of edit.
   */
  private changeStatus(books: Books, newVocabularyStatus: VocabularyStatus): void {
    this.edit(books, { type: "changeStatus", newVocabularyStatus });
  }

  /** A clip book is a set of its own: its name may also be that of a word book. */
  private generateFilterCondition({ categories, vocabularyStatus, isClipbank }: Books): StatusCondition[] {
    const condition = { filterBy: "VocabularyStatus", vocabularyStatus } as const;
    // Three clip books give three conditions, and so three requests, each with the id of the book
    // as its set. With no books there is no condition and no request.
    if (isClipbank) return categories.map(({ id }) => ({ ...condition, setId: id }));
    const categoryNames = categories.map(({ categoryName }) => categoryName);
    // Three word books give a single condition with three names. The current set is read when the
    // edit starts, not when the menu is built.
    return [{ ...condition, setId: this.setStore.existingCurrentSetId, categoryNames }];
  }
}

import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { bankStrings } from "../bankStrings";
import { CategoryActionMenuIds as Ids } from "./CategoryActionMenuIds";
import type { VocabularyBulkEditDelegate } from "./VocabularyBulkEditDelegate";
import { toFilterCondition, type WordBooks } from "./WordBooks";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;

/** Changes all terms of whole word books, and makes the entries of the menus that offer it. */
export class WordBookEditDelegate {
  constructor(
    private readonly bulkEditDelegate: VocabularyBulkEditDelegate,
    private readonly setSelectionMenuDelegate: SetSelectionMenuDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  changeStatus(books: WordBooks, newVocabularyStatus: VocabularyStatus): void {
    const doneTexts = {
      [ACTIVE]: bankStrings.termsRestored,
      [ARCHIVED]: strings.Archived_terms_successfully,
      [DELETED]: bankStrings.termsDeleted,
      [IGNORED]: strings.Ignored_terms_successfully,
      [STARED]: "",
    };
    this.bulkEditDelegate.bulkEdit(
      toFilterCondition(books),
      { type: "changeStatus", newVocabularyStatus },
      doneTexts[newVocabularyStatus],
    );
  }

  /** For what a touch too many would do to hundreds of words. */
  confirm(question: string, answer: string, run: () => void, message?: string): void {
    this.dialogDelegate.confirm({
      title: question,
      message,
      refusalID: "CLOSE_DIALOG_BTN",
      answer,
      isDestructive: true,
      onConfirm: run,
    });
  }

  createRecategorizeItem(books: WordBooks): ActionMenuItemRecord {
    return {
      testID: Ids.RECATEGORIZE_TERMS_BTN,
      text: bankStrings.moveWords,
      icon: "move",
      onPress: () =>
        this.navigatorDelegate.push(ScreenName.CATEGORIZE_SCREEN, {
          screenTitle: strings.moveToAnotherWordset,
          onSelect: (newCategoryName: string, newCategoryImage: string) => {
            if (!newCategoryName) return;
            this.bulkEditDelegate.bulkEdit(
              toFilterCondition(books),
              { type: "recategorize", newCategoryName, newCategoryImage: newCategoryImage || null },
              strings.Categorizing_terms_successfully,
            );
          },
        }),
    };
  }

  createMoveItem(books: WordBooks): ActionMenuItemRecord {
    return {
      testID: Ids.MOVE_TERMS_BTN,
      text: strings.changeTargetLanguage,
      icon: "globe",
      onPress: () =>
        this.setSelectionMenuDelegate.showActiveSets(
          (newSetId) =>
            this.bulkEditDelegate.bulkEdit(
              toFilterCondition(books),
              { type: "moveToSet", newSetId },
              strings.Moving_terms_successfully,
            ),
          { hideLeftButton: true, hideRightButton: true, title: strings.Move_to },
        ),
    };
  }

  /** What the status of the listed terms leaves to do. */
  createStatusItems(books: WordBooks, isClipbank = false): ActionMenuItemRecord[] {
    const restore: ActionMenuItemRecord = {
      testID: Ids.RESTORE_TERMS_BTN,
      text: bankStrings.restore,
      icon: "rotate-ccw",
      onPress: () => this.changeStatus(books, ACTIVE),
    };
    const archive: ActionMenuItemRecord = {
      testID: Ids.ARCHIVE_TERMS_BTN,
      text: strings.ArchiveCard,
      icon: "archive",
      onPress: () => this.changeStatus(books, ARCHIVED),
    };
    const count = books.categoryNames?.length ?? 1;
    const remove: ActionMenuItemRecord = {
      testID: Ids.DELETE_TERMS_BTN,
      text: strings.delete,
      icon: "trash",
      textColor: "red",
      onPress: () =>
        this.confirm(
          isClipbank
            ? strings.deleteClipBook
            : count > 1
              ? formatString(strings.deleteNWB_plural, count)
              : strings.deleteWordBook,
          strings.delete,
          () => this.changeStatus(books, DELETED),
          isClipbank ? strings.deleteClipbook : strings.deleteWord,
        ),
    };
    const items = {
      [ACTIVE]: [archive, remove],
      [ARCHIVED]: [restore, remove],
      [DELETED]: [restore, archive],
      [IGNORED]: [restore, remove],
      [STARED]: [],
    };
    return items[books.vocabularyStatus];
  }
}

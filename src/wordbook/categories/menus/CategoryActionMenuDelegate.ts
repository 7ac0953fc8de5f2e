/*
 * Builds the menu of a single word book or clip book and carries out what is particular to it. The
 * entries are collected in order: practice, those the caller gave a callback for, then those of
 * the kind of book. The shown book becomes a Books with one category, which the entries hand to
 * CategoryEditDelegate when terms are to change. Renaming, editing the book and choosing another
 * clip book are handled here, and they update the observable category in place.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { toStatuses } from "@/database/queries/terms";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { categoryStrings } from "../categoryStrings";
import { addWordTo } from "./addWordTo";
import { type Books, CategoryEditDelegate, withCount } from "./CategoryEditDelegate";
import { createPracticeItems } from "./createPracticeItems";
import { showFailure } from "./showFailure";
import type { TermStatus } from "./VocabularyBulkEditDelegate";

interface ShownBook {
  /** Of the terms that the screen lists. */
  vocabularyStatus: VocabularyStatus;
  isClipBank: boolean;
  /** What the screen lists, where that is not all of this status. */
  terms?: readonly TermStatus[];
  /** Whether the book has any words of this status. */
  hasWords: boolean;
  /**
   * Passed on with the books; it runs after a deletion that went through, not after one that
   * failed.
   */
  onDeleted?(): void;
  hideAddTermButton?: boolean;
  hideMoveButton?: boolean;
  /** Of the list that this book is in. */
  select?(): void;
  viewDetail?(): void;
  showLevels?(): void;
}

/** The menu of one word book or clip book. */
export class CategoryActionMenuDelegate {
  private readonly editDelegate: CategoryEditDelegate;

  constructor(private readonly screen: ScreenTools) {
    this.editDelegate = new CategoryEditDelegate(screen);
  }

  show(category: ObservableCategory, shown: ShownBook): void {
    const { select, viewDetail, showLevels, isClipBank, hasWords, vocabularyStatus } = shown;
    // No clearSelections is given here, which is how CategoryEditDelegate tells a single book from
    // a selection in its texts and questions.
    const books: Books = { ...shown, categories: [category] };
    // Asks toStatuses instead of comparing with ACTIVE, so a status that is grouped with it there
    // counts too.
    const canPractise =
      !isClipBank && hasWords && toStatuses(VocabularyStatus.ACTIVE).includes(vocabularyStatus);
    const items = canPractise ? createPracticeItems(this.screen, [category.categoryName]) : [];
    // The entries are pushed onto the array from createPracticeItems, so that function must hand
    // out a new one on each call.
    if (viewDetail)
      items.push({ testID: "VIEW_DETAIL_BTN", text: strings.view, icon: "list", onPress: viewDetail });
    if (showLevels && hasWords)
      items.push({
        testID: "LEVELS_BTN",
        text: strings.levelBreakDown,
        icon: "bar-chart-2",
        onPress: showLevels,
      });
    if (select)
      items.push({
        testID: "TOGGLE_SELECT_BTN",
        text: strings.selectCard,
        icon: "check-square",
        onPress: select,
      });
    items.push(
      ...(isClipBank
        ? this.createClipBookItems(category, books)
        : this.createCategoryItems(category, books, shown)),
    );
    this.screen.navigatorDelegate.showActionMenu({
      testID: "CATEGORY_ACTION_MENU",
      title: isClipBank ? strings.clipOptions : strings.Action,
      desc: nameWordBook(category.categoryName),
      items,
    });
  }

  private createCategoryItems(
    category: ObservableCategory,
    books: Books,
    shown: ShownBook,
  ): ActionMenuItemRecord[] {
    const { editDelegate, screen } = this;
    const { terms, hasWords } = shown;
    // A list of terms outweighs hasWords: where the list is empty there is nothing to move, though
    // the book may have words of this status.
    const hasNone = terms ? terms.length === 0 : !hasWords;
    const addWord: ActionMenuItemRecord = {
      testID: "ADD_TERMS_BTN",
      text: categoryStrings.addWord,
      icon: "plus",
      onPress: () => addWordTo(category, screen.navigatorDelegate),
    };
    return [
      ...(shown.hideAddTermButton ? [] : [addWord]),
      {
        testID: "EDIT_WORD_BOOK_BTN",
        text: categoryStrings.editWordBook,
        icon: "edit-2",
        onPress: () => this.editWordBook(category),
      },
      ...(hasNone ? [] : [editDelegate.createRecategorizeItem(books)]),
      ...(hasNone || shown.hideMoveButton ? [] : [editDelegate.createMoveItem(books)]),
      ...editDelegate.createStatusItems(books),
    ];
  }

  /**
   * Moving means to another clip book here, so there is no entry for changing the language.
   */
  private createClipBookItems(category: ObservableCategory, books: Books): ActionMenuItemRecord[] {
    const rename = () =>
      new BookNameDelegate(this.screen.dialogDelegate).ask(
        categoryStrings.rename,
        category.categoryName,
        (name) => this.renameClipBook(category, name).catch(showFailure),
      );
    const move: ActionMenuItemRecord = {
      testID: "RECATEGORIZE_TERMS_BTN",
      text: withCount(strings.moveClipbook, books),
      icon: "move",
      // The other clip books are fetched before the menu opens, and a failure of that request has
      // to be shown here.
      onPress: () => this.moveClipbook(category, books).catch(showFailure),
    };
    // Without a list of terms the length is undefined and not 0, so the move stays; it is left out
    // for an empty list.
    return [
      { testID: "EDIT_WORD_BOOK_BTN", text: categoryStrings.rename, icon: "edit-2", onPress: rename },
      ...(books.terms?.length === 0 ? [] : [move]),
      ...this.editDelegate.createStatusItems(books),
    ];
  }

  private editWordBook(category: ObservableCategory): void {
    this.screen.navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, {
      category,
      // Both fields change in one action, so that observers do not see the new name with the old
      // image.
      finishCreateCategory: (categoryName, categoryImage) =>
        runInAction(() => {
          category.categoryName = categoryName;
          category.categoryImage = categoryImage;
        }),
    });
  }

  /**
   * The object is renamed after the request has succeeded. On failure it keeps its old name, and
   * the caller shows the error.
   */
  private async renameClipBook(category: ObservableCategory, setName: string): Promise<void> {
    await this.screen.eventBus.request(ActionType.SET__EDIT, { set: { setId: category.id, setName } });
    runInAction(() => {
      category.categoryName = setName;
    });
  }

  private async moveClipbook(category: ObservableCategory, books: Books): Promise<void> {
    const { categoryList } = await this.screen.eventBus.request(ActionType.MANAGE__FETCH_ALL_CLIP_BOOK, {
      setStatus: SetStatus.ACTIVE,
    });
    // Leaves out the book itself and entries without an id, which could not be a target. With
    // travel and songs, the menu of travel lists songs alone.
    const items = categoryList
      .flatMap(({ id, categoryName }) => (id && id !== category.id ? [{ id, categoryName }] : []))
      .map(
        ({ id, categoryName }): ActionMenuItemRecord => ({
          testID: `MOVE_TO_CLIP_BOOK_${id}`,
          text: categoryName,
          icon: "film",
          // Needs no catch, since the bulk edit reports its own failures.
          onPress: () => this.editDelegate.edit(books, { type: "moveToSet", newSetId: id }),
        }),
      );
    // A menu without entries would leave nothing to choose, so a message takes its place.
    if (items.length > 0)
      this.screen.navigatorDelegate.showActionMenu({
        testID: "CLIP_BOOK_MENU",
        title: strings.Move_to,
        items,
      });
    else showSnackBar({ text: categoryStrings.noOtherClipBook });
  }
}

/*
 * Builds and shows the menu of a single book, with different items for word books and clip books.
 * The caller's description of what is shown decides which items appear, and together with the
 * category it becomes the input of the edit delegate. Changes to terms are left to that delegate,
 * while renaming and choosing a target clip book are handled here. A clip book is a set of its
 * own, so it is addressed by ID and not by name.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import { toStatuses } from "@/database/queries/terms";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { bankStrings } from "../bankStrings";
import { addWordTo } from "./addWordTo";
import { CategoryActionMenuIds as Ids } from "./CategoryActionMenuIds";
import { createPracticeItems } from "./createPracticeItems";
import { showFailure } from "./showFailure";
import type { TermStatus } from "./VocabularyBulkEditDelegate";
import { type Books, type WordBookEditDelegate, withCount } from "./WordBookEditDelegate";

interface ShownBook {
  /** Of the terms that the screen lists. */
  vocabularyStatus: VocabularyStatus;
  /**
   * Chooses between the two sets of items and also the menu's title.
   */
  isClipbank: boolean;
  /** What the screen lists, where that is not all of this status. */
  terms?: readonly TermStatus[];
  /** Whether the book has any words of this status. */
  hasWords: boolean;
  /**
   * Not called in this class; it reaches the edit delegate with the other fields that show spreads
   * into the books.
   */
  onDeleted?(): void;
  hideAddTermButton?: boolean;
  /**
   * Has an effect on word books only, as the clip book items do not look at it.
   */
  hideMoveButton?: boolean;
  /** Of the list that this book is in. */
  select?(): void;
  viewDetail?(): void;
}

/** The menu of one word book or clip book. */
export class CategoryActionMenuDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: ObservableSetStore,
    private readonly menu: ActionMenuDelegate,
    private readonly editDelegate: WordBookEditDelegate,
    private readonly bookNameDelegate: BookNameDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /**
   * Optional items come first, then those for the kind of book. The one category is wrapped in an
   * array because the edit delegate works on several books.
   */
  show(category: ObservableCategory, shown: ShownBook): void {
    const { select, viewDetail, isClipbank } = shown;
    const books: Books = { ...shown, categories: [category] };
    const items: ActionMenuItemRecord[] = [];
    // The presence of the callback is the switch: a screen without selection passes none and gets
    // no such item.
    if (select)
      items.push({
        testID: Ids.TOGGLE_SELECT_BTN,
        text: strings.selectCard,
        icon: "check-square",
        onPress: select,
      });
    if (viewDetail)
      items.push({ testID: Ids.VIEW_DETAIL_BTN, text: strings.view, icon: "list", onPress: viewDetail });
    items.push(
      ...(isClipbank
        ? this.createClipBookItems(category, books)
        : this.createWordBookItems(category, books, shown)),
    );
    this.menu.show({
      testID: Ids.ACTION_MENU,
      title: isClipbank ? strings.clipOptions : strings.Action,
      items,
    });
  }

  private createWordBookItems(
    category: ObservableCategory,
    books: Books,
    shown: ShownBook,
  ): ActionMenuItemRecord[] {
    const { editDelegate, navigatorDelegate } = this;
    const { terms, hasWords, vocabularyStatus } = shown;
    // A given list of terms outweighs hasWords: an empty list hides recategorizing and moving even
    // when the book has words of this status.
    const hasNone = terms ? terms.length === 0 : !hasWords;
    // This looks at hasWords and not at the listed terms, since practice is started for the whole
    // book by name. The status must be among those that ACTIVE stands for.
    const canPractise = hasWords && toStatuses(VocabularyStatus.ACTIVE).includes(vocabularyStatus);
    const addWord: ActionMenuItemRecord = {
      testID: Ids.ADD_TERMS_BTN,
      text: bankStrings.addWord,
      icon: "plus",
      onPress: () => addWordTo(category, navigatorDelegate),
    };
    // Editing and the status items are offered even for an empty book, so it can still be renamed
    // or deleted.
    return [
      ...(shown.hideAddTermButton ? [] : [addWord]),
      {
        testID: Ids.EDIT_WORD_BOOK_BTN,
        text: bankStrings.editWordBook,
        icon: "edit-2",
        onPress: () => this.editWordBook(category),
      },
      ...(hasNone ? [] : [editDelegate.createRecategorizeItem(books)]),
      ...(hasNone || shown.hideMoveButton ? [] : [editDelegate.createMoveItem(books)]),
      ...editDelegate.createStatusItems(books),
      ...(canPractise ? createPracticeItems([category.categoryName], this.setStore, navigatorDelegate) : []),
    ];
  }

  /**
   * Moving is hidden only for a given but empty list of terms. When terms is undefined the
   * comparison with 0 is false, so the item stays.
   */
  private createClipBookItems(category: ObservableCategory, books: Books): ActionMenuItemRecord[] {
    // The press only asks for a name. The request starts once a name is given, and a rejection
    // ends in the failure message.
    const rename = () =>
      this.bookNameDelegate.ask(bankStrings.rename, category.categoryName, (name) =>
        this.renameClipBook(category, name).catch(showFailure),
      );
    const move: ActionMenuItemRecord = {
      testID: Ids.RECATEGORIZE_TERMS_BTN,
      text: withCount(strings.moveClipbook, books),
      icon: "move",
      onPress: () => this.moveClipbook(category, books).catch(showFailure),
    };
    return [
      { testID: Ids.EDIT_WORD_BOOK_BTN, text: bankStrings.rename, icon: "edit-2", onPress: rename },
      ...(books.terms?.length === 0 ? [] : [move]),
      ...this.editDelegate.createStatusItems(books),
    ];
  }

  private editWordBook(category: ObservableCategory): void {
    this.navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, {
      category,
      // Copies the outcome of the edit screen onto the same observable category, so that views
      // holding it update without a new fetch. Both fields change in one action, so observers
      // never see the new name with the old image.
      finishCreateWb: (categoryName, categoryImage) =>
        runInAction(() => {
          category.categoryName = categoryName;
          category.categoryImage = categoryImage;
        }),
    });
  }

  /**
   * Waits for the edit before touching the category: if the request fails, the old name stays on
   * screen and the error goes to the caller.
   */
  private async renameClipBook(category: ObservableCategory, setName: string): Promise<void> {
    await this.eventBus.request(ActionType.SET__EDIT, { set: { setId: category.id, setName } });
    // The await ends any surrounding action, so the write needs one of its own.
    runInAction(() => {
      category.categoryName = setName;
    });
  }

  /**
   * Fetches the active clip books on each press and offers them in a second menu. A failed fetch
   * rejects, and the caller shows the failure.
   */
  private async moveClipbook(category: ObservableCategory, books: Books): Promise<void> {
    const { categoryList } = await this.eventBus.request(ActionType.MANAGE__FETCH_ALL_CLIP_BOOK, {
      setStatus: SetStatus.ACTIVE,
    });
    // Drops the book itself and any without an ID, as neither can be a target. With flatMap the
    // remaining IDs are also typed as present. For a, b and one without an ID, moving a leaves
    // just b.
    const items = categoryList
      .flatMap(({ id, categoryName }) => (id && id !== category.id ? [{ id, categoryName }] : []))
      .map(
        ({ id, categoryName }): ActionMenuItemRecord => ({
          testID: `MOVE_TO_CLIP_BOOK_${id}`,
          text: categoryName,
          icon: "film",
          // The target is fixed by set ID, so two clip books with the same name remain distinct.
          onPress: () => this.editDelegate.edit(books, { type: "moveToSet", newSetId: id }),
        }),
      );
    // An empty menu would offer nothing to press, so a message is shown instead.
    if (items.length > 0) this.menu.show({ testID: "CLIP_BOOK_MENU", title: strings.Move_to, items });
    else showSnackBar({ text: bankStrings.noOtherClipBook });
  }
}

/*
 * Offers what can be done to the selected books, both as a menu and as single actions. Each reads
 * the books getter, which joins the selection, the status and the kind of book on the screen into
 * one Books, and hands that to CategoryEditDelegate. The clearSelections in it makes the delegate
 * use the texts for a selection and end the selection when an edit begins.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { CategorySelectionDelegate } from "../manage/CategorySelectionDelegate";
import type { ObservableManageScreen } from "../manage/ObservableManageScreen";
import { type Books, CategoryEditDelegate } from "./CategoryEditDelegate";
import { createPracticeItems } from "./createPracticeItems";

/** What can be done to the selected word books or clip books. */
export class CategoryBulkActionMenuDelegate {
  private readonly editDelegate: CategoryEditDelegate;

  constructor(
    private readonly screen: OpenScreen<object, ObservableManageScreen>,
    private readonly selectionDelegate: CategorySelectionDelegate,
  ) {
    this.editDelegate = new CategoryEditDelegate(screen);
  }

  /**
   * An arrow property, like the actions below, so that it can be passed as a handler without
   * losing this.
   */
  readonly show = (): void => {
    // The getter is read once, so that the entries of one menu share the same books.
    const { books, editDelegate, screen } = this;
    const names = books.categories.map(({ categoryName }) => categoryName);
    const statusItems = editDelegate.createStatusItems(books);
    // One book with words is enough: of the totals 0 and 5, the 5 does.
    const canPractise =
      !books.isClipBank &&
      books.vocabularyStatus === VocabularyStatus.ACTIVE &&
      books.categories.some(({ totalCount }) => totalCount > 0);
    screen.navigatorDelegate.showActionMenu({
      testID: "CATEGORY_BULK_ACTION_MENU",
      title: strings.Action,
      items: [
        ...(canPractise ? createPracticeItems(screen, names, { isBulk: true }) : []),
        {
          testID: "SELECT_ALL_FETCHED_CATEGORIES_BTN",
          text: strings.chooseAll,
          icon: "check-square",
          onPress: this.selectionDelegate.selectAll,
        },
        ...(books.isClipBank
          ? statusItems
          : [editDelegate.createRecategorizeItem(books), editDelegate.createMoveItem(books), ...statusItems]),
      ],
    });
  };

  /**
   * Goes through putAway and so asks first, unlike the archive entry of the menu.
   */
  readonly archiveAll = () => this.editDelegate.putAway(this.books, VocabularyStatus.ARCHIVED);

  readonly ignoreAll = () => this.editDelegate.putAway(this.books, VocabularyStatus.IGNORED);

  readonly deleteAll = () => this.editDelegate.putAway(this.books, VocabularyStatus.DELETED);

  readonly restoreAll = () => this.editDelegate.restore(this.books);

  private get books(): Books {
    const { categoryListState, selectedVocabularyStatus, isClipBank } = this.screen.observableScreen;
    return {
      categories: categoryListState.selectedCategories,
      vocabularyStatus: selectedVocabularyStatus,
      isClipBank,
      clearSelections: this.selectionDelegate.clearSelections,
    };
  }
}

/*
 * Offers actions on several word books at once, either as a menu or as a direct change of status.
 * Both ways turn the status and the names into one description of the books, with the current set
 * added, and hand it to the edit delegate. Practice items need the names alone.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "./ActionMenuDelegate";
import { createPracticeItems } from "./createPracticeItems";
import type { WordBookEditDelegate } from "./WordBookEditDelegate";
import type { WordBooks } from "./WordBooks";

/** What can be done to the selected word books. */
export class CategoryBulkActionMenuDelegate {
  constructor(
    private readonly setStore: ObservableSetStore,
    private readonly menu: ActionMenuDelegate,
    private readonly editDelegate: WordBookEditDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  show(vocabularyStatus: VocabularyStatus, categoryNames: readonly string[], selectAll: () => void): void {
    // One description is shared by the edit items, so they all act on the selection as it was when
    // the menu opened.
    const books = this.toBooks(vocabularyStatus, categoryNames);
    this.menu.show({
      testID: "CATEGORY_BULK_ACTION_MENU",
      title: formatString(strings.wordbooksSelected, categoryNames.length),
      items: [
        {
          testID: "SELECT_ALL_FETCHED_CATEGORIES_BTN",
          text: strings.chooseAll,
          icon: "check-square",
          onPress: selectAll,
        },
        this.editDelegate.createRecategorizeItem(books),
        this.editDelegate.createMoveItem(books),
        ...this.editDelegate.createStatusItems(books),
        ...createPracticeItems(categoryNames, this.setStore, this.navigatorDelegate),
      ],
    });
  }

  /** Asks first: a word book may hold thousands of words. */
  changeAll(
    vocabularyStatus: VocabularyStatus,
    categoryNames: readonly string[],
    newStatus: VocabularyStatus.ARCHIVED | VocabularyStatus.IGNORED | VocabularyStatus.DELETED,
    onDone: () => void,
  ): void {
    // Holds two keys for the question and one for the answer button. The const assertion keeps
    // them as literal keys, which lets them index strings.
    const texts = {
      [VocabularyStatus.ARCHIVED]: ["archiveNWB_singular", "archiveNWB_plural", "ArchiveCard"],
      [VocabularyStatus.IGNORED]: ["ignoreNWB_singular", "ignoreNWB_plural", "ignoreCard"],
      [VocabularyStatus.DELETED]: ["deleteNWB_singular", "deleteNWB_plural", "delete"],
    } as const;
    const [singular, plural, answer] = texts[newStatus];
    const count = categoryNames.length;
    // One book takes the singular text and three take the plural one, each with the count filled
    // in.
    this.editDelegate.confirm(
      formatString(strings[count > 1 ? plural : singular], count),
      strings[answer],
      () => {
        // The books are put together after the confirmation, with the set that is current then.
        // The change is started before onDone, which may clear the selection.
        this.editDelegate.changeStatus(this.toBooks(vocabularyStatus, categoryNames), newStatus);
        onDone();
      },
    );
  }

  /**
   * Names are given together with the set ID, because a word book has no ID here and is found by
   * its name within a set.
   */
  private toBooks(vocabularyStatus: VocabularyStatus, categoryNames: readonly string[]): WordBooks {
    return { vocabularyStatus, setId: this.setStore.existingCurrentSetId, categoryNames };
  }
}

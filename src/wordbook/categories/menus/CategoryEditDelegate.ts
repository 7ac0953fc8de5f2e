/*
 * Changes the terms of whole books and makes the menu entries that start such changes. Each change
 * ends in edit, which goes by the given list of terms or else by filter conditions made from the
 * books. Restoring and the archive entry go there directly, while putAway first finds out how much
 * would change and words its question accordingly. Whether a count is running is the one thing
 * remembered between calls; the rest comes in with Books, whose optional fields decide between a
 * list, a selection and a single book.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { toStatuses } from "@/database/queries/terms";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { fetchKeptTerms } from "../../library/fetchKeptTerms";
import type { BulkEdit } from "../../sagas/BulkEditor";
import type { StatusCondition } from "../../sagas/selectByCondition";
import { categoryStrings } from "../categoryStrings";
import { confirmStatusChange, type PutAwayStatus } from "./confirmStatusChange";
import { showFailure } from "./showFailure";
import { type TermStatus, VocabularyBulkEditDelegate } from "./VocabularyBulkEditDelegate";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;

/** What the menus offer to make of the terms of each status. */
const OFFERED: Readonly<Record<VocabularyStatus, readonly NewStatus[]>> = {
  [ACTIVE]: [ARCHIVED, DELETED],
  [ARCHIVED]: [ACTIVE, DELETED],
  [DELETED]: [ACTIVE, ARCHIVED],
  [IGNORED]: [ACTIVE, DELETED],
  [STARED]: [],
};

type NewStatus = typeof ACTIVE | typeof ARCHIVED | typeof DELETED;

/** The terms of one status in some word books or clip books. */
export interface Books {
  /**
   * Must keep its content when clearSelections runs, as edit builds its conditions after that.
   */
  categories: readonly ObservableCategory[];
  vocabularyStatus: VocabularyStatus;
  isClipBank: boolean;
  /** Only these of the terms, where the learner sees no others. */
  terms?: readonly TermStatus[];
  /** Given where the books are a selection, which ends with every change. */
  clearSelections?(): void;
  onDeleted?(): void;
}

/** Changes all terms of whole books, and makes the entries of the menus that offer it. */
export class CategoryEditDelegate {
  private isCounting = false;

  private readonly bulkEditDelegate: VocabularyBulkEditDelegate;

  constructor(private readonly screen: ScreenTools) {
    this.bulkEditDelegate = new VocabularyBulkEditDelegate(screen.eventBus);
  }

  async edit(books: Books, edit: BulkEdit): Promise<void> {
    const { terms, isClipBank } = books;
    // The selection ends before the change is done, and so also where the change then fails.
    books.clearSelections?.();
    const isDone = await (terms
      ? this.bulkEditDelegate.editTerms(terms, edit, isClipBank)
      : this.bulkEditDelegate.bulkEdit(this.generateFilterCondition(books), edit, isClipBank));
    // A failed edit has already shown its error and gives false, so onDeleted does not run for a
    // book that was not deleted.
    if (isDone && edit.type === "changeStatus" && edit.newVocabularyStatus === DELETED) books.onDeleted?.();
  }

  readonly restore = (books: Books): Promise<void> => this.changeStatus(books, ACTIVE);

  /** Asks first: a word book may hold thousands of words. */
  async putAway(books: Books, to: PutAwayStatus): Promise<void> {
    const { categories, isClipBank, terms } = books;
    const of = isClipBank ? "clips" : "words";
    const ask = (question: Omit<Parameters<typeof confirmStatusChange>[1], "to">) =>
      confirmStatusChange(this.screen.dialogDelegate, { ...question, to }, () =>
        this.changeStatus(books, to),
      );
    // The listed terms are at hand, so their number is known without a request.
    if (terms) {
      ask({ of, count: terms.length });
      return;
    }
    // Counting thousands of words takes a moment, in which the button may be pressed again.
    if (this.isCounting) return;
    // Set before the first await and cleared in finally: a second press meanwhile does nothing,
    // and a failed count does not block the next one.
    this.isCounting = true;
    try {
      const { count, isWhole } = await this.countTerms(books, to);
      // The order matters. A part of a book must be caught first, or the question would speak of
      // the whole. Then comes the deletion of a single book, which has its own question; what
      // remains is counted in clips for clip books and in books for word books.
      if (!isWhole) ask({ of, count, message: this.describeTerms(books) });
      else if (!books.clearSelections && to === DELETED) this.confirmDeletion(books, count > 0);
      else if (isClipBank) ask({ of, count });
      else ask({ of: "wordBooks", count: categories.length });
    } catch (caught) {
      // Covers the counting; the change itself starts later, on consent, and reports its own
      // failures.
      showFailure(caught);
    } finally {
      this.isCounting = false;
    }
  }

  createRecategorizeItem(books: Books): ActionMenuItemRecord {
    return {
      testID: "RECATEGORIZE_TERMS_BTN",
      text: books.clearSelections
        ? strings.Recategorize_selected
        : withCount(categoryStrings.moveWords, books),
      icon: "move",
      onPress: () =>
        this.screen.navigatorDelegate.push(ScreenName.CATEGORIZE_SCREEN, {
          screenTitle: strings.moveToAnotherWordSet,
          onSelect: (newCategoryName, image) =>
            this.edit(books, { type: "recategorize", newCategoryName, newCategoryImage: image || null }),
        }),
    };
  }

  createMoveItem(books: Books): ActionMenuItemRecord {
    return {
      testID: "MOVE_TERMS_BTN",
      text: books.clearSelections ? strings.Move_selected : withCount(strings.changeTargetLanguage, books),
      icon: "globe",
      onPress: () =>
        new SetSelectionMenuDelegate(this.screen).showActiveSets(
          (newSetId) => this.edit(books, { type: "moveToSet", newSetId }),
          { hideLeftButton: true, hideRightButton: true, title: strings.Move_to },
        ),
    };
  }

  /** What the status of the listed terms leaves to do. */
  createStatusItems(books: Books): ActionMenuItemRecord[] {
    const { terms, vocabularyStatus } = books;
    // Without a list the terms are taken by the status shown, so OFFERED decides: ACTIVE gives
    // archive and delete.
    if (!terms) return OFFERED[vocabularyStatus].map((status) => this.createStatusItem(books, status));
    return ([ACTIVE, ARCHIVED, DELETED] as const).flatMap((status) => {
      // Keeps the terms that the status would change. Of 2 active and 1 archived, restoring is for
      // 1, archiving for 2 and deleting for 3, and these are the numbers in the texts. A status
      // that all of them have already gets no entry.
      const others = terms.filter((term) => !toStatuses(status).includes(term.vocabularyStatus));
      return others.length > 0 ? [this.createStatusItem({ ...books, terms: others }, status)] : [];
    });
  }

  private createStatusItem(books: Books, status: NewStatus): ActionMenuItemRecord {
    const isSelection = books.clearSelections !== undefined;
    const items = {
      [ACTIVE]: {
        testID: "RESTORE_TERMS_BTN",
        text: isSelection ? strings.Restore_selected : withCount(categoryStrings.restore, books),
        icon: "rotate-ccw",
        onPress: () => this.restore(books),
      },
      [ARCHIVED]: {
        testID: "ARCHIVE_TERMS_BTN",
        text: isSelection ? strings.Archive_selected : withCount(strings.ArchiveCard, books),
        icon: "archive",
        // Runs without a question, while the deletion below asks first.
        onPress: () => this.changeStatus(books, ARCHIVED),
      },
      [DELETED]: {
        testID: "DELETE_TERMS_BTN",
        text: isSelection ? strings.Delete_selected : withCount(strings.delete, books),
        icon: "trash",
        textColor: "red",
        onPress: () => this.putAway(books, DELETED),
      },
    } as const;
    return items[status];
  }

  /**
   * Asks about one whole book. Where it holds no terms, the warning about them is left out.
   */
  private confirmDeletion(books: Books, hasTerms: boolean): void {
    const warning = books.isClipBank ? strings.deleteClipbook : strings.deleteWord;
    this.screen.dialogDelegate.confirm({
      title: books.isClipBank ? strings.deleteClipBook : strings.deleteWordBook,
      message: hasTerms ? warning : undefined,
      refusalID: "CLOSE_DIALOG_BTN",
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () => this.changeStatus(books, DELETED),
    });
  }

  private changeStatus(books: Books, newVocabularyStatus: VocabularyStatus): Promise<void> {
    return this.edit(books, { type: "changeStatus", newVocabularyStatus });
  }

  /** How many terms would change, and whether nothing else would be left where the books are learned. */
  private async countTerms(books: Books, to: PutAwayStatus) {
    const { categories, isClipBank, vocabularyStatus } = books;
    const places = isClipBank
      ? categories.map(({ id }) => ({ setId: id }))
      : // The word books are there for every language.
        [{ categoryNames: categories.map(({ categoryName }) => categoryName) }];
    // The first list is what the change would take, by the same conditions that edit uses. The
    // second is what the books hold, to find out what would stay behind.
    const [listed, kept] = await Promise.all([
      Promise.all(this.generateFilterCondition(books).map((condition) => this.fetchTerms(condition))),
      Promise.all(places.map((place) => fetchKeptTerms(this.screen.eventBus, place))),
    ]);
    // A set of ids, so that a term that came back twice counts once.
    const ids = new Set(listed.flat().map(({ vocabularyId }) => vocabularyId));
    // A term that already has the new status does not count as left behind. Take a book with 2
    // active words and 1 archived: archiving the 2 leaves nothing else, so the whole book goes;
    // deleting them leaves the archived word, so it does not.
    const hasOthers = kept.flat().some((term) => !ids.has(term.vocabularyId) && term.vocabularyStatus !== to);
    // From the list of a status other than ACTIVE the question is about the terms, not the book,
    // unless nothing is listed. With no terms to count, the question can only be about the book
    // itself.
    return { count: ids.size, isWhole: ids.size === 0 || (vocabularyStatus === ACTIVE && !hasOthers) };
  }

  private async fetchTerms(filterCondition: StatusCondition): Promise<readonly TermStatus[]> {
    const list = { filterCondition, sortType: VocabularySortType.UNSORTED };
    return (await this.screen.eventBus.request(ActionType.VOCABULARY__FETCH_STATES, list)).states;
  }

  /**
   * One book is named, while several are given as a number.
   */
  private describeTerms({ categories, vocabularyStatus, isClipBank }: Books): string {
    const [first] = categories;
    const place =
      categories.length === 1 && first
        ? nameWordBook(first.categoryName)
        : `${formatNumber(categories.length)} ${isClipBank ? strings.clipBooks : strings.wordbooks}`;
    return formatString(categoryStrings.onlyThose, categoryStrings[vocabularyStatus], place);
  }

  /** A clip book is a set of its own: its name may also be that of a word book. */
  private generateFilterCondition({ categories, vocabularyStatus, isClipBank }: Books): StatusCondition[] {
    const condition = { filterBy: "VocabularyStatus", vocabularyStatus } as const;
    // Each clip book needs its own condition, since the set id is what tells them apart. Word
    // books share one condition with all their names, within the current set, so words of the same
    // book in another language are not changed.
    if (isClipBank) return categories.map(({ id }) => ({ ...condition, setId: id }));
    const categoryNames = categories.map(({ categoryName }) => categoryName);
    return [{ ...condition, setId: this.screen.rootStore.setStore.existingCurrentSetId, categoryNames }];
  }
}

/** Says how many terms an entry is for, where the learner sees only some of the book. */
export const withCount = (text: string, { terms }: Books): string =>
  terms ? `${text} (${formatNumber(terms.length)})` : text;

/*
 * Adds library words or a translation to the learner's word book and reports the outcome. Single
 * words go through save, which asks before it stores a duplicate; a whole list goes through
 * addAll, which asks nothing. Both end in a snack bar on success and a dialog on failure.
 */
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { baseConstants } from "@/core/config/baseConstants";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { PublicVocabulary } from "@/state/terms/PublicVocabularyConverter";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ObservableTranslation } from "../../terms/dictionary/ObservableTranslationListState";
import { createDuplicateQuestion } from "../../terms/edit-details/addQuestions";

/** Copies words of the public library into the word book, and says where they went. */
export class AddPublicWordDelegate {
  private readonly addVocabularyDelegate: AddVocabularyDelegate;

  constructor(private readonly screen: ScreenTools) {
    this.addVocabularyDelegate = new AddVocabularyDelegate(screen);
  }

  /** The word goes to the word book that it names first. */
  add(term: PublicVocabulary): void {
    // Not awaited, because save catches a failed add itself and shows it. The add is passed as a
    // function so that it can run a second time with another checkDuplicate.
    void this.save((checkDuplicate) =>
      this.addVocabularyDelegate.addVocabularyFromPublicVocabulary(term, checkDuplicate),
    );
  }

  addTranslation(translation: ObservableTranslation): void {
    void this.save((checkDuplicate) =>
      this.addVocabularyDelegate.addVocabularyFromTranslation(translation, checkDuplicate),
    );
  }

  /** Those that the word book has already are left out. */
  async addAll(terms: readonly PublicVocabulary[]): Promise<void> {
    // Stays undefined when nothing was added, for instance because all the words were there
    // already. The snack bar then says just that it is saved.
    let first: SavedTerm | undefined;
    try {
      const added = await this.addVocabularyDelegate.addVocabularyFromPublicVocabularyList(terms);
      [first] = added.vocabularyList;
    } catch (caught) {
      this.showFailure(toFailure(caught));
      return;
    }
    // Stands outside the try, so that trouble with the message is not reported as a failed add.
    this.sayAdded(first);
  }

  /**
   * The first round runs with checkDuplicate true. If it fails with VOCABULARY__DUPLICATE_TERM,
   * the learner is asked, and a yes calls save with the same add and false, which skips the check.
   * Other failures go to the dialog.
   */
  private async save(
    add: (checkDuplicate: boolean) => Promise<{ vocabulary: SavedTerm }>,
    checkDuplicate = true,
  ): Promise<void> {
    let vocabulary: SavedTerm;
    try {
      ({ vocabulary } = await add(checkDuplicate));
    } catch (caught) {
      const failure = toFailure(caught);
      if (failure.errorCode !== ErrorCode.VOCABULARY__DUPLICATE_TERM) this.showFailure(failure);
      else this.screen.dialogDelegate.confirm(createDuplicateQuestion(() => this.save(add, false)));
      return;
    }
    this.sayAdded(vocabulary);
  }

  private showFailure(failure: Failure): void {
    this.screen.dialogDelegate.showFailedDialog(failure, { title: strings.ADD_FAILED });
  }

  private sayAdded(term: SavedTerm | undefined): void {
    if (!term) {
      showSnackBar({ text: strings.Saved });
      return;
    }
    // A saved term without a category is shown under the default word book, so the message has a
    // name and the view action a target.
    const category = term.category ?? {
      categoryName: baseConstants.defaultCategoryName,
      categoryImage: null,
    };
    showSnackBar({
      text: formatString(strings.addedTo, nameWordBook(category.categoryName)),
      actionText: strings.view,
      // The category for the next screen is built when the learner taps, not for each message.
      onAction: () =>
        this.screen.navigatorDelegate.push(ScreenName.CATEGORY_DETAIL_SCREEN, {
          category: new ObservableCategory(category),
        }),
    });
  }
}

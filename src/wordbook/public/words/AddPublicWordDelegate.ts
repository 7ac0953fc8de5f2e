import type { Failure } from "@/core/actions/Failure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { PublicVocabulary } from "@/state/terms/PublicVocabularyConverter";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ObservableTranslation } from "../../terms/dictionary/ObservableTranslationListState";
import { createDuplicateQuestion } from "../../terms/edit/addQuestions";

type Retry = (checkDuplicate: boolean) => void;

/** Copies words of the public library into the word book, and says where they went. */
export class AddPublicWordDelegate {
  constructor(
    private readonly addVocabularyDelegate: AddVocabularyDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** The word goes to the word book that it names first. */
  add(term: PublicVocabulary, checkDuplicate = true): void {
    this.addVocabularyDelegate.addVocabularyFromPublicVocabulary(
      term,
      undefined,
      checkDuplicate,
      this.createCallbacks((check) => this.add(term, check)),
    );
  }

  addTranslation(translation: ObservableTranslation, checkDuplicate = true): void {
    this.addVocabularyDelegate.addVocabularyFromTranslation(
      translation,
      checkDuplicate,
      this.createCallbacks((check) => this.addTranslation(translation, check)),
    );
  }

  /** Those that the word book has already are left out. */
  addAll(terms: readonly PublicVocabulary[]): void {
    this.addVocabularyDelegate.addVocabularyFromPublicVocabularyList(terms, undefined, true, {
      onAddAllSucceeded: ({ vocabularyList }) => this.sayAdded(vocabularyList[0]),
      onAddAllFailed: this.showFailure,
    });
  }

  private createCallbacks(retry: Retry) {
    return {
      onAddSucceeded: ({ vocabulary }: { vocabulary: SavedTerm }) => this.sayAdded(vocabulary),
      onAddFailed: (failure: Failure) => this.showAddFailedDialogWithRetry(failure, retry),
    };
  }

  private showAddFailedDialogWithRetry(failure: Failure, retry: Retry): void {
    if (failure.errorCode !== ErrorCode.VOCABULARY__DUPLICATE_TERM) {
      this.showFailure(failure);
      return;
    }
    this.dialogDelegate.confirm(createDuplicateQuestion(() => retry(false)));
  }

  private readonly showFailure = (failure: Failure): void =>
    this.dialogDelegate.showFailedDialog(failure, { title: strings.ADD_FAILED });

  private sayAdded(term: SavedTerm | undefined): void {
    const category = term?.category;
    if (!category) {
      showSnackBar({ text: strings.Saved });
      return;
    }
    showSnackBar({
      text: `${strings.addedTo} ${category.categoryName}`,
      actionText: strings.view,
      onAction: () =>
        this.navigatorDelegate.push(ScreenName.CATEGORY_DETAIL_SCREEN, {
          category: new ObservableCategory(category),
        }),
    });
  }
}

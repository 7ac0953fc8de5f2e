/*
 * Builds the delegate of the edit screen from the term in the params and the form state of the
 * model. The factory makes the shared delegates first, then joins them with one that saves the
 * changes; the screen's delegate passes each save to that one and shows its progress and outcome
 * in the inherited dialogs.
 */
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { AddEditVocabularyScreenDelegate } from "../form/AddEditVocabularyScreenDelegate";
import { EditVocabularyDelegate } from "../form/EditVocabularyDelegate";
import type { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormScreenFactory } from "../form/VocabularyFormScreenFactory";

type BaseArguments = ConstructorParameters<typeof AddEditVocabularyScreenDelegate>;

/**
 * Takes its own delegate first and hands the rest to the base class unchanged, in the order the
 * base expects.
 */
class EditVocabularyScreenDelegate extends AddEditVocabularyScreenDelegate {
  constructor(
    private readonly editVocabularyDelegate: EditVocabularyDelegate,
    ...base: BaseArguments
  ) {
    super(...base);
  }

  readonly saveEdit = (): Promise<void> =>
    this.editVocabularyDelegate.saveEdit({
      onSaving: this.showSavingDialog,
      onSaveSucceeded: this.showSaveSucceededDialog,
      onSaveFailed: this.showSaveFailedDialog,
    });

  /**
   * An arrow function, so the screen can pass it on as a plain prop.
   */
  readonly createPreview = () => this.editVocabularyDelegate.createPreview();
}

export interface EditVocabularyParams {
  originalVocabulary: SavedTerm;
}

export class EditVocabularyScreenFactory extends VocabularyFormScreenFactory<EditVocabularyParams> {
  createScreenDelegate({
    vocabularyFormState,
  }: ObservableAddEditVocabularyScreen): EditVocabularyScreenDelegate {
    // These work on the same form state as the saving delegate below, so what the learner changes
    // is what gets saved.
    const { vocabularyFormDelegate, requestDialogs, navigatorDelegate } =
      this.createFormDelegates(vocabularyFormState);
    const { originalVocabulary } = this.props.passedProps;
    return new EditVocabularyScreenDelegate(
      new EditVocabularyDelegate(this.eventBus, originalVocabulary, vocabularyFormState),
      vocabularyFormDelegate,
      requestDialogs,
      navigatorDelegate,
    );
  }
}

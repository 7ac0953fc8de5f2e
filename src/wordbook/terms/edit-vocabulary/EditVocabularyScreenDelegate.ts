/*
 * Adds saving and the preview of an existing term to the delegate shared with adding. The work is
 * done by the `EditVocabularyDelegate` passed in, which reports back through the inherited
 * dialogs.
 */
import { AddEditVocabularyScreenDelegate } from "../form/AddEditVocabularyScreenDelegate";
import type { EditVocabularyDelegate } from "../form/EditVocabularyDelegate";

/**
 * Taken from the base constructor, so a change to its parameters shows up where this class is
 * created.
 */
type BaseArguments = ConstructorParameters<typeof AddEditVocabularyScreenDelegate>;

export class EditVocabularyScreenDelegate extends AddEditVocabularyScreenDelegate {
  constructor(
    private readonly editVocabularyDelegate: EditVocabularyDelegate,
    ...base: BaseArguments
  ) {
    super(...base);
  }

  /**
   * The dialogs are passed as bare functions and run later, so they must not depend on being
   * called on this object.
   */
  readonly saveEdit = (): Promise<void> =>
    this.editVocabularyDelegate.saveEdit({
      onSaving: this.showSavingDialog,
      onSaveSucceeded: this.showSaveSucceededDialog,
      onSaveFailed: this.showSaveFailedDialog,
    });

  readonly createPreview = () => this.editVocabularyDelegate.createPreview();
}

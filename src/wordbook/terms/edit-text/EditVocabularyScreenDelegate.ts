/*
 * Adds saving and the preview of an existing term to the shared form delegate. Both are passed on
 * to an `EditVocabularyDelegate` made from the same screen, so they work with the same model as
 * the form.
 */
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { EditVocabularyDelegate, type EditVocabularyParams } from "../form/EditVocabularyDelegate";
import type { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormDelegate } from "../form/VocabularyFormDelegate";

export class EditVocabularyScreenDelegate extends VocabularyFormDelegate<EditVocabularyParams> {
  private readonly editVocabularyDelegate: EditVocabularyDelegate;

  constructor(screen: OpenScreen<EditVocabularyParams, ObservableAddEditVocabularyScreen>) {
    super(screen);
    this.editVocabularyDelegate = new EditVocabularyDelegate(screen);
  }

  readonly saveEdit = async (): Promise<void> => {
    // `attempt` supplies the progress callback and returns what was saved; without a result, no
    // success is shown.
    const saved = await this.attempt((onProgress) => this.editVocabularyDelegate.saveEdit(onProgress));
    if (saved) this.showSaveSucceededDialog();
  };

  readonly createPreview = () => this.editVocabularyDelegate.createPreview();
}

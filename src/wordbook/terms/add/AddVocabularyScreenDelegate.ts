import { strings } from "@/core/strings/strings";
import { showSnackBar, showToast } from "@/ui-framework/messages/messages";
import { AddEditVocabularyScreenDelegate } from "../form/AddEditVocabularyScreenDelegate";
import type { AddVocabularyFormDelegate } from "../form/AddVocabularyFormDelegate";
import { describeKnownTerm } from "../form/describeKnownTerm";

type BaseArguments = ConstructorParameters<typeof AddEditVocabularyScreenDelegate>;

export class AddVocabularyScreenDelegate extends AddEditVocabularyScreenDelegate {
  constructor(
    private readonly addVocabularyDelegate: AddVocabularyFormDelegate,
    /** Makes room for the next word. Without it the screen closes after one. */
    private readonly resetForms: (() => void) | undefined,
    ...base: BaseArguments
  ) {
    super(...base);
  }

  /** A word that is there already gets what is new. */
  readonly saveAdd = (): Promise<void> =>
    this.addVocabularyDelegate.saveAdd(true, {
      onSaving: this.showSavingDialog,
      onSaveSucceeded: (added) => {
        if (this.resetForms) this.requestDialogs.dismiss(this.resetForms);
        else this.showSaveSucceededDialog();
        const text = describeKnownTerm(added);
        if (text) showSnackBar({ text });
        else showToast(strings.Saved);
      },
      onSaveFailed: this.showSaveFailedDialog,
    });

  readonly createPreview = () => this.addVocabularyDelegate.createPreview();
}

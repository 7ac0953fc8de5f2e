/*
 * Saves the term in the form and decides what comes after: a dialog that reports success, or an
 * empty turn for the next term. The saving and the preview are done by an
 * AddVocabularyFormDelegate on the same screen; attempt() from the base class runs the save and
 * passes on its progress.
 */
import { strings } from "@/core/strings/strings";
import { describeKnownTerm } from "@/state/terms/describeKnownTerm";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar, showToast } from "@/ui-framework/messages/messages";
import { AddVocabularyFormDelegate } from "../form/AddVocabularyFormDelegate";
import type { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormDelegate } from "../form/VocabularyFormDelegate";

export interface AddVocabularyParams {
  /** A term to start from. */
  vocabulary?: SavedTerm;
  /** Otherwise the screen stays open for the next word. */
  closeOnSaveSucceeded?: boolean;
}

export class AddVocabularyScreenDelegate extends VocabularyFormDelegate<AddVocabularyParams> {
  private readonly addVocabularyDelegate: AddVocabularyFormDelegate;

  constructor(screen: OpenScreen<AddVocabularyParams, ObservableAddEditVocabularyScreen>) {
    super(screen);
    this.addVocabularyDelegate = new AddVocabularyFormDelegate(screen);
  }

  /** A word that is there already gets what is new. */
  readonly saveAdd = async (): Promise<void> => {
    const added = await this.attempt((onProgress) => this.addVocabularyDelegate.saveAdd({ onProgress }));
    // Without a result there is nothing to report, and the form is not moved on to the next term.
    if (!added) return;
    if (this.screen.passedProps.closeOnSaveSucceeded) this.showSaveSucceededDialog();
    else this.requestDialogs.dismiss(() => this.startNextTerm());
    // A text about the added term takes the place of the plain toast, so just one of the two is
    // shown.
    const text = describeKnownTerm(added);
    if (text) showSnackBar({ text });
    else showToast(strings.Saved);
  };

  /**
   * An arrow function held in a field keeps its this when it is passed on as a bare callback.
   */
  readonly createPreview = () => this.addVocabularyDelegate.createPreview();
}

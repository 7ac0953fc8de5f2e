/*
 * Forms the base for screens that contain the form of a term. Actions on the form are passed on to
 * one `VocabularyFormDelegate`, while the steps around saving are kept here for subclasses.
 * `attempt` runs a save, shows a failure and hands back the result, after which the subclass can
 * close the screen with `showSaveSucceededDialog`.
 */
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { termStrings } from "../termStrings";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import { VocabularyFormDelegate } from "./VocabularyFormDelegate";

/** What every screen with the form of a term can do. */
export class AddEditVocabularyScreenDelegate<Params extends object = object> {
  protected readonly vocabularyFormDelegate: VocabularyFormDelegate;
  protected readonly requestDialogs: RequestDialogs;
  private isSaving = false;

  constructor(protected readonly screen: OpenScreen<Params, ObservableAddEditVocabularyScreen>) {
    this.vocabularyFormDelegate = new VocabularyFormDelegate(screen);
    this.requestDialogs = new RequestDialogs(screen.dialogDelegate);
  }

  /**
   * These are arrow properties so that a view can hand them over as event handlers without losing
   * `this`.
   */
  readonly addDefinitionSlot = (): void => this.vocabularyFormDelegate.addDefinitionSlot();
  readonly deleteDefinition = (index: number): void =>
    this.vocabularyFormDelegate.showConfirmDeleteDefinition(index);
  readonly lookUp = (): void => this.vocabularyFormDelegate.lookUp();
  readonly showSuggestions = (): void => this.vocabularyFormDelegate.showSuggestions();
  readonly showVocabularyExtraFieldsPicker = (): void =>
    this.vocabularyFormDelegate.showVocabularyExtraFieldsPicker();
  readonly showDefinitionExtraFieldsPicker = (index: number): void =>
    this.vocabularyFormDelegate.showDefinitionExtraFieldsPicker(index);
  readonly editCategory = (): void => this.vocabularyFormDelegate.editCategory();
  readonly leave = (): void => this.vocabularyFormDelegate.leave();

  /** The saved term on the screen below says enough. */
  protected readonly showSaveSucceededDialog = (): void => {
    // Takes down the waiting dialog that `attempt` may have put up before the screen under it is
    // closed.
    this.requestDialogs.dismiss();
    this.screen.navigatorDelegate.dismissScreen();
  };

  protected showSaveFailedDialog(failure: Failure): void {
    this.requestDialogs.showEnd((dialogs) => dialogs.showSaveFailedDialog(failure));
  }

  /** Undefined after a failure, which the learner is told, and for a second touch. */
  protected async attempt<Saved>(
    save: (onProgress: () => void) => Promise<Saved>,
  ): Promise<Saved | undefined> {
    // No `await` stands between this test and setting the flag, so two quick touches cannot both
    // get through.
    if (this.isSaving) return undefined;
    this.isSaving = true;
    try {
      // The `await` matters: returning the bare promise would leave the `try` at once, so a
      // rejection would miss the `catch` and the flag would be cleared while the save was still
      // running. The waiting dialog appears when `save` calls the function it is given, not
      // before.
      return await save(() => this.requestDialogs.showWaiting(termStrings.saving));
    } catch (caught) {
      this.showSaveFailedDialog(toFailure(caught));
      return undefined;
    } finally {
      // Cleared after a failure as well, or the learner could not try again.
      this.isSaving = false;
    }
  }
}

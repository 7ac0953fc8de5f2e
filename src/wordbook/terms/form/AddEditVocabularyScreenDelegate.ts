import type { Failure } from "@/core/actions/Failure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { termStrings } from "../termStrings";
import type { VocabularyFormDelegate } from "./VocabularyFormDelegate";

/** What every screen with the form of a term can do. */
export class AddEditVocabularyScreenDelegate {
  constructor(
    protected readonly vocabularyFormDelegate: VocabularyFormDelegate,
    protected readonly requestDialogs: RequestDialogs,
    protected readonly navigatorDelegate: NavigatorDelegate,
  ) {}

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

  readonly showSavingDialog = (): void => this.requestDialogs.showWaiting(termStrings.saving);

  /** The saved term on the screen below says enough. */
  readonly showSaveSucceededDialog = (): void => {
    this.requestDialogs.dismiss();
    this.navigatorDelegate.dismissScreen();
  };

  readonly showSaveFailedDialog = (failure: Failure): void =>
    this.requestDialogs.showEnd((dialogs) => dialogs.showSaveFailedDialog(failure));
}

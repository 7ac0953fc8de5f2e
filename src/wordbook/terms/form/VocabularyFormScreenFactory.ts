/*
 * Wires the delegates of a term form together: one navigator delegate and one dialog delegate come
 * from the inherited creators and are shared by the objects returned.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { DefinitionDelegate } from "./DefinitionDelegate";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { VocabularyFormDelegate } from "./VocabularyFormDelegate";

/** Builds what every screen with the form of a term works with. */
export class VocabularyFormScreenFactory<Passed = object> extends ScreenFactory<Passed> {
  protected createFormDelegates(form: ObservableVocabularyFormState) {
    const navigatorDelegate = this.createNavigatorDelegate();
    // Request dialogs and form delegate get this same instance; a second call of
    // createFormDelegates builds a new set around its own form.
    const dialogDelegate = this.createDialogDelegate();
    return {
      navigatorDelegate,
      requestDialogs: new RequestDialogs(dialogDelegate),
      vocabularyFormDelegate: new VocabularyFormDelegate(
        form,
        new DefinitionDelegate(),
        dialogDelegate,
        navigatorDelegate,
      ),
    };
  }
}

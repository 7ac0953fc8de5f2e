/*
 * Builds the delegate for adding a term around the state of one form. The shared form delegates
 * and the one that saves are given the same state, so they work on the same input.
 */
import { AddVocabularyFormDelegate } from "../form/AddVocabularyFormDelegate";
import type { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormScreenFactory } from "../form/VocabularyFormScreenFactory";
import { AddVocabularyScreenDelegate } from "./AddVocabularyScreenDelegate";

export class AddVocabularyScreenFactory<Passed = object> extends VocabularyFormScreenFactory<Passed> {
  createScreenDelegate(
    { vocabularyFormState }: ObservableAddEditVocabularyScreen,
    closeOnSaveSucceeded: boolean,
  ): AddVocabularyScreenDelegate {
    const { vocabularyFormDelegate, requestDialogs, navigatorDelegate } =
      this.createFormDelegates(vocabularyFormState);
    // The second argument says what follows a save: undefined if the screen is to close, otherwise
    // a callback that starts the next term.
    return new AddVocabularyScreenDelegate(
      new AddVocabularyFormDelegate(this.eventBus, this.props.rootStore.setStore, vocabularyFormState),
      closeOnSaveSucceeded ? undefined : () => vocabularyFormDelegate.startNextTerm(),
      vocabularyFormDelegate,
      requestDialogs,
      navigatorDelegate,
    );
  }
}

import type { SavedTerm } from "@/state/terms/SavedTerm";
import { EditVocabularyDelegate } from "../form/EditVocabularyDelegate";
import type { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormScreenFactory } from "../form/VocabularyFormScreenFactory";
import { EditVocabularyScreenDelegate } from "./EditVocabularyScreenDelegate";

export interface EditVocabularyParams {
  originalVocabulary: SavedTerm;
}

export class EditVocabularyScreenFactory extends VocabularyFormScreenFactory<EditVocabularyParams> {
  createScreenDelegate({
    vocabularyFormState,
  }: ObservableAddEditVocabularyScreen): EditVocabularyScreenDelegate {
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

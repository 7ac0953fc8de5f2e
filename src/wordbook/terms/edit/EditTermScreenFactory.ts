/*
 * Puts together the delegate of the screen that edits a term, from the props and the event bus of
 * the factory. One form state goes to the screen delegate and to the helpers for extra fields,
 * adding and editing, so that what one of them changes is what another saves. The helpers for
 * pictures and videos use the same dialogs and navigator as the screen.
 */
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { AddVocabularyFormDelegate } from "../form/AddVocabularyFormDelegate";
import { EditVocabularyDelegate } from "../form/EditVocabularyDelegate";
import { ExtraFieldDelegate } from "../form/ExtraFieldDelegate";
import type { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormScreenFactory } from "../form/VocabularyFormScreenFactory";
import { TermPictureDelegate } from "../pictures/TermPictureDelegate";
import { type EditTermParams, EditTermScreenDelegate } from "./EditTermScreenDelegate";
import { SourceVideoDelegate } from "./SourceVideoDelegate";

export class EditTermScreenFactory extends VocabularyFormScreenFactory<EditTermParams> {
  createScreenDelegate({
    vocabularyFormState: form,
  }: ObservableAddEditVocabularyScreen): EditTermScreenDelegate {
    const { eventBus } = this;
    // `params` is what the screen was opened with. Its original term goes to the edit helper, and
    // the whole object goes to the delegate, which reads `isAdd` and `onSave` when the learner
    // saves.
    const { rootStore, observableLightBox, passedProps: params } = this.props;
    // This has to come first, since the menu and the helpers below are built with the dialogs and
    // the navigator that it returns.
    const { vocabularyFormDelegate, requestDialogs, navigatorDelegate } = this.createFormDelegates(form);
    const menu = new ActionMenuDelegate(observableLightBox, navigatorDelegate);
    return new EditTermScreenDelegate(
      {
        params,
        form,
        fields: new ExtraFieldDelegate(form),
        addVocabularyDelegate: new AddVocabularyFormDelegate(eventBus, rootStore.setStore, form),
        editVocabularyDelegate: new EditVocabularyDelegate(eventBus, params.originalVocabulary, form),
        pictures: new TermPictureDelegate(
          eventBus,
          rootStore.userStore,
          menu,
          requestDialogs,
          navigatorDelegate,
        ),
        sourceVideos: new SourceVideoDelegate(
          eventBus,
          rootStore.downloadStore,
          navigatorDelegate,
          (failure) => requestDialogs.showFailure(failure),
        ),
      },
      vocabularyFormDelegate,
      requestDialogs,
      navigatorDelegate,
    );
  }
}
